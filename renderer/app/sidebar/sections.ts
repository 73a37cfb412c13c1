/*
 * Defines which views the sidebar offers, in display order, as plain data. The sections fill the
 * main navigation, while the other two lists feed the utility rail.
 */
import {
  BookOpen,
  Building2,
  Calendar,
  CircleHelp,
  FilePen,
  GraduationCap,
  Handshake,
  LayoutDashboard,
  type LucideIcon,
  Mail,
  Newspaper,
  Plane,
  PlaneTakeoff,
  Radar,
  Settings,
  TowerControl,
  Users,
  Warehouse,
} from 'lucide-react';
import type { ViewId } from '#shared/navigation.ts';

/**
 * The view serves as the React key, so it must not occur twice within one list. For the icon-only
 * buttons the label is the text passed to IconButton.
 */
export interface NavItem {
  view: ViewId;
  label: string;
  icon: LucideIcon;
}

export interface Section {
  /** A section without a heading cannot be collapsed. */
  heading: string | null;
  items: readonly NavItem[];
}

/**
 * A heading is also the React key and the text stored for a collapsed section. Headings must
 * therefore differ, and a renamed one shows its section open again.
 */
export const SECTIONS: readonly Section[] = [
  {
    heading: null,
    items: [
      { view: 'dashboard', label: 'Dashboard', icon: LayoutDashboard },
      { view: 'inbox', label: 'Inbox', icon: Mail },
      { view: 'news', label: 'News', icon: Newspaper },
    ],
  },
  {
    heading: 'Operations',
    items: [
      { view: 'flights', label: 'Airline schedule', icon: Calendar },
      { view: 'charter', label: 'Charter', icon: Handshake },
      { view: 'live-flight', label: 'Live Flight', icon: PlaneTakeoff },
      { view: 'operations-center', label: 'Operations Center', icon: Radar },
      { view: 'logbook', label: 'Logbook', icon: BookOpen },
    ],
  },
  {
    heading: 'Career',
    items: [
      { view: 'contracts', label: 'Contracts', icon: FilePen },
      { view: 'training', label: 'Training', icon: GraduationCap },
      { view: 'fleet', label: 'Fleet', icon: Warehouse },
    ],
  },
];

/**
 * Listed under the rail's World button, which is highlighted while one of these views is active.
 */
export const WORLD_ITEMS: readonly NavItem[] = [
  { view: 'airports', label: 'Airports', icon: TowerControl },
  { view: 'airlines', label: 'Airlines', icon: Building2 },
  { view: 'aircraft', label: 'Aircraft', icon: Plane },
];

/**
 * Drawn as icons without a visible label, to the right of the World button.
 */
export const UTILITY_ICONS: readonly NavItem[] = [
  { view: 'careers', label: 'Careers', icon: Users },
  { view: 'help', label: 'Help', icon: CircleHelp },
  { view: 'settings', label: 'Settings', icon: Settings },
];
