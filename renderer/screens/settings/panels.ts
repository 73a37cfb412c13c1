/*
 * Maps each settings tab to its wording, icon and panel, and derives the list of tabs from that
 * map. The page looks up its header and panel here, and the menu its labels and icons, so the two
 * cannot disagree. A new tab needs its name in SettingsTab and an entry here, but no change to the
 * page or the menu.
 */
import { Bell, CircleUser, IdCard, Info, type LucideIcon, Plug, Ruler, TriangleAlert, Warehouse } from 'lucide-react';
import type { ComponentType } from 'react';
import type { SettingsTab } from '#shared/navigation.ts';
import { AccountPanel } from './AccountPanel.tsx';
import { AboutPanel } from './about/AboutPanel.tsx';
import { DisplayPanel } from './DisplayPanel.tsx';
import { DangerPanel } from './danger/DangerPanel.tsx';
import { HangarPanel } from './HangarPanel.tsx';
import { NotificationsPanel } from './NotificationsPanel.tsx';
import { ProfilePanel } from './profile/ProfilePanel.tsx';
import { SimulatorPanel } from './simulator/SimulatorPanel.tsx';

interface SettingsPanel {
  label: string;
  description: string;
  /**
   * This and Panel are capitalised because they are used directly as JSX tags, where a lowercase
   * name would be taken for an HTML element.
   */
  Icon: LucideIcon;
  /**
   * Rendered without props, so a panel has to get its data through hooks.
   */
  Panel: ComponentType;
}

/**
 * The Record type makes a missing or unknown tab a compile error. The order of the entries is the
 * order of the menu, so moving one here moves its button.
 */
export const PANELS: Record<SettingsTab, SettingsPanel> = {
  account: {
    label: 'Account',
    description: 'Your copy of Velantra: its version, its updates and what it reports.',
    Icon: CircleUser,
    Panel: AccountPanel,
  },
  profile: {
    label: 'Pilot profile',
    description: 'Who you are on your licence, and the field you call home.',
    Icon: IdCard,
    Panel: ProfilePanel,
  },
  simulator: {
    label: 'Simulator',
    description: 'How Velantra reads your flight, and what it scores.',
    Icon: Plug,
    Panel: SimulatorPanel,
  },
  hangar: {
    label: 'Hangar',
    description: 'The aircraft you have installed, so the boards can show what you can load.',
    Icon: Warehouse,
    Panel: HangarPanel,
  },
  display: {
    label: 'Units & display',
    description: 'How figures, dates and the window itself look.',
    Icon: Ruler,
    Panel: DisplayPanel,
  },
  notifications: {
    label: 'Alerts',
    description: 'When Velantra asks for your attention, and for how long.',
    Icon: Bell,
    Panel: NotificationsPanel,
  },
  danger: {
    label: 'Danger zone',
    description: 'Keep a copy of this career, or wipe it and start again.',
    Icon: TriangleAlert,
    Panel: DangerPanel,
  },
  about: {
    label: 'About',
    description: 'The terms, the data and the software that Velantra is built on.',
    Icon: Info,
    Panel: AboutPanel,
  },
};

/**
 * Object.keys is typed as string[], hence the cast, which holds because the literal above admits
 * only SettingsTab keys. Keys like these keep their written order, so the menu runs from account
 * to about.
 */
export const SETTINGS_TABS = Object.keys(PANELS) as SettingsTab[];
