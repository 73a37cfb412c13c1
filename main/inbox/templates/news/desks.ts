import { NETWORK_SENDER } from '../senders.ts';

/** The bylines of the paper. Nobody is cast behind them. */
export const NEWS_DESKS = {
  aviation: 'Aviation Desk',
  crewRoom: 'Crew Room',
  fleet: 'Fleet Desk',
  labour: 'Industrial Desk',
  markets: 'Markets Desk',
  network: NETWORK_SENDER,
  regulation: 'Regulatory Desk',
  safety: 'Safety & Standards',
  tech: 'Ops Technology',
  weather: 'World Meteo Centre',
} as const;
