/** Stands in a card where its content would be. */
export function DashedNote({ children }: { children: string }) {
  return (
    <p className="rounded-xl border border-dashed border-tear px-5 py-8 text-center text-xs text-faint">{children}</p>
  );
}
