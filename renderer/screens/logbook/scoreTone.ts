import { type FlightGrade, GRADE_TONE } from '#renderer/ui/score/grade.ts';
import type { Tone } from '#renderer/ui/tone.ts';

/** The logbook shows both failing grades in red. */
export const SCORE_TONE: Record<FlightGrade['tier'], Tone> = { ...GRADE_TONE, d: 'danger' };
