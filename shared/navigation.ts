export type ViewId =
  | 'dashboard'
  | 'contracts'
  | 'flights'
  | 'charter'
  | 'live-flight'
  | 'operations-center'
  | 'logbook'
  | 'inbox'
  | 'news'
  | 'career'
  | 'training'
  | 'fleet'
  | 'finance'
  | 'airports'
  | 'airlines'
  | 'aircraft'
  | 'help'
  | 'careers'
  | 'settings';

type CareerTab = 'record' | 'specials';

export type SettingsTab =
  'account' | 'profile' | 'simulator' | 'hangar' | 'display' | 'notifications' | 'danger' | 'about';

/** What a screen should open on. Each key is read by one view and ignored by the others. */
export interface ViewPayload {
  signAirlineId?: number;
  /** Read by the charter board. */
  flightsAirportFilter?: string;
  selectedFlightLogId?: number;
  inboxItemId?: string;
  careerTab?: CareerTab;
  specialRouteId?: string;
  trainingGroupKey?: string;
  selectedAirportIcao?: string;
  selectedAirlineId?: number;
  selectedAircraftCode?: string;
  settingsTab?: SettingsTab;
}

export interface Deeplink {
  view: ViewId;
  payload?: ViewPayload;
}
