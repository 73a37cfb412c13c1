/** Turns lists of blank-separated country codes into a lookup from each code to the key of its list. */
export function indexByCountry<Key extends string>(lists: Readonly<Record<Key, string>>): ReadonlyMap<string, Key> {
  const keys = Object.keys(lists) as Key[];
  return new Map(
    keys.flatMap((key) =>
      lists[key]
        .trim()
        .split(/\s+/)
        .map((code) => [code, key] as const),
    ),
  );
}
