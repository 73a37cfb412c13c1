import type { ReactNode } from 'react';
import { type PageTab, PageTabs } from '#renderer/ui/page/PageTabs.tsx';
import { ScrollArea } from '#renderer/ui/ScrollArea.tsx';
import type { FlightBriefing } from './flightBriefing.ts';

interface BriefingTabsProps<Id extends string> {
  tabs: readonly PageTab<Id>[];
  current: Id;
  onChange: (id: Id) => void;
  briefing: FlightBriefing;
  /** The pane of the current tab. */
  children: ReactNode;
}

/** The tab strip of a briefing dialog over its scrolling pane. A check ride is flown empty: it has no passenger tab. */
export function BriefingTabs<Id extends string>({
  tabs,
  current,
  onChange,
  briefing,
  children,
}: BriefingTabsProps<Id>) {
  const visible = tabs.filter((tab) => tab.id !== 'pax' || briefing.operation !== 'checkride');
  return (
    <>
      <PageTabs
        aria-label="Briefing sections"
        tabs={visible}
        active={current}
        onChange={onChange}
        maxWidth={null}
        className="bg-surface px-3"
      />
      <ScrollArea
        key={current}
        label={tabs.find((tab) => tab.id === current)?.label ?? 'Briefing'}
        className="flex-1 bg-canvas p-5"
      >
        {children}
      </ScrollArea>
    </>
  );
}
