import { pick } from './text.ts';

export type SignOffTone = 'formal' | 'neutral' | 'warm';

const CLOSINGS: Readonly<Record<SignOffTone, readonly string[]>> = {
  formal: ['Yours sincerely,', 'Yours faithfully,'],
  neutral: ['Kind regards,', 'Best regards,', 'Regards,'],
  warm: ['All the best,', 'Safe flying,', 'Blue skies,', 'Warm regards,'],
};

/** The closing line and, under it, the name. One key always closes the same way. */
export function signOffFor(tone: SignOffTone, key: string, name: string): string {
  return `${pick(CLOSINGS[tone], key)}\n${name}`;
}
