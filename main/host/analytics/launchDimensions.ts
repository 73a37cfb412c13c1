/*
 * Describes the installation at launch from its settings, its pilot and its careers. Flights,
 * hours, money, reputation and fleet size go through band functions, so their exact figures are
 * not passed on, while the level and the number of careers are.
 */
import { lifetimeBlockMinutes } from '#main/career/pilot/currentPilot.ts';
import type { Repositories } from '#main/store/repositories.ts';
import type { AnalyticsDimensions } from '#shared/analytics/analyticsEvent.ts';
import { fleetBand, flightCountBucket, hoursBand, moneyBand, reputationBand } from '#shared/analytics/bands.ts';
import type { ProviderKind } from '#shared/sim/providerConfig.ts';
import { parseSimulator } from '#shared/sim/simulator.ts';

export function launchDimensions(repos: Repositories): AnalyticsDimensions {
  const settings = repos.settings.getAll();
  // There may be no pilot yet. Each figure then falls back to 0 and employed to false, so the
  // signal has the same fields either way.
  const pilot = repos.pilot.get();
  return {
    provider: providerKindOf(settings['sim.provider']),
    simulator: parseSimulator(settings['sim.simulator']),
    autoStart: settings['flight.auto_start'] === 'on',
    autoComplete: settings['flight.auto_complete'] === 'on',
    theme: settings['display.theme'] === 'dark' ? 'dark' : 'light',
    level: pilot?.level ?? 0,
    careerFlights: flightCountBucket(pilot ? repos.flightLog.countForPilot(pilot.id) : 0),
    hours: hoursBand(pilot ? lifetimeBlockMinutes(repos, pilot) / 60 : 0),
    balance: moneyBand(pilot?.money ?? 0),
    reputation: reputationBand(pilot?.reputation ?? 0),
    employed: pilot !== null && pilot.currentAirlineId !== null,
    fleet: fleetBand(pilot ? repos.pilotAircraft.listForPilot(pilot.id).length : 0),
    careers: repos.careers.list().length,
  };
}

/**
 * Any stored value other than the two named here counts as simconnect.
 */
function providerKindOf(stored: string): ProviderKind {
  return stored === 'bridge' || stored === 'xplane' ? stored : 'simconnect';
}
