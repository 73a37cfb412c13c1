/** For tests: the picture's tags nest, each reference has one target, and no calculation went astray. */
export function isWellFormed(url: string | null): boolean {
  const svg = decodeURIComponent(url?.replace('data:image/svg+xml,', '') ?? '');
  const open: (string | undefined)[] = [];
  for (const [, closing, name, empty] of svg.matchAll(/<(\/?)(\w+)(?: [\w-]+="[^"<]*")*(\/?)>/g)) {
    if (closing && open.pop() !== name) return false;
    if (!closing && !empty) open.push(name);
  }
  const referencesResolve = [...svg.matchAll(/url\(#([\w-]+)\)/g)].every(
    ([, id]) => svg.split(`id="${id}"`).length === 2,
  );
  return svg.startsWith('<svg ') && open.length === 0 && referencesResolve && !/NaN|undefined|null/.test(svg);
}
