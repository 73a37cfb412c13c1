/*
 * Tests the wizard's pure functions without rendering anything: the rating options, the step
 * order, the data sent to create a career, and the machine-readable lines of the licence. Most
 * cases start from the initial wizard state, so a change to its default hangar alters the expected
 * codes.
 */
import { describe, expect, test } from 'vitest';
import { buildMrz, mrzLicencePayload, mrzPendingPayload } from '#renderer/format/buildMrz.ts';
import { WORLD_TYPES } from '#shared/aircraft/testing/worldTypes.ts';
import {
  buildLadderChoices,
  buildStarterRatings,
  resolveLadderLicenses,
  resolveStarterLicense,
} from './path/startingRatings.ts';
import { toCreateInput } from './wizard/wizardResults.ts';
import { buildInitialWizardState, type WizardState } from './wizard/wizardState.ts';
import { isStepValid, stepOrder } from './wizard/wizardSteps.ts';

/**
 * The answers are spread last, so a test can override any default, the airline path included.
 */
function airlineStart(answers: Partial<WizardState> = {}): WizardState {
  return { ...buildInitialWizardState(), careerPath: 'airline', ...answers };
}

describe('starting ratings', () => {
  // A320 and B738 share a tier and fall into order by name, with the lighter E175 after them. The
  // C172 and A333 are outside the starter tiers, so the fallback comes back in its own fixed
  // order.
  test.each([
    [[...buildInitialWizardState().hangarCodes], true, ['A20N', 'B38M']],
    [['E175', 'B738', 'A320'], true, ['A320', 'B738', 'E175']],
    [['C172', 'A333'], false, ['B738', 'A320', 'E175']],
  ])('the hangar %j offers its jets, heaviest first, or the fallback', (hangar, fromHangar, codes) => {
    const starters = buildStarterRatings(WORLD_TYPES, new Set(hangar));
    expect([starters.fromHangar, starters.options.map(({ code }) => code)]).toEqual([fromHangar, codes]);
  });

  test('a starter that is no longer on offer gives way to the first that is', () => {
    expect(resolveStarterLicense(airlineStart({ airlineLicense: 'B38M' }), WORLD_TYPES)).toBe('B38M');
    // The initial hangar offers only A20N and B38M, so the E175 is not found and the first option
    // wins.
    expect(resolveStarterLicense(airlineStart({ airlineLicense: 'E175' }), WORLD_TYPES)).toBe('A20N');
  });

  test("the ladder stops below the starter's own tier, not its family's", () => {
    // The E175 is installed, so a regional_jet row would show up if the limit were set too high.
    const state = airlineStart({ hangarCodes: new Set(['DC93', 'E175', 'C208']) });
    expect(buildLadderChoices(state, WORLD_TYPES).map(({ tier }) => tier)).toEqual(['turboprop']);
  });

  // PC6 and PC24 share a family, but only the PC24 is itself a business jet, so that is the code
  // sent for the row. AT75 and E175 are not in the initial hangar, so those picks are ignored.
  test.each([
    ['no pick takes the defaults', {}, ['B350', 'C25C']],
    ['a family across tiers is sent as its jet', { turboprop: 'C208', business_jet: 'PC6' }, ['C208', 'PC24']],
    ['a pick that left the hangar gives way', { turboprop: 'AT75', regional_jet: 'E175' }, ['B350', 'C25C']],
  ])('%s', (_, ladderLicenses, sent) => {
    expect(resolveLadderLicenses(airlineStart({ ladderLicenses }), WORLD_TYPES)).toEqual(sent);
  });
});

describe('the wizard', () => {
  // The sim-link step appears for msfs on a Mac but not for xplane, and a library start ends at
  // the career step.
  test.each([
    ['msfs', false, true, true, 'welcome identity simulator hangar sim-link career home-base review'],
    ['xplane', false, true, true, 'welcome identity simulator hangar career home-base review'],
    ['msfs', true, true, false, 'welcome identity simulator hangar career'],
    ['msfs', false, false, true, 'identity career home-base review'],
  ] as const)('%s, library %s, installation %s, Mac %s', (simulator, fromLibrary, installation, onMac, order) => {
    expect(stepOrder({ simulator, fromLibrary }, installation, onMac).join(' ')).toBe(order);
  });

  test('the airline path cannot go on without a starter rating', () => {
    expect(isStepValid('career', airlineStart(), WORLD_TYPES)).toBe(true);
    // With no aircraft types there are no options, not even the fallback, so no starter can be
    // resolved.
    expect(isStepValid('career', airlineStart(), [])).toBe(false);
  });

  test('a further career is sent trimmed, with ratings from the hangar but not the hangar itself', () => {
    const state = airlineStart({ name: ' Jo ', callsign: '  ', homeBaseIcao: 'EHAM' });
    // toMatchObject checks the listed fields alone, so other fields of the input may change
    // without failing this.
    expect(toCreateInput(state, WORLD_TYPES, false)).toMatchObject({
      name: 'Jo',
      callsign: null,
      airlineLicense: 'A20N',
      hangarCodes: [],
    });
  });
});

// The last word becomes the surname and runs of spaces collapse. In the long name, four characters
// of prefix leave room for 40 of the 50 letters in a line of 44.
test.each([
  ['  alpha   bravo charlie ', 'DE', mrzPendingPayload('DE'), 'P<DECHARLIE<<ALPHA<BRAVO', 'VLDEPENDING'],
  ['', 'INT', mrzPendingPayload('INT'), 'P<INTPILOT', 'VLINTPENDING'],
  ['é'.repeat(50), 'NL', mrzLicencePayload('VL-NL-004217', 'NL'), `P<NL${'É'.repeat(40)}`, 'VLNL004217NL'],
])('the machine-readable lines of "%s"', (name, natCode, payload, line1, line2) => {
  expect(buildMrz(name, natCode, payload)).toEqual({ line1: line1.padEnd(44, '<'), line2: line2.padEnd(44, '<') });
});
