/**
 * Parses, orders and bumps three-part version numbers. Ordering goes through the parser, while the
 * bump splits the text on its own.
 */
export interface Version {
  numbers: [major: number, minor: number, patch: number];
  preRelease: string | null;
}

/**
 * Build metadata after a plus is matched but not captured, so 1.2.3+a and 1.2.3+b compare as
 * equal.
 */
const VERSION = /^v?(\d+)\.(\d+)\.(\d+)(?:-([A-Za-z0-9.-]+))?(?:\+[A-Za-z0-9.-]+)?$/;

export function parseVersion(text: string): Version | null {
  const match = VERSION.exec(text.trim());
  return match && { numbers: [Number(match[1]), Number(match[2]), Number(match[3])], preRelease: match[4] ?? null };
}

/** Below, at or above 0 as `a` is older than, equal to or newer than `b`. What is no version equals everything. */
export function compareVersions(a: string, b: string): number {
  const left = parseVersion(a);
  const right = parseVersion(b);
  if (!left || !right) return 0;
  for (const place of [0, 1, 2] as const) {
    if (left.numbers[place] !== right.numbers[place]) return Math.sign(left.numbers[place] - right.numbers[place]);
  }
  if (left.preRelease === right.preRelease) return 0;
  // A release outranks its own pre-releases: 1.2.0 is newer than 1.2.0-beta.
  if (left.preRelease === null) return 1;
  if (right.preRelease === null) return -1;
  return left.preRelease < right.preRelease ? -1 : 1;
}

export function bumpPatch(version: string): string {
  const [major = '0', minor = '0', patch = '0'] = version.split('.');
  return `${major}.${minor}.${(Number(patch) || 0) + 1}`;
}
