/*
 * Decides whether a pilot may apply to or sign with an airline. Both exported functions load the
 * pilot and the airline, compute the eligibility once and refuse on level or missing tiers; they
 * differ only in how they treat a reputation that is too low.
 */
import type { Repositories } from '#main/store/repositories.ts';
import type { Airline } from '#shared/airlines/airline.ts';
import { type AirlineEligibility, checkAirlineEligibility, tierLabelList } from '#shared/airlines/eligibility.ts';
import type { Pilot } from '#shared/pilot/pilot.ts';
import { indexAircraft } from '../indexAircraft.ts';
import { requirePilot } from '../pilot/currentPilot.ts';

interface Application {
  pilot: Pilot;
  airline: Airline;
  eligibility: AirlineEligibility;
}

function openApplication(repos: Repositories, airlineId: number): Application {
  const pilot = requirePilot(repos);
  const airline = repos.airlines.findById(airlineId);
  // Tested before the missing airline, so a pilot whose employer cannot be found still gets this
  // message, with "this airline" for the name.
  if (pilot.currentAirlineId === airlineId) throw new Error(`You already fly for ${airline?.name ?? 'this airline'}.`);
  if (!airline) throw new Error('Airline not found');
  return { pilot, airline, eligibility: checkAirlineEligibility(pilot, airline, indexAircraft(repos)) };
}

/**
 * Level comes first: a pilot short of both level and tiers hears only about the level.
 */
function assertCanApply({ pilot, airline, eligibility }: Application): void {
  if (!eligibility.levelMet) {
    throw new Error(`${airline.name} requires level ${airline.minPilotLevel}; you are level ${pilot.level}.`);
  }
  if (eligibility.missingTiers.length > 0) {
    const tiers = tierLabelList(eligibility.missingTiers);
    throw new Error(
      `${airline.name} requires you to complete prior type-rating tiers first: ${tiers}. Earn them in Training before signing.`,
    );
  }
}

/** A pilot short of level or ratings cannot apply at all; one short of reputation can, and is turned down by mail. */
export function judgeApplication(repos: Repositories, airlineId: number): 'offer' | 'rejected' {
  const application = openApplication(repos, airlineId);
  assertCanApply(application);
  // Low reputation is a result here, not an error, so the caller can answer it.
  return application.eligibility.reputationMet ? 'offer' : 'rejected';
}

/** Refuses unless the pilot may sign with the airline. */
export function assertEligible(repos: Repositories, airlineId: number): Application {
  const application = openApplication(repos, airlineId);
  assertCanApply(application);
  const { pilot, airline, eligibility } = application;
  // The same shortfall throws when signing, and the message names both the required and the
  // current figure.
  if (!eligibility.reputationMet) {
    throw new Error(
      `${airline.name} has not made you an offer. They expect a reputation of ${eligibility.requiredReputation}; yours stands at ${pilot.reputation}.`,
    );
  }
  return application;
}
