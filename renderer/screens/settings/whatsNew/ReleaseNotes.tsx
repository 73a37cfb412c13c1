/**
 * Shows each distinct note once; the Set drops repeats, since the text is also the React key.
 */
export function ReleaseNotes({ notes }: { notes: readonly string[] }) {
  return (
    <ul className="list-disc space-y-1.5 pl-4 text-note leading-relaxed marker:text-accent">
      {[...new Set(notes)].map((note) => (
        <li key={note}>{note}</li>
      ))}
    </ul>
  );
}
