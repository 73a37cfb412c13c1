/** An address for an image element. The content policy allows `data:` but not `blob:`. */
export function svgDataUrl(svg: string): string {
  return `data:image/svg+xml,${encodeURIComponent(svg)}`;
}

/** A lookup that draws each picture the first time it is asked for. `draw` gives null for a key that has none. */
export function svgPictures(draw: (key: string) => string | null): (key: string | null | undefined) => string | null {
  const drawn = new Map<string, string | null>();
  return (key) => {
    if (!key) return null;
    if (!drawn.has(key)) {
      const svg = draw(key);
      drawn.set(key, svg && svgDataUrl(svg));
    }
    return drawn.get(key) ?? null;
  };
}
