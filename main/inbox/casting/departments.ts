import type { StaffRole } from '#shared/inbox/staffRoles.ts';

export type Department =
  'crew' | 'flight-ops' | 'dispatch' | 'safety' | 'commercial' | 'finance' | 'ground' | 'passenger' | 'unknown';

interface DepartmentInfo {
  /** Shown as the sender's organisation when the message names none. */
  desk: string | null;
  /** Whether its people change with the airline, are the same everywhere, or are drawn for each mail. */
  scope: 'airline' | 'world' | 'perMail';
  candidates: readonly StaffRole[];
}

// Hashes index these lists: a new order would recast the staff of existing careers.

/** The roles that can stand for an outside party. */
export const OUTSIDE_FACES: readonly StaffRole[] = [
  'airline-recruiter',
  'crew-scheduler',
  'flight-dispatcher',
  'hr-manager',
  'safety-manager',
  'performance-analyst',
  'fleet-manager',
  'finance-manager',
  'charter-broker',
  'aircraft-sales',
  'regulator',
  'passenger-relations',
  'career-advisor',
  'aviation-editor',
  'vip-client',
  'airline-communications',
];

export const DEPARTMENTS: Readonly<Record<Department, DepartmentInfo>> = {
  crew: {
    desk: 'Crew Planning',
    scope: 'airline',
    candidates: [
      'airline-recruiter',
      'hr-manager',
      'crew-scheduler',
      'career-advisor',
      'airline-communications',
      'performance-analyst',
    ],
  },
  'flight-ops': {
    desk: 'Flight Operations',
    scope: 'airline',
    candidates: ['chief-pilot', 'training-captain', 'fellow-pilot', 'safety-manager'],
  },
  dispatch: {
    desk: 'Dispatch',
    scope: 'airline',
    candidates: ['flight-dispatcher', 'performance-analyst', 'airport-operations', 'crew-scheduler', 'aviation-editor'],
  },
  safety: {
    desk: 'Safety & Standards',
    scope: 'airline',
    candidates: ['safety-manager', 'regulator', 'aeromedical-examiner', 'chief-pilot', 'airport-operations'],
  },
  commercial: { desk: 'Charter Desk', scope: 'perMail', candidates: OUTSIDE_FACES },
  finance: {
    desk: 'Finance',
    scope: 'world',
    candidates: ['finance-manager', 'career-advisor', 'fleet-manager', 'aviation-editor', 'regulator'],
  },
  ground: {
    desk: 'Ground Operations',
    scope: 'world',
    candidates: ['technical-operations', 'maintenance-controller', 'ground-operations', 'airport-operations'],
  },
  passenger: { desk: 'Passenger Relations', scope: 'perMail', candidates: OUTSIDE_FACES },
  unknown: { desk: null, scope: 'world', candidates: ['unknown-sender'] },
};
