/*
 * Offers the pilot avatars as a sideways-scrolling row of toggle buttons; the choice itself lives
 * with the caller.
 */
import { avatars } from '../art/pilotAvatars.ts';
import { cx } from '../cx.ts';
import { useFieldWiring } from '../form/Field.tsx';
import { Avatar } from './Avatar.tsx';

/**
 * With a null `selectedId` no button is pressed. The right padding of 3rem matches the width of
 * the fade, so the last avatar can scroll clear of it. The small padding leaves room for the
 * selection ring, which the scrolling box would otherwise cut.
 */
export function AvatarPicker({ selectedId, onSelect }: { selectedId: string | null; onSelect: (id: string) => void }) {
  return (
    <fieldset
      aria-label="Photo"
      {...useFieldWiring()}
      className="-mx-1.5 flex min-w-0 snap-x scroll-px-1.5 gap-3 overflow-x-auto p-1.5 pr-12 pb-2.5 mask-r-from-[calc(100%-3rem)]"
    >
      {avatars.map(({ id, src }) => (
        <button
          key={id}
          type="button"
          aria-label={`Avatar ${id}`}
          aria-pressed={id === selectedId}
          onClick={() => onSelect(id)}
          className={cx(
            'flex shrink-0 snap-start rounded-full transition',
            id === selectedId ? 'ring-2 ring-accent ring-offset-2 ring-offset-surface' : 'hover:scale-105',
            // Before the first choice, a row that is dimmed whole would look out of use.
            selectedId !== null &&
              id !== selectedId &&
              'saturate-60 hover:saturate-100 [&_img]:opacity-80 hover:[&_img]:opacity-100',
          )}
        >
          <Avatar src={src} fallback={id} size="md" shape="round" className="size-13" />
        </button>
      ))}
    </fieldset>
  );
}
