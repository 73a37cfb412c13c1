/*
 * Shows a row of icon buttons, the first of which unfolds a list of world views above the row.
 * Instead of an open flag, the state holds the view over which the list was opened, and the list
 * counts as open only while that view is still active.
 */
import { Globe } from 'lucide-react';
import { type ComponentProps, useState } from 'react';
import { cx } from '#renderer/ui/cx.ts';
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';
import { IconButton } from '#renderer/ui/IconButton.tsx';
import type { ViewId } from '#shared/navigation.ts';
import { SidebarLink } from './SidebarLink.tsx';
import { UTILITY_ICONS, WORLD_ITEMS } from './sections.ts';

/**
 * Takes active out of the props so that it is not passed on to IconButton. The spread comes last,
 * so a className given by a caller would replace the highlight.
 */
function RailButton({ active, ...button }: ComponentProps<typeof IconButton> & { active: boolean }) {
  return <IconButton className={cx(active && 'bg-accent/14 text-accent')} {...button} />;
}

export function UtilityRail({
  activeView,
  onSelectView,
}: {
  activeView: ViewId;
  onSelectView: (view: ViewId) => void;
}) {
  // The world list belongs to the view that it was opened over: any change of view closes it for good.
  const [openedOver, setOpenedOver] = useState<ViewId | null>(null);
  // Setting state during render makes React render again at once, before the children, so a stale
  // list never shows. The null check ends the cycle. Opened over "dashboard", the list closes on a
  // move to "flights" and stays closed on the way back.
  if (openedOver !== null && openedOver !== activeView) setOpenedOver(null);
  const worldOpen = openedOver === activeView;

  // The World button is also lit while the list is closed if the active view is one of its
  // entries.
  return (
    // Reversed, so that the list opens above its button and still follows it in the tab order.
    <nav aria-label="World and utilities" className="flex flex-col-reverse gap-2 px-3 py-2 short:py-0.5">
      <div className="flex justify-center gap-4">
        <RailButton
          label="World"
          icon={<Globe />}
          data-tour="nav-world"
          aria-expanded={worldOpen}
          active={worldOpen || WORLD_ITEMS.some(({ view }) => view === activeView)}
          onClick={() => setOpenedOver(worldOpen ? null : activeView)}
        />
        {UTILITY_ICONS.map(({ view, label, icon: Icon }) => (
          <RailButton
            key={view}
            label={label}
            icon={<Icon />}
            data-tour={`nav-${view}`}
            aria-current={view === activeView ? 'page' : undefined}
            active={view === activeView}
            onClick={() => onSelectView(view)}
          />
        ))}
      </div>
      {worldOpen && (
        <div className="flex animate-fade-in flex-col gap-0.5">
          <Eyebrow className="px-3 py-1.5">World</Eyebrow>
          {WORLD_ITEMS.map((item) => (
            <SidebarLink
              key={item.view}
              item={item}
              active={item.view === activeView}
              onClick={() => {
                // Needed when the chosen view is already the active one: the view then does not
                // change, so the check during render would leave the list open.
                setOpenedOver(null);
                onSelectView(item.view);
              }}
            />
          ))}
        </div>
      )}
    </nav>
  );
}
