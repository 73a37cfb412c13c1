/*
 * Lays out the sidebar from top to bottom: brand, collapsible sections, utility rail, balance and
 * pilot. The active view comes in as a prop and each entry reports a click through onSelectView,
 * so no selection is stored here. What this component does keep is the list of collapsed headings,
 * which is read from and written to stored state.
 */
import { z } from 'zod/mini';
import { useUnreadCounts } from '#renderer/data/inbox/useInbox.ts';
import { useOcc } from '#renderer/data/inbox/useOcc.ts';
import { useStoredState } from '#renderer/data/useStoredState.ts';
import { withToggled } from '#renderer/data/withToggled.ts';
import { appIcon } from '#renderer/ui/art/appIcon.ts';
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';
import type { ViewId } from '#shared/navigation.ts';
import type { Pilot } from '#shared/pilot/pilot.ts';
import { NavSection } from './NavSection.tsx';
import { PilotFooter } from './PilotFooter.tsx';
import { SidebarLink } from './SidebarLink.tsx';
import { SECTIONS } from './sections.ts';
import { UtilityRail } from './UtilityRail.tsx';
import { WalletBlock } from './WalletBlock.tsx';

interface SidebarProps {
  activeView: ViewId;
  onSelectView: (view: ViewId) => void;
  pilot: Pilot;
  hasActiveFlight: boolean;
}

/**
 * The stored value is a list of heading texts. One that matches no section has no effect.
 */
const COLLAPSED_KEY = 'sidebar.collapsedSections.v1';

/**
 * Filters instead of rejecting the whole list over one bad entry: ["Career", 3] becomes
 * ["Career"]. A value that is not an array still fails the schema.
 */
const collapsedHeadings = z.pipe(
  z.array(z.unknown()),
  z.transform((entries) => entries.filter((entry) => typeof entry === 'string')),
);

/**
 * Views not named here get no badge. Until the data is there the counts are undefined, which
 * SidebarLink treats as 0 and hides.
 */
function useBadges(): Partial<Record<ViewId, number>> {
  const unread = useUnreadCounts().data;
  // Only messages with the status "unread" count: three messages of which one is unread give a
  // badge of 1.
  const openMessages = useOcc().data?.messages.filter(({ status }) => status === 'unread');
  return { inbox: unread?.mail, news: unread?.news, 'operations-center': openMessages?.length };
}

function BrandHeader() {
  return (
    <div className="flex items-center gap-3 px-5 py-4 short:py-2">
      <img src={appIcon} alt="Velantra" className="size-9" />
      <div>
        <div className="text-base leading-tight font-bold tracking-tight text-strong">Velantra</div>
        <Eyebrow tone="braid">Ops Console</Eyebrow>
      </div>
    </div>
  );
}

export function Sidebar({ activeView, onSelectView, pilot, hasActiveFlight }: SidebarProps) {
  const badges = useBadges();
  const [collapsed, setCollapsed] = useStoredState(COLLAPSED_KEY, collapsedHeadings, []);
  // Spread into an array, because that is the form the schema accepts when the value is read back.
  const toggle = (heading: string) => setCollapsed([...withToggled(collapsed, heading)]);

  // A null heading is checked before the lookup, so the first section is always open. The finance
  // and career views have no link in the sections; the balance and pilot blocks open them and
  // light up for them.
  return (
    <aside aria-label="Sidebar" className="w-64 shrink-0 bg-passport select-none dark:border-r dark:bg-surface">
      <div className="night on-passport flex h-full flex-col divide-y text-body">
        <BrandHeader />
        <nav
          aria-label="Main"
          data-tour="sidebar-nav"
          className="min-h-0 flex-1 space-y-4 overflow-y-auto p-3 short:space-y-1 short:py-1.5"
        >
          {SECTIONS.map(({ heading, items }) => (
            <NavSection
              key={heading}
              heading={heading}
              collapsed={heading !== null && collapsed.includes(heading)}
              onToggle={toggle}
            >
              {items.map((item) => (
                <SidebarLink
                  key={item.view}
                  item={item}
                  active={item.view === activeView}
                  badge={badges[item.view]}
                  indicator={item.view === 'live-flight' && hasActiveFlight}
                  onClick={() => onSelectView(item.view)}
                />
              ))}
            </NavSection>
          ))}
        </nav>
        <UtilityRail activeView={activeView} onSelectView={onSelectView} />
        <WalletBlock money={pilot.money} active={activeView === 'finance'} onClick={() => onSelectView('finance')} />
        <PilotFooter pilot={pilot} active={activeView === 'career'} onClick={() => onSelectView('career')} />
      </div>
    </aside>
  );
}
