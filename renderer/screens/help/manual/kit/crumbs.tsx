import { type ChapterId, chapterMeta } from '../chapters.ts';

/** Names a screen, a path to a setting or a key. It is a label and leads nowhere. */
export function Crumb({ children }: { children: string }) {
  return (
    <span
      data-crumb
      className="rounded-md border bg-raised box-decoration-clone px-1.5 py-px font-mono text-[0.86em] font-medium text-strong"
    >
      {children}
    </span>
  );
}

/** Names another chapter by its current title. */
export function ChapterCrumb({ id }: { id: ChapterId }) {
  return <Crumb>{chapterMeta(id).title}</Crumb>;
}
