/*
 * Pins down the order and length of the palette's search results, and which key sequences count as
 * shortcuts. The shortcut cases run on a fake clock, so waits are exact and take no real time.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { type Searchable, searchPalette } from './searchPalette.ts';
import { createShortcutReader } from './shortcuts.ts';

describe('search', () => {
  const airport = (icao: string, name: string) => ({ icao, name, iata: null, city: '', country: 'NL' });
  const world: Searchable = {
    airports: [airport('AAAA', 'Constrain'), airport('BBBB', 'Old Train Yard'), airport('CCCC', 'Trainfield')],
    airlines: [{ id: 7, icao: 'TRN', iata: null, name: 'Train Air', country: 'NL' }],
    aircraft: [{ code: 'TRAIN', name: 'Trainer', manufacturer: 'Acme' }],
  };

  it('offers only the pages until something is typed', () => {
    expect(searchPalette('  ', world).map(({ kind }) => kind)).toEqual(Array(16).fill('page'));
  });

  // Spaces and case are ignored. After the page, the aircraft's code is the whole word, Trainfield
  // and Train Air begin with it, Old Train Yard has it later, and Constrain merely contains it.
  it('ranks pages, then whole fields, beginnings, later words and the rest', () => {
    expect(searchPalette(' TRAIN ', world).map(({ id }) => id)).toEqual([
      'page:training',
      'aircraft:TRAIN',
      'airport:CCCC',
      'airline:7',
      'airport:BBBB',
      'airport:AAAA',
    ]);
  });

  // All 80 airports match on a later word and the aircraft on its whole manufacturer, so cutting
  // to 50 first could lose the best row.
  it('cuts the list only after sorting it', () => {
    const airports = Array.from({ length: 80 }, (_, index) => airport(`X${index}`, 'Not Acme'));
    const rows = searchPalette('acme', { ...world, airports });
    expect(rows).toHaveLength(50);
    expect(rows[0]).toMatchObject({ view: 'aircraft', payload: { selectedAircraftCode: 'TRAIN' } });
  });
});

describe('shortcuts', () => {
  beforeEach(() => vi.useFakeTimers());
  afterEach(() => vi.useRealTimers());

  /** A script is key presses, or a number of milliseconds to wait. */
  function play(script: string, typing: boolean) {
    const read = createShortcutReader();
    return script.split(' ').flatMap((step) => {
      // Key names are not numbers, so they advance the clock by 0.
      vi.advanceTimersByTime(Number(step) || 0);
      if (Number(step)) return [];
      // Reversed to put the key first: 'Ctrl+k' gives 'k' and 'Ctrl', and a plain 'g' leaves the
      // modifier undefined.
      const [key = '', modifier] = step.split('+').reverse();
      const held = { ctrlKey: modifier === 'Ctrl', metaKey: modifier === 'Cmd', altKey: modifier === 'Alt' };
      return read({ key, ...held, shiftKey: key === 'Shift' }, typing) ?? [];
    });
  }

  // A leading g waits just under 1500 ms for its second key. Another g ends the wait, so 'g g d'
  // gives nothing while 'g g g l' starts afresh. During typing only the Ctrl+k press counts.
  it.each([
    ['g 1499 d', false, ['dashboard']],
    ['g 1500 d', false, []],
    ['g g d', false, []],
    ['g g g l', false, ['logbook']],
    ['g Shift d', false, []],
    ['g Alt+d d', false, []],
    ['g k Cmd+K', false, ['aircraft', 'palette']],
    ['g ? d', false, ['palette']],
    ['g d ? Ctrl+k', true, ['palette']],
  ])('"%s" (typing: %s) gives %j', (script, typing, shortcuts) => {
    expect(play(script, typing)).toEqual(shortcuts);
  });
});
