/*
 * Exercises taking a flight end to end: charters from the board, a mailed offer, and jobs in the
 * pilot's own aircraft. Most tests send the same requests as the app through the harness, then
 * compare pilot, ledger, repositories and pushed events. They care as much about what a refusal
 * leaves untouched as about what a success changes.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import type { AcceptByoFlightInput } from '#shared/flights/acceptance.ts';
import { charterIdentity } from '#shared/flights/charterIdentity.ts';
import { contractFromOffer } from '#shared/flights/flightOffer.ts';
import { isConnectingAirport, planPilotTravel } from '#shared/flights/travel.ts';
import { setBalance } from '../testing/arrange.ts';
import { CareerHarness } from '../testing/CareerHarness.ts';
import { postByoCharter, postCharter, samplePlan } from '../testing/sampleJobs.ts';
import { acceptFlight } from './acceptFlight.ts';

let career: CareerHarness;

// Each test begins with a new career whose pilot stands at EHAM, so a job from there needs no
// travel.
beforeEach(async () => {
  career = new CareerHarness();
  await career.createPilot();
});

/**
 * Consent is off unless a test gives it, which makes an unexpected trip fail loudly.
 */
function accept(contractId: string, travelConsent = false) {
  return career.request('active-flight:accept', { contractId, travelConsent });
}

describe('a charter', () => {
  it('leaves the board under the identity that its briefing showed', async () => {
    const id = postCharter(career.repos);
    const flight = await accept(id);

    // The identity is computed from the contract id and the country, so asking again gives the
    // callsign that the briefing showed.
    expect(flight).toMatchObject({ status: 'briefing', ...charterIdentity(id, 'NL') });
    expect(flight).toEqual(await career.request('active-flight:get'));
    expect(career.repos.charterContracts.listAvailable(Date.now())).toEqual([]);
    // The charter starts where the pilot is, so no positioning event may go out.
    expect(career.shell.pushes).toEqual([]);
    expect(career.told).toEqual(['flightAccepted']);
    await expect(accept(id)).rejects.toThrow('Finish or hand back the flight you have before taking another.');
  });

  it('is refused when expired or on a type without a rating, and nobody is told', async () => {
    // A deadline of this very moment has already run out by the time the request is handled.
    await expect(accept(postCharter(career.repos, { deadlineAt: Date.now() }))).rejects.toThrow(
      'no longer on the board',
    );
    await expect(accept(postCharter(career.repos, { aircraftCode: 'B738' }))).rejects.toThrow(
      'You are not rated to fly the B738.',
    );
    expect(career.told).toEqual([]);
  });

  it('charges the trip to its departure, given consent and the fare', async () => {
    const id = postCharter(career.repos, { departureIcao: 'EGLL' });
    await expect(accept(id)).rejects.toThrow('Travel to EGLL required but not confirmed by the player.');
    // The fare to EGLL is $40, so this balance is one dollar short. The debt further down checks
    // how a negative balance reads in the message.
    setBalance(career, 39);
    await expect(accept(id, true)).rejects.toThrow('Insufficient funds to travel to EGLL: need $40, have $39.');
    setBalance(career, -800);
    await expect(accept(id, true)).rejects.toThrow('need $40, have $-800.');

    // Exactly the fare is enough, and it takes the balance to zero.
    setBalance(career, 40);
    await accept(id, true);
    expect(career.pilot).toMatchObject({ money: 0, currentLocationIcao: 'EGLL' });
    expect(career.ledger.at(-1)?.description).toBe('Travel to EGLL (200 NM positioning for charter)');
    expect(career.shell.pushed('pilot:positioned')).toMatchObject([[{ cost: 40, coverage: 'self', payerName: null }]]);
  });

  it('charges what the page quotes where two hubs lie equally near', async () => {
    const airports = await career.request('airports:list');
    // The quote is worked out here from the airport list that the page receives. Where two hubs
    // are equally near, the price depends on which is picked, so both sides have to settle the tie
    // alike.
    const quoted = planPilotTravel(
      career.airport('EHAM'),
      career.airport('KSIV'),
      airports.filter(isConnectingAirport),
    );
    await accept(postCharter(career.repos, { departureIcao: 'KSIV' }), true);
    expect(career.ledger.at(-1)?.amount).toBe(-quoted.cost);
  });

  it('costs nothing and moves nobody when a write fails halfway', async () => {
    const id = postCharter(career.repos, { departureIcao: 'EGLL' });
    const before = career.pilot;
    // Fails at the removal of the contract from the board, in the middle of accepting, to prove
    // that the fare and the move do not survive on their own.
    vi.spyOn(career.repos.charterContracts, 'deleteById').mockImplementation(() => {
      throw new Error('disk full');
    });
    await expect(accept(id, true)).rejects.toThrow('disk full');
    // The empty list of pushes matters too: a move that was undone must not have been announced.
    expect([career.pilot, career.repos.activeFlight.get(), career.shell.pushes]).toEqual([before, null, []]);
  });
});

it('lets the client of a mailed offer pay the trip', () => {
  postCharter(career.repos, { departureIcao: 'EGLL' });
  for (const job of career.repos.charterContracts.listAvailable(Date.now())) {
    const bonus = { bonusPayout: 600, bonusReputation: 5, bonusScoreThreshold: 80 };
    // A posted charter lends its terms to the offer. The offer carries its whole contract with it,
    // so `acceptFlight` is called directly and not through a request that looks up the board.
    const contract = contractFromOffer({ ...job, ...bonus, kind: 'special', contractId: 'SPC-EGLL-EBBR-00000000' });
    acceptFlight(career.repos, { contract, ...charterIdentity(contract.id, 'GB'), positioningCovered: true });
  }
  // The pilot has moved to EGLL with the balance unchanged, since a covered trip costs them 0.
  expect(career.pilot).toMatchObject({ money: 25_000, currentLocationIcao: 'EGLL' });
  expect(career.shell.pushed('pilot:positioned')).toMatchObject([[{ cost: 0, coverage: 'client' }]]);
});

describe('an own-aircraft job', () => {
  // Puts the aircraft straight into the fleet, with no purchase and no rating check, so a test can
  // own one that the pilot may not fly.
  function ownAircraft(aircraftCode: string, locationIcao: string): number {
    return career.repos.pilotAircraft.insert({
      pilotId: career.pilot.id,
      aircraftCode,
      registration: `PH-${aircraftCode}`,
      name: null,
      condition: 'new',
      purchasedAt: Date.now(),
      purchasePrice: 100_000,
      ageYearsAtPurchase: 0,
      totalHours: 0,
      locationIcao,
    }).id;
  }

  // Agrees to both trips by default; a test overrides the consent it wants to withhold.
  function acceptByo(contractId: string, ownedAircraftId: number, consent: Partial<AcceptByoFlightInput> = {}) {
    return career.request('active-flight:accept-byo', {
      contractId,
      ownedAircraftId,
      ...charterIdentity(contractId, 'NL'),
      pilotTravelConsent: true,
      aircraftFerryConsent: true,
      ...consent,
    });
  }

  it('needs an aircraft that the pilot may fly, with the seats and the range', async () => {
    const cessna = ownAircraft('C172', 'EHAM');
    const post = (job = {}) => postByoCharter(career.repos, job);
    // No aircraft has this id, as the Cessna is the only one in the fleet so far.
    await expect(acceptByo(post(), cessna + 9)).rejects.toThrow('That aircraft is no longer in your fleet.');
    await expect(acceptByo(post(), ownAircraft('B738', 'EHAM'))).rejects.toThrow("You're not rated to fly the B738.");
    await expect(acceptByo(post({ pax: 9 }), cessna)).rejects.toThrow(/C172 only seats \d, the contract needs 9\./);
    await expect(acceptByo(post({ distanceNm: 5_000 }), cessna)).rejects.toThrow('is short of the 5000 NM route.');
  });

  it('charges both trips to the departure, or neither', async () => {
    const cessna = ownAircraft('C172', 'EHAM');
    const id = postByoCharter(career.repos, { departureIcao: 'EGLL' });
    await expect(acceptByo(id, cessna, { aircraftFerryConsent: false })).rejects.toThrow(
      'Aircraft ferry to EGLL required',
    );
    setBalance(career, 1_000);
    // The sum is $40 for the pilot and $1,000 for the aircraft. This balance would cover either
    // trip alone, so only a check on the total refuses it.
    await expect(acceptByo(id, cessna)).rejects.toThrow('Insufficient funds. Need $1,040, have $1,000.');

    setBalance(career, 1_040);
    await acceptByo(id, cessna);
    // The pilot's travel is booked before the ferry, and both entries must be there.
    expect(career.ledger.slice(-2).map(({ description }) => description)).toEqual([
      'Travel to EGLL (200 NM positioning for BYO charter)',
      'Ferry PH-C172: EHAM → EGLL (200 NM, BYO charter positioning)',
    ]);
    expect(career.pilot.money).toBe(0);
    expect(career.repos.pilotAircraft.findById(cessna)?.locationIcao).toBe('EGLL');
  });

  it('pays by the tier flown, can be taken in debt when it costs nothing, and ages and moves the aircraft', async () => {
    career.repos.pilot.addLicense(career.pilot.id, 'B738');
    const boeing = ownAircraft('B738', 'EHAM');
    // Pilot and aircraft are both at the departure, so the total is 0 and the debt does not stand
    // in the way.
    setBalance(career, -500);
    const flight = await acceptByo(postByoCharter(career.repos, { distanceNm: 300, pax: 6 }), boeing);
    expect(flight).toMatchObject({ payout: 14_050, aircraftCode: 'B738', ownedAircraftId: boeing });
    expect(career.repos.byoCharterContracts.listAvailable(Date.now())).toEqual([]);
    await expect(acceptByo(postByoCharter(career.repos), boeing)).rejects.toThrow('Finish or hand back the flight');

    // Flying 95 minutes adds 2 to the aircraft's hours, which are kept whole.
    await career.fly({ minutes: 95 });
    expect(career.repos.pilotAircraft.findById(boeing)).toMatchObject({ locationIcao: 'EBBR', totalHours: 2 });
  });

  it('leaves the aircraft at the alternate after a diversion', async () => {
    const cessna = ownAircraft('C172', 'EHAM');
    await acceptByo(postByoCharter(career.repos), cessna);
    // The plan has to be set before the flight, because it is what names EBCI as the alternate.
    await career.request('active-flight:set-simbrief-ofp', samplePlan({ alternateIcao: 'EBCI' }));
    await career.fly({ landAt: 'EBCI' });
    // The aircraft stays where it landed and not at the EBBR of the contract, so the next job from
    // elsewhere needs a ferry from here.
    expect(career.repos.pilotAircraft.findById(cessna)?.locationIcao).toBe('EBCI');
  });
});
