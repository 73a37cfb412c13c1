/*
 * Covers the parsing of release headings and notes, the choice of releases for an installed
 * version, and the real changelog against the package version.
 */
import { expect, test } from 'vitest';
import changelog from '../../../../CHANGELOG.md?raw';
import manifest from '../../../../package.json?raw';
import { parseChangelog, releasesUpTo } from './changelog.ts';

/**
 * "Unreleased" and "0.9.5 and more" both fail the heading pattern and close the list before them.
 * "### Fixes" doesn't, so the note below it still belongs to 0.10.0.
 */
const SOURCE = `
- before any release
## 0.9.3 · 4 September 2026
- A note that
  wraps.
## Unreleased
- not yet
  ## v0.10.0
### Fixes
* Starred
## 0.9.5 and more
- under no release
## 0.9.4 - today
`;

test('only lists under release headings become notes', () => {
  expect(parseChangelog(SOURCE)).toEqual([
    { version: '0.9.3', date: '4 September 2026', notes: ['A note that wraps.'] },
    { version: '0.10.0', date: null, notes: ['Starred'] },
    { version: '0.9.4', date: 'today', notes: [] },
  ]);
});

// A prerelease sorts below its release, so 0.10.0-beta.1 does not show 0.10.0.
test.each([
  ['0.9.4', ['0.9.4', '0.9.3']],
  ['0.10.0-beta.1', ['0.9.4', '0.9.3']],
  ['0.10.0', ['0.10.0', '0.9.4', '0.9.3']],
])('a copy of %s shows %j', (installed, shown) => {
  expect(releasesUpTo(parseChangelog(SOURCE), installed).map(({ version }) => version)).toEqual(shown);
});

test('the shipped changelog has notes for the version being built', () => {
  const release = parseChangelog(changelog).find(({ version }) => version === JSON.parse(manifest).version);
  expect(release?.notes.length).toBeGreaterThan(0);
});
