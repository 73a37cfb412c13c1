/*
 * Shows the header, the menu and the open settings panel, and owns which tab is open. The tab
 * changes in two ways, by a click in the menu or by a deep link. The panel sits in an element
 * keyed by the tab, so a switch mounts it afresh and drops local state such as half-typed text. No
 * panel is mounted while the settings load, but a load error appears above the panel and does not
 * replace it.
 */
import { useRef, useState } from 'react';
import { useDeepLink } from '#renderer/data/navigation.ts';
import { useSettings } from '#renderer/data/settings/SettingsProvider.tsx';
import { HeaderPlate } from '#renderer/ui/page/HeaderPlate.tsx';
import { Page } from '#renderer/ui/page/Page.tsx';
import { CenteredMessage } from '#renderer/ui/status/CenteredMessage.tsx';
import { LoadFailure } from '#renderer/ui/status/LoadFailure.tsx';
import type { SettingsTab } from '#shared/navigation.ts';
import { PANELS } from './panels.ts';
import { SettingsNav } from './SettingsNav.tsx';

export function SettingsPage({ initialTab, onOpenCareers }: { initialTab?: SettingsTab; onOpenCareers: () => void }) {
  const { isLoading, error, refetch } = useSettings();
  const [tab, setTab] = useState(initialTab ?? 'hangar');
  const linkedTab = useDeepLink(initialTab);
  // Setting state during render makes React run this component again before it draws the old tab.
  // It depends on useDeepLink giving undefined on that next run, or the renders would repeat until
  // React throws.
  if (linkedTab !== undefined) setTab(linkedTab);
  const { label, description, Panel } = PANELS[tab];
  const pageRef = useRef<HTMLDivElement>(null);

  // The page element outlives the switch of panels, so without the scroll a new panel could open
  // halfway down.
  function openPanel(next: SettingsTab) {
    setTab(next);
    pageRef.current?.scrollTo({ top: 0 });
  }

  return (
    <Page ref={pageRef} className="min-h-full max-w-[1240px]">
      <HeaderPlate
        tone={tab === 'danger' ? 'danger' : 'passport'}
        eyebrow="Settings"
        title={label}
        description={description}
        className="transition-colors"
      />
      <div className="flex grow items-start gap-5">
        <SettingsNav active={tab} onSelect={openPanel} onOpenCareers={onOpenCareers} />
        <div key={tab} className="@container flex min-w-0 flex-1 animate-fade-in self-stretch flex-col gap-5">
          {error && <LoadFailure title="Your settings could not be read" error={error} onRetry={refetch} />}
          {isLoading ? <CenteredMessage>Loading settings…</CenteredMessage> : <Panel />}
        </div>
      </div>
    </Page>
  );
}
