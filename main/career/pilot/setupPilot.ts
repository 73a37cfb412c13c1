/*
 * Creates the pilot with the money, level, licences and hangar that a new career starts with.
 * Input, home base and first type rating are checked before anything is written, and the career
 * path decides the starting state. The writes then share one commit scope, in which the pilot row
 * has to come first: the ledger row and the licences need its id, and the timeline entry looks the
 * pilot up.
 */
import { commitScope } from '#main/store/commitScope.ts';
import type { Repositories } from '#main/store/repositories.ts';
import type { AircraftType } from '#shared/aircraft/aircraftType.ts';
import { familyForCode } from '#shared/aircraft/families.ts';
import {
  STARTING_LEVEL_AIRLINE_PATH,
  STARTING_LEVEL_ZERO_PATH,
  STARTING_MONEY_AIRLINE_PATH,
  STARTING_MONEY_ZERO_PATH,
  STARTING_REPUTATION,
} from '#shared/balancing/careerStart.ts';
import type { CreatePilotInput } from '#shared/pilot/createPilotInput.ts';
import { ladderBelow, ZERO_PATH_LICENSE } from '#shared/pilot/ladder.ts';
import { totalXpForLevel } from '#shared/pilot/levels.ts';
import type { Pilot } from '#shared/pilot/pilot.ts';
import { requirePilot } from './currentPilot.ts';
import { recordCareerEvent } from './progression.ts';

/**
 * Holds what the career path decides; the rest of the pilot row comes from the input or is the
 * same for both paths.
 */
interface StartingState {
  money: number;
  level: number;
  licenseCode: string;
  ledgerDescription: string;
}

function validateInput({ name, homeBaseIcao }: CreatePilotInput): void {
  // A name made up of spaces alone counts as missing.
  if (name.trim() === '') throw new Error('Pilot name is required');
  if (homeBaseIcao === '') throw new Error('Home base is required');
}

function resolveStartingState({ careerPath, airlineLicense }: CreatePilotInput): StartingState {
  // A type rating sent along with this path is ignored.
  if (careerPath === 'zero') {
    return {
      money: STARTING_MONEY_ZERO_PATH,
      level: STARTING_LEVEL_ZERO_PATH,
      licenseCode: ZERO_PATH_LICENSE,
      ledgerDescription: 'Starting funds',
    };
  }
  if (!airlineLicense) throw new Error('Type rating must be selected for airline career path');
  return {
    money: STARTING_MONEY_AIRLINE_PATH,
    level: STARTING_LEVEL_AIRLINE_PATH,
    licenseCode: airlineLicense,
    ledgerDescription: 'Starting funds (airline path)',
  };
}

/**
 * XP is set to the total for the starting level, so that a pilot who starts above level 1 does not
 * have a level and an XP count that disagree.
 */
function createPilotRow(repos: Repositories, input: CreatePilotInput, start: StartingState): Pilot {
  return repos.pilot.create({
    name: input.name,
    avatarId: input.avatarId,
    callsign: input.callsign,
    nationality: input.nationality,
    careerPath: input.careerPath,
    homeBaseIcao: input.homeBaseIcao,
    currentAirlineId: null,
    money: start.money,
    level: start.level,
    xp: totalXpForLevel(start.level),
    reputation: STARTING_REPUTATION,
    initialLicenseCode: start.licenseCode,
  });
}

/** The pilot row already holds the money, so this is the one ledger row that changes no balance. */
function openLedger(repos: Repositories, pilotId: number, { money, ledgerDescription }: StartingState): void {
  // Only exactly zero is skipped. A path that opens in debt still gets its row, with a negative
  // amount and balance.
  if (money === 0) return;
  repos.transactions.insert({
    pilotId,
    category: 'starting_funds',
    amount: money,
    description: ledgerDescription,
    balanceAfter: money,
  });
}

/**
 * The code itself goes first, so a type without a family still gives one licence. If the family
 * lists the code as well, it is added twice, so `addLicense` must accept a licence already held.
 */
function grantWithFamily(repos: Repositories, pilotId: number, code: string): void {
  for (const member of [code, ...(familyForCode(code)?.codes ?? [])]) repos.pilot.addLicense(pilotId, member);
}

/**
 * The ladder is chosen from the full list of types and the player's picks, and each chosen type
 * brings its whole family.
 */
function grantLadderBelow(starter: AircraftType, pilotId: number, repos: Repositories, input: CreatePilotInput): void {
  for (const { code } of ladderBelow(starter, repos.aircraft.listAll(), input)) grantWithFamily(repos, pilotId, code);
}

/** Creates the career's one pilot, all or nothing. */
export function setupPilot(input: CreatePilotInput, repos: Repositories): Pilot {
  validateInput(input);
  if (repos.pilot.get()) throw new Error('This career already has a pilot.');
  const start = resolveStartingState(input);
  // Comes after the starting state, so a missing type rating is reported before an unknown
  // airport.
  if (!repos.airports.findByIcao(input.homeBaseIcao)) {
    throw new Error(`Unknown home base airport: ${input.homeBaseIcao}`);
  }
  const starter = repos.aircraft.findByCode(start.licenseCode);
  if (!starter) throw new Error(`Unknown type rating: ${start.licenseCode}`);

  return commitScope(() => {
    const pilot = createPilotRow(repos, input, start);
    openLedger(repos, pilot.id, start);
    // Without a pick the hangar is left as it is, not overwritten with an empty list.
    if (input.hangarCodes.length > 0) repos.hangar.setCodes(input.hangarCodes);
    grantWithFamily(repos, pilot.id, starter.code);
    if (input.careerPath === 'airline') grantLadderBelow(starter, pilot.id, repos, input);
    // Dated with the pilot's own creation time, so the timeline begins exactly when the career
    // does.
    recordCareerEvent(repos, {
      type: 'career_started',
      title: 'Joined Velantra',
      detail: 'Student pilot, first steps in the logbook',
      occurredAt: pilot.createdAt,
    });
    // The row returned by the creation predates the licences added since, so the pilot is read
    // again.
    return requirePilot(repos);
  });
}
