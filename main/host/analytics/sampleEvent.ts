/*
 * Holds one made-up set of dimensions for each declared signal type and returns it with its type,
 * so a debug request can go through the same checks as a real signal.
 */
import type { AnalyticsDimensions, AnalyticsEvent, AnalyticsEventType } from '#shared/analytics/analyticsEvent.ts';

/**
 * The Record type demands an entry for every event type, so declaring a new one without a sample
 * fails type checking.
 */
const SAMPLES: Record<AnalyticsEventType, AnalyticsDimensions> = {
  'App.launched': {
    provider: 'simconnect',
    simulator: 'msfs',
    autoStart: true,
    autoComplete: true,
    theme: 'dark',
    level: 12,
    careerFlights: '26-50',
    hours: '50-200',
    balance: '50k-250k',
    reputation: 60,
    employed: true,
    fleet: '1',
    careers: 1,
  },
  'App.crashed': { where: 'render-error' },
  'Flight.completed': {
    source: 'schedule',
    simbrief: 'used',
    aircraft: 'narrow',
    distance: 'medium',
    score: 90,
    onTime: true,
    careerFlights: '26-50',
  },
  'Career.levelUp': { level: 12 },
  'Career.licenceEarned': { category: 'turboprop' },
  'Airline.signed': { careerFlights: '11-25' },
  'Aircraft.purchased': { category: 'turboprop', condition: 'used', careerFlights: '26-50' },
};

/** A representative signal, for trying the analytics service from a development build. */
export function sampleEvent(type: AnalyticsEventType): AnalyticsEvent {
  // Each call hands out the same dimensions object, so a caller must copy before changing it. The
  // analytics service spreads it into a new payload.
  return { type, dimensions: SAMPLES[type] };
}
