/** Makes a formatter when it is first used: each costs milliseconds, and the page starts with only a few of them. */
export function lazily<Formatter extends object>(make: () => Formatter): () => Formatter {
  let made: Formatter | undefined;
  return () => {
    made ??= make();
    return made;
  };
}
