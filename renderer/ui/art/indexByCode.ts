/** Keys shipped picture files by their upper-cased name: "a320.jpg" is A320 and "airbus.svg.png" is AIRBUS. */
export function indexByCode(modules: Record<string, string>): ReadonlyMap<string, string> {
  return new Map(
    Object.entries(modules).map(([path, address]) => {
      const fileName = path.slice(path.lastIndexOf('/') + 1);
      return [fileName.replace(/(\.svg)?\.[^.]*$/i, '').toUpperCase(), address];
    }),
  );
}
