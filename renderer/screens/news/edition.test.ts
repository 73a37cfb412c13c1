/*
 * Checks how an edition is put together from a mixed feed at time 100, covering expiry, ranking,
 * section order and recruiting in one case.
 */
import { expect, it } from 'vitest';
import { sampleItem } from '#shared/inbox/testing/sampleItem.ts';
import { currentStories, makeUpEdition } from './edition.ts';

it('leads with the weightiest story and prints every current one once', () => {
  const { front, sections, recruiting } = makeUpEdition(
    currentStories(
      [
        sampleItem({ id: 'stale', priority: 'urgent', expiresAt: 50 }),
        sampleItem({ id: 'rumour', priority: 'routine', category: 'Gossip' }),
        sampleItem({ id: 'minor', priority: 'routine', category: 'Fleet', createdAt: 9 }),
        sampleItem({ id: 'hiring', priority: 'urgent', templateId: 'news-recruiting' }),
        sampleItem({ id: 'lead', priority: 'important' }),
        ...[1, 2, 3, 4].map((createdAt) => sampleItem({ id: `n${createdAt}`, createdAt })),
      ],
      100,
    ),
  );
  // The lead wins on priority and the rest follow newest first. 'minor' has the later time 9, but
  // its routine priority keeps it inside.
  expect(front.map(({ id }) => id)).toEqual(['lead', 'n4', 'n3', 'n2', 'n1']);
  // Gossip is not a listed section, so it follows Fleet.
  expect(sections).toMatchObject([
    { name: 'Fleet', stories: [{ id: 'minor' }] },
    { name: 'Gossip', stories: [{ id: 'rumour' }] },
  ]);
  expect(recruiting).toMatchObject([{ id: 'hiring' }]);
});
