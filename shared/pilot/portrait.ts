/** A portrait goes straight into an image, where an address would make the page call on a stranger's host. */
export function embeddedPortrait(stored: string | null): string | null {
  return stored?.startsWith('data:image/') ? stored : null;
}
