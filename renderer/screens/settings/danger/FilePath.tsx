/** One click selects all of it, for pasting into a file dialog. */
export function FilePath({ path }: { path: string }) {
  return <code className="figure mt-1 block text-xs wrap-anywhere text-strong select-all">{path}</code>;
}
