/*
 * Draws the settings menu beside the open panel: one button for each tab, a rule, and a last
 * button that leads to the careers. The tabs and their order come from SETTINGS_TABS, the labels
 * and icons from PANELS. The menu keeps no state, so a click only calls back and the parent
 * decides what becomes active.
 */
import { ArrowRight, Users } from 'lucide-react';
import type { ComponentProps } from 'react';
import { cx } from '#renderer/ui/cx.ts';
import { Card } from '#renderer/ui/page/Card.tsx';
import { TONE_TINT } from '#renderer/ui/tone.ts';
import type { SettingsTab } from '#shared/navigation.ts';
import { PANELS, SETTINGS_TABS } from './panels.ts';

/**
 * A className replaces the muted look instead of adding to it, so the active tint does not compete
 * with the hover colours. An inactive tab ends up with no class of its own and falls back to the
 * muted look.
 */
function Entry({ className, ...rest }: ComponentProps<'button'>) {
  return (
    <button
      type="button"
      className={cx(
        'flex h-10 w-full items-center gap-2.5 rounded-control px-3 text-left text-note font-semibold whitespace-nowrap transition-colors short:h-8.5 [&_svg]:shrink-0',
        className || 'text-muted hover:bg-raised hover:text-strong',
      )}
      {...rest}
    />
  );
}

interface SettingsNavProps {
  active: SettingsTab;
  onSelect: (tab: SettingsTab) => void;
  onOpenCareers: () => void;
}

/**
 * Careers is not a SettingsTab, which is why it has its own callback and is never marked as the
 * current page.
 */
export function SettingsNav({ active, onSelect, onOpenCareers }: SettingsNavProps) {
  return (
    <div className="sticky top-5 w-44 shrink-0 xl:w-56">
      <Card padding="none" className="p-2">
        <nav aria-label="Settings" className="flex flex-col gap-0.5">
          {SETTINGS_TABS.map((tab) => {
            const { label, Icon } = PANELS[tab];
            return (
              <Entry
                key={tab}
                aria-current={tab === active ? 'page' : undefined}
                className={cx(tab === active && TONE_TINT[tab === 'danger' ? 'danger' : 'accent'])}
                onClick={() => onSelect(tab)}
              >
                <Icon size={16} />
                {label}
              </Entry>
            );
          })}
          <hr className="my-1.5 border-dashed border-tear" />
          <Entry onClick={onOpenCareers}>
            <Users size={16} />
            Careers
            <ArrowRight size={14} className="ml-auto" />
          </Entry>
        </nav>
      </Card>
      <p className="mt-3 px-3 text-xs text-subtle">Changes apply as you make them.</p>
    </div>
  );
}
