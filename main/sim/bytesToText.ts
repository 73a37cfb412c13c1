/** Reads a fixed-size text field: UTF-8 up to the first zero byte, trimmed. */
export function bytesToText(bytes: Buffer): string {
  const end = bytes.indexOf(0);
  return bytes.toString('utf8', 0, end === -1 ? bytes.length : end).trim();
}
