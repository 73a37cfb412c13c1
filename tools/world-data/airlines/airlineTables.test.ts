/*
 * Tries the table parser and the checks on one small table with two airlines. The first test reads
 * it as it stands; the others swap one piece of text and expect an error that names the airline
 * and the fault.
 */
import { describe, expect, it } from 'vitest';
import { parseAirlineTable } from './airlineTables.ts';
import { checkAirlines } from './checkAirlines.ts';

const TABLE = `
AA AAA | Alpha Air | ALPHA | NL hybrid 1990 #112233 Star Alliance
  fleet B738:4
  hub AMS: LHR
    CDG
  from LHR: CDG

BB BBB | Bravo Air | - | FR regional 2001 #445566
  fleet AT76:2
  hub CDG: AMS
`;

const build = (table: string) => checkAirlines(parseAirlineTable(table), new Set(['AMS', 'CDG', 'LHR']));

describe('an airline table', () => {
  it('gives hubs, other origins and continued lines', () => {
    // Windows line ends must make no difference to the result.
    const [alpha, bravo] = parseAirlineTable(TABLE.replaceAll('\n', '\r\n'));
    expect(alpha).toMatchObject({ alliance: 'Star Alliance', founding: 1990, hubs: ['AMS'] });
    // AMS-CDG comes from the continued line, so it shows that such lines are joined to the one
    // above.
    expect(alpha?.pairs.map((pair) => pair.join('-'))).toEqual(['AMS-LHR', 'AMS-CDG', 'LHR-CDG']);
    expect(bravo).toMatchObject({ callsign: null, alliance: null, fleet: [{ code: 'AT76', count: 2 }] });
    expect(() => build(TABLE)).not.toThrow();
  });

  // The first column must occur in the table word for word, or the replacement changes nothing and
  // no error comes. The route LHR-AMS is reported as AMS-LHR because the check sorts both ends.
  it.each([
    ['hub CDG: AMS', 'hub CDG: XXX', /Bravo Air.*unknown airport XXX/],
    ['AT76:2', 'AT99:2', /Bravo Air.*unknown aircraft AT99/],
    ['AT76:2', 'AT76:2 AT76:1', /Bravo Air.*AT76 is listed twice/],
    ['BB BBB', 'AA BBB', /Bravo Air.*IATA code AA is taken by Alpha Air/],
    ['BB BBB', 'BB AAA', /Bravo Air.*ICAO code AAA is taken by Alpha Air/],
    ['from LHR: CDG', 'from LHR: AMS', /Alpha Air.*AMS-LHR is listed twice/],
    ['hub CDG: AMS', 'hub CDG:', /Bravo Air.*hub CDG has no routes/],
    ['hub CDG: AMS', 'hub CDG: EHAM', /Bravo Air.*cannot read "hub CDG: EHAM"/],
    ['regional', 'commuter', /Bravo Air.*cannot read the heading/],
  ])('fails the build when "%s" becomes "%s"', (sound, faulty, message) => {
    expect(() => build(TABLE.replace(sound, faulty))).toThrow(message);
  });
});
