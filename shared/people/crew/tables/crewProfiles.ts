/** Both ends included. */
type Range = readonly [min: number, max: number];

/**
 * The certification count includes the type rating, and for an examiner the examiner's certificate
 * too. Hours on type may reach above the lowest total, so the builder caps them.
 */
export interface PilotProfile {
  age: Range;
  yearsOfService: Range;
  totalHours: Range;
  hoursOnType: Range;
  certifications: Range;
}

/**
 * There is no range for hours, because they are worked out from the years of service.
 */
export interface CabinProfile {
  age: Range;
  yearsOfService: Range;
  certifications: Range;
}

/**
 * `satisfies` checks the ranges yet keeps the exact keys, from which the pilot role type is
 * derived. A new key here becomes a role at once, but pilotProfileFor must learn it too.
 */
export const PILOT_PROFILE = {
  'First Officer': { age: [25, 45], yearsOfService: [1, 12], totalHours: [1500, 6000], hoursOnType: [200, 2500], certifications: [3, 5] },
  'Senior First Officer': { age: [32, 52], yearsOfService: [5, 20], totalHours: [4000, 12_000], hoursOnType: [1500, 6000], certifications: [5, 7] },
  Examiner: { age: [45, 63], yearsOfService: [15, 35], totalHours: [11_000, 22_000], hoursOnType: [3000, 11_000], certifications: [5, 7] },
} satisfies Record<string, PilotProfile>;

export const CABIN_PROFILE = {
  Purser: { age: [30, 55], yearsOfService: [8, 25], certifications: [4, 7] },
  'Senior Cabin Crew': { age: [28, 50], yearsOfService: [4, 15], certifications: [3, 5] },
  'Cabin Crew': { age: [21, 50], yearsOfService: [1, 15], certifications: [2, 4] },
} satisfies Record<string, CabinProfile>;

/**
 * Type ratings are not listed, since they depend on the aircraft and are put in front.
 */
export const PILOT_CERT_POOL = ['ATPL', 'ME/IR', 'ETOPS qualified', 'CAT II/III', 'RVSM', 'NAT HLA', 'CRM', 'Dangerous Goods', 'Low-vis qualified', 'PBN'];

/** For cabin crew. */
export const CERT_POOL = ['First Aid', 'Safety & Emergency Procedures', 'Service Excellence', 'Defibrillator', 'Multilingual', 'Senior Steward', 'Instructor', 'Galley Operations', 'CRM'];

/** A stored rank is plain text; one that is not listed counts as the most junior. */
export function pilotProfileFor(role: string): PilotProfile {
  // The match is exact, so "Captain" and "examiner" both get the first officer's ranges.
  return PILOT_PROFILE[role === 'Senior First Officer' || role === 'Examiner' ? role : 'First Officer'];
}

export function cabinProfileFor(role: string): CabinProfile {
  // Likewise "purser" in lower case gets the ranges of plain cabin crew.
  return CABIN_PROFILE[role === 'Purser' || role === 'Senior Cabin Crew' ? role : 'Cabin Crew'];
}
