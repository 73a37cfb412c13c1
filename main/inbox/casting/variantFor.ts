/** A stable number from 0 to 2^31 for a text. It picks seats, closings and phrase variants, so it must never change. */
export function variantFor(key: string): number {
  let hash = 0;
  for (let i = 0; i < key.length; i++) hash = (Math.imul(hash, 31) + key.charCodeAt(i)) | 0;
  return Math.abs(hash);
}

/** The element that a whole number selects, counting round the list as often as it takes. */
export function elementAt<T>(list: readonly T[], position: number): T {
  const element = list[Math.abs(position) % list.length];
  if (element === undefined) throw new Error('Cannot pick from an empty list.');
  return element;
}
