export const SIMBRIEF_ORIGIN = 'https://www.simbrief.com';

/** The address when it leads to a document of SimBrief's. Our letters and plans link to nothing else. */
export function planDocumentOrNull(address: string | null): string | null {
  return address?.startsWith(`${SIMBRIEF_ORIGIN}/`) ? address : null;
}
