/*
 * Tests the help manual as a whole by rendering its chapters and answers to one string of static
 * markup and checking that text against the program. It looks for figures that failed to compute,
 * menu paths whose labels do not exist and key chords that lead to the wrong page. The search
 * functions are tested against the real questions and chapters, so an edit to the manual's wording
 * can make a test here fail.
 */
import { type ComponentType, createElement } from 'react';
import { renderToStaticMarkup } from 'react-dom/server';
import { describe, expect, test, vi } from 'vitest';
import { createShortcutReader } from '#renderer/app/palette/shortcuts.ts';
import { SECTIONS, UTILITY_ICONS, WORLD_ITEMS } from '#renderer/app/sidebar/sections.ts';
import { CHAPTERS } from './chapters.ts';
import { ALL_QUESTIONS, CHAPTER_CONTENT, POPULAR_IDS, POPULAR_QUESTIONS } from './registry.ts';
import { searchChapters, searchQuestions } from './search.ts';

// Vitest hoists these mocks above the imports, so the manual's modules load with them in place.
// Passages that read settings get an empty data object and must render without any setting
// present.
vi.mock('#renderer/data/settings/SettingsProvider.tsx', () => ({ useSettings: () => ({ data: {} }) }));
// The mock has no exports, and Vitest throws when a missing one is read, so no passage may need a
// client while it renders.
vi.mock('#renderer/data/clients.ts', () => ({}));

/**
 * React escapes "&" in text. Undoing that lets labels containing it be compared with the source
 * wording.
 */
const render = (Passage: ComponentType) => renderToStaticMarkup(createElement(Passage)).replaceAll('&amp;', '&');
const ids = (found: readonly { id: string }[]) => found.map(({ id }) => id);

const chapters = CHAPTERS.map(({ id }) => render(CHAPTER_CONTENT[id])).join();
/**
 * Rendering happens once, while the file loads. A passage that throws therefore fails the whole
 * file before any test has run.
 */
const manual = chapters + ALL_QUESTIONS.map(({ Answer }) => render(Answer)).join();

describe('the manual', () => {
  test('has every question under an id of its own, the popular ones too', () => {
    expect(new Set(ids(ALL_QUESTIONS)).size).toBe(ALL_QUESTIONS.length);
    // The comparison includes order, so a popular id without a question, or one out of place,
    // fails.
    expect(ids(POPULAR_QUESTIONS)).toEqual(POPULAR_IDS);
  });

  test('prints no figure that failed to compute', () => {
    // Up to 40 characters before the match are captured so that a failure shows where it is. Five
    // decimals betray an unrounded division: 1.25 passes, 3.14159 does not. The lookahead exempts
    // percentages that end an attribute, such as width:33.33333%".
    expect(manual.match(/.{0,40}(NaN|undefined|Infinity|\[object|\d\.\d{5}(?!\d*%")).{0,20}/g)).toBeNull();
  });
});

describe('cross-references', () => {
  const crumbs = [...new Set(Array.from(manual.matchAll(/<span data-crumb[^>]*>([^<]+)</g), ([, text = '']) => text))];
  // Crumbs are also used for keys. Those are recognised by shape alone and left out of the label
  // check.
  const isKey = (crumb: string) => /^(Cmd\/Ctrl \+ K|Esc|Tab|\?|[a-z]|g [a-z])$/.test(crumb);
  // The sources are loaded as raw text. The help folder and the tests are excluded, so that the
  // manual cannot confirm its own wording.
  const sources = import.meta.glob<string>(
    ['../../../{app,screens}/**/*.{ts,tsx}', '!../../help/**', '!**/*.test.ts'],
    { query: '?raw', import: 'default', eager: true },
  );
  const wordingIn = (folder: string) =>
    Object.entries(sources)
      .flatMap(([path, text]) => (path.includes(folder) ? text : []))
      .join();
  /** Whether the words stand alone somewhere, as a quoted text or as the content of an element. */
  const isLabel = (words: string, wording: string) =>
    new RegExp(`['">]\\s*${RegExp.escape(words)}\\s*['"<]`).test(wording);

  test('name a chapter, a page or a label that exists', () => {
    const pages = [...SECTIONS.flatMap(({ items }) => items), ...WORLD_ITEMS, ...UTILITY_ICONS];
    const known = [...CHAPTERS.map(({ title }) => title), ...pages.map(({ label }) => label)];
    // This path lies in X-Plane's own menus, so no label in the renderer can vouch for it.
    const inXPlane = 'Settings → Network';
    // For "Settings → Danger zone → Back up career", the second part must be a label in
    // settings/panels.ts and the third one anywhere under settings/. Other crumbs pass if each
    // part is a known title or page, or a label in some scanned source.
    const exists = (crumb: string) => {
      const [first = '', panel = '', ...rest] = crumb.split(' → ');
      if (first !== 'Settings' || !panel)
        return crumb.split(' → ').every((words) => known.includes(words) || isLabel(words, wordingIn('')));
      return (
        isLabel(panel, wordingIn('settings/panels.ts')) && rest.every((words) => isLabel(words, wordingIn('settings/')))
      );
    };
    // Guards the next check: if the markup changed and no crumbs were found, the empty list would
    // pass unnoticed.
    expect(crumbs).toContain('Settings → Simulator');
    expect(crumbs.filter((crumb) => !isKey(crumb) && crumb !== inXPlane && !exists(crumb))).toEqual([]);
  });

  test('name key chords that lead where the text says', () => {
    // Page names in the prose that differ from the view id the shortcut returns; other names are
    // compared as they are.
    const views: Record<string, string> = { 'live flight': 'live-flight', schedule: 'flights' };
    // The text must name the page directly after the chord. "live flight" comes first in the
    // alternation, since [a-z]+ would stop at "live".
    const chords = [...manual.matchAll(/>g ([a-z])<\/span> (live flight|[a-z]+)/g)];
    expect(chords).not.toEqual([]);
    for (const [, letter = '', page = ''] of chords) {
      // A new reader for each chord keeps a half-finished sequence from affecting the next one.
      const read = createShortcutReader();
      const press = (key: string) =>
        read({ key, ctrlKey: false, metaKey: false, altKey: false, shiftKey: false }, false);
      press('g');
      expect(press(letter)).toBe(views[page] ?? page);
    }
  });
});

describe('search', () => {
  test.each(['bridge', 'landing rate', 'skip a leg', 'backup', 'skip', 'rating', 'beacon', 'taxi speed', 'overdrawn'])(
    'has answers for the suggested "%s"',
    (query) => {
      expect(searchQuestions(query)).not.toEqual([]);
    },
  );

  test('finds a question by its text, a tag or its chapter, whatever the case and outer blanks', () => {
    expect(ids(searchQuestions(' GREYED OUT '))).toContain('start-greyed-out');
    // Exact equality means that a second question matching this number would fail the test. The
    // rotation check below is just as strict about questions from other chapters.
    expect(ids(searchQuestions('7891'))).toEqual(['bridge-port']);
    expect(ids(searchQuestions('the rotation'))).toEqual(
      ids(ALL_QUESTIONS.filter(({ chapter }) => chapter === 'rotation')),
    );
  });

  test('looks for the query as one piece, and for blurbs among the chapters only', () => {
    expect(searchQuestions('out greyed')).toEqual([]);
    expect(searchQuestions('second pc')).toEqual([]);
    expect(ids(searchChapters('second pc'))).toEqual(['bridge']);
    // A blank query gives no questions but every chapter, so the chapter list stays complete until
    // something is typed.
    expect(searchQuestions('  ')).toEqual([]);
    expect(searchChapters('  ')).toEqual(CHAPTERS);
  });
});
