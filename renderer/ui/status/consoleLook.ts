/*
 * Gives the states, severities, system tiles and systems of the operations console their labels,
 * tones and icons. The tables are keyed by the shared types, so a new value there fails to compile
 * until it has an entry here.
 */
import {
  CircleAlert,
  CloudSun,
  Fuel,
  Info,
  type LucideIcon,
  OctagonAlert,
  Plane,
  Route,
  TowerControl,
  TriangleAlert,
  Users,
} from 'lucide-react';
import type { OccSeverity, OccState, OccSystem, OccSystemTile } from '#shared/occ/occSnapshot.ts';
import type { Tone } from '../tone.ts';

interface Look {
  label: string;
  tone: Tone;
}

/**
 * The two tables below read this one as the module loads, so it must come first. Rewording or
 * recolouring an entry they reuse changes them as well.
 */
export const STATE_LOOK: Record<OccState, Look> = {
  noFlight: { label: 'Standing by', tone: 'neutral' },
  normal: { label: 'All normal', tone: 'success' },
  advisory: { label: 'Advisory', tone: 'accent' },
  actionRequired: { label: 'Action required', tone: 'warning' },
  critical: { label: 'Critical', tone: 'danger' },
};

export const SEVERITY_LOOK: Record<OccSeverity, Look & { icon: LucideIcon }> = {
  critical: { ...STATE_LOOK.critical, icon: OctagonAlert },
  actionRequired: { ...STATE_LOOK.actionRequired, icon: TriangleAlert },
  advisory: { ...STATE_LOOK.advisory, icon: CircleAlert },
  information: { label: 'Information', tone: 'neutral', icon: Info },
};

/**
 * Only the two middle states are shared: a single tile says "Normal" where the whole console says
 * "All normal".
 */
export const TILE_LOOK: Record<OccSystemTile['status'], Look> = {
  normal: { label: 'Normal', tone: 'success' },
  advisory: STATE_LOOK.advisory,
  actionRequired: STATE_LOOK.actionRequired,
  unavailable: { label: 'Unavailable', tone: 'neutral' },
};

export const SYSTEM_ICONS: Record<OccSystem, LucideIcon> = {
  weather: CloudSun,
  flightPlan: Route,
  fuel: Fuel,
  airports: TowerControl,
  crew: Users,
  aircraft: Plane,
};
