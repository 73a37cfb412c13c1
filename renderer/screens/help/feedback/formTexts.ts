/*
 * Holds the wording of the feedback forms, one entry per kind, from the headings and placeholders
 * to the panel shown after sending. Components pick their entry with FORM_TEXTS[kind] and so need
 * no branches of their own. The category ids travel with the report as its topic, while labels and
 * hints are only displayed. `as const` turns the category lists into tuples, so useReport can read
 * the first one knowing that it exists.
 */
import { Bug, Lightbulb } from 'lucide-react';
import type { FeedbackSubmission } from '#shared/feedback/feedback.ts';

/**
 * Taken from the submission type, so a form's kind can be sent as the report's `type` without
 * conversion. A value added to that union also needs an entry in FORM_TEXTS, or the lookups by
 * kind no longer type-check under strict settings.
 */
export type FeedbackKind = FeedbackSubmission['type'];

/** The first category of a form is its default. */
export const FORM_TEXTS = {
  feature: {
    eyebrow: 'Suggestion box',
    title: 'Request a feature',
    Icon: Lightbulb,
    noun: 'suggestion',
    categoryLabel: 'Suggestion type',
    categories: [
      { id: 'feature', label: 'New feature', hint: 'Something the game does not do yet' },
      { id: 'improvement', label: 'Improvement', hint: 'Refine an existing feature or flow' },
      { id: 'content', label: 'Aircraft / airline', hint: 'A type, livery or carrier to add' },
      { id: 'balancing', label: 'Balancing', hint: 'Payouts, miles, difficulty tuning' },
      { id: 'other', label: 'Other', hint: 'Anything else on your mind' },
    ],
    summaryPlaceholder: 'One line, for example “Add a fuel-planning tab to Live Flight”',
    detailLabel: 'Description',
    detailPlaceholder: 'What should it do, and why would it help your career flow?',
    detailRows: 5,
    submitLabel: 'Submit suggestion',
    doneTitle: 'Suggestion sent',
    doneBody:
      'Thanks for the input. It has landed on the board with every other suggestion, and the ones that shape the game get built.',
    newLabel: 'New suggestion',
  },
  bug: {
    eyebrow: 'Bug report',
    title: 'Report a bug',
    Icon: Bug,
    noun: 'report',
    categoryLabel: 'What went wrong',
    categories: [
      { id: 'sim-link', label: 'Sim connection', hint: 'SimConnect, X-Plane, the bridge, missing telemetry' },
      { id: 'flight', label: 'Flight or scoring', hint: 'Start, end, landing, score, logbook' },
      { id: 'data', label: 'Wrong numbers', hint: 'A figure that does not match what happened' },
      { id: 'visual', label: 'Visual glitch', hint: 'Layout, text or something unreadable' },
      { id: 'crash', label: 'Crash or freeze', hint: 'The app stopped or would not start' },
      { id: 'other', label: 'Other', hint: 'Anything that does not fit above' },
    ],
    summaryPlaceholder: 'One line, for example “Start Flight stays greyed out at the gate”',
    detailLabel: 'What happened',
    detailPlaceholder:
      'What you expected, what happened instead, and how to bring it back.\nWorth adding: whether the simulator runs on this machine or another one.',
    detailRows: 6,
    submitLabel: 'Submit report',
    doneTitle: 'Report sent',
    doneBody:
      'Thanks for taking the time. The report is in, with the build and platform attached so it can be placed without asking you.',
    newLabel: 'New report',
  },
} as const;
