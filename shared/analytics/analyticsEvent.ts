export const ANALYTICS_EVENT_TYPES = [
  'App.launched',
  'App.crashed',
  'Flight.completed',
  'Career.levelUp',
  'Career.licenceEarned',
  'Airline.signed',
  'Aircraft.purchased',
] as const;

export type AnalyticsEventType = (typeof ANALYTICS_EVENT_TYPES)[number];

/** Bands, categories, switches and small numbers only: nothing that could identify the player. */
export type AnalyticsDimensions = Record<string, string | number | boolean>;

export interface AnalyticsEvent {
  type: AnalyticsEventType;
  dimensions: AnalyticsDimensions;
}
