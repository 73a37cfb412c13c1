/*
 * Supplies the questions and answers about rostered flying: generating a block, skipping legs,
 * filing routes and reading the times. Every entry has the same form, an id, a question, tags and
 * an Answer component that takes no props and reads no state. The answers therefore read the same
 * for every pilot, and where a figure depends on the current block they send the reader to the
 * page that shows it. Nothing here enforces the rules described, so the prose has to be kept in
 * step with the scheduling code by hand.
 */
import { Bullet, Bullets } from '../kit/lists.tsx';
import type { QuestionEntry } from '../questionEntry.ts';

/**
 * Array order is display order, since QuestionList maps over the entries as they come. An entry
 * can be moved freely, as rows are matched by id and not by position.
 */
export const ROTATION_QUESTIONS: QuestionEntry[] = [
  {
    id: 'rotation-returns-to-base',
    q: 'How do I get a rotation that keeps coming home?',
    tags: ['pattern', 'hub', 'schedule'],
    // The bold names repeat labels of the schedule generator as plain text, so renaming a pattern
    // there does not reach this answer. The bare ampersand comes out as typed, because JSX decodes
    // only complete character entities.
    Answer: () => (
      <>
        <p>
          Press <b>New block</b> and change the <b>Pattern</b> in the schedule generator.
        </p>
        <Bullets>
          <Bullet>
            <b>Out & back</b> pairs each outbound leg with a return, wherever the carrier has a route home. Where it has
            none, you carry on from the outstation.
          </Bullet>
          <Bullet>
            <b>Hub focused</b> lets you wander, with a pull towards base that grows with every leg away. After a few
            sectors it takes the first way home.
          </Bullet>
          <Bullet>
            <b>Open chain</b> just follows the network, and may leave you a long way from your own bed.
          </Bullet>
        </Bullets>
        <p>
          No pattern can invent routes. If the carrier has only a few from your base, every block will look much the
          same, and a change of base will do more for you.
        </p>
      </>
    ),
  },
  {
    id: 'regenerate-lost-progress',
    q: 'I regenerated halfway through a block. Where did my progress go?',
    tags: ['regenerate', 'block', 'progress'],
    // Two things are kept apart here: the list of legs, which a new block replaces entirely, and
    // the earnings, which stay. Someone who regenerates after leg five of eight sees a list that
    // starts at leg one again, but keeps the pay, miles and hours of those five.
    Answer: () => (
      <>
        <p>
          A new block replaces the whole of the old one and starts at leg one, so the legs you flew are no longer
          listed.
        </p>
        <p>Nothing you earned is lost. The logbook entries, pay, miles and hours are all still yours.</p>
        <p>Regenerate at the end of a block, or when one cannot be flown. If only one leg offends you, skip it.</p>
      </>
    ),
  },
  {
    id: 'free-skips',
    q: 'How often can I skip a leg before it costs me?',
    tags: ['skip', 'allowance', 'penalty'],
    // No number of free skips is given, because it varies with the length of the block. The answer
    // names the page header that keeps the count, which spares this text from repeating the
    // formula.
    Answer: () => (
      <>
        <p>
          It depends on the length of the block, and the header of the schedule page keeps count of the free skips you
          have used. Those leave no trace on your record. Each one after them costs money and some standing.
        </p>
        <p>
          Cancelling a leg that you have started uses up a free skip too, on top of its own charge. And after any skip,
          the fare to the next departure is yours.
        </p>
      </>
    ),
  },
  {
    id: 'skip-ahead',
    q: 'Why can’t I jump ahead to a later leg?',
    tags: ['order', 'queue', 'skip'],
    // A single paragraph is the whole answer, so it needs no fragment around it, unlike the
    // answers that return several siblings.
    Answer: () => (
      <p>
        A block is flown strictly in order, so every earlier leg has to be flown or handed back first. Nor can you skip
        while a leg is active: complete, release or cancel that one before anything else.
      </p>
    ),
  },
  {
    id: 'empty-roster',
    q: 'My roster is empty, or will not generate.',
    tags: ['empty', 'schedule', 'base'],
    // The order of the bullets carries meaning twice over. The lead-in says they run from most to
    // least likely, and the closing paragraph offers its remedy for “the last two”. A new cause
    // has to go in with both sentences and the count of three in mind.
    Answer: () => (
      <>
        <p>There are three causes, and this is their order of likelihood:</p>
        <Bullets>
          <Bullet>
            <b>You are rated on nothing in the fleet.</b> A new recruit’s first block is built when the check ride is
            passed. The letter about it is in your inbox.
          </Bullet>
          <Bullet>
            <b>No route has the length you asked for.</b> A regional carrier has no long sectors to give you.
          </Bullet>
          <Bullet>
            <b>No route suits the aircraft.</b> Sectors beyond its range, or to runways too short for it, are left out,
            and sometimes that is all of them.
          </Bullet>
        </Bullets>
        <p>
          For the last two, choose <b>Mix</b> or another aircraft in the schedule generator. Your base is never the
          trouble: if nothing leaves from there, the block starts at a hub where something does.
        </p>
      </>
    ),
  },
  {
    id: 'custom-routes',
    q: 'Can I fly a route that my airline does not schedule?',
    tags: ['custom route', 'network', 'own flight', 'add route'],
    // The sample number shows the format at its longest for the digits: KL1007 is the
    // two-character code KL followed by the four digits 1007. The explicit space before the bold
    // button name is needed because JSX drops the whitespace around a line break.
    Answer: () => (
      <>
        <p>
          Yes, by filing it. Go to <b>World</b> → <b>Airlines</b>, open the carrier’s record and press{' '}
          <b>File a route</b>.
        </p>
        <Bullets>
          <Bullet>
            <b>Flight number:</b> the carrier’s two- or three-character code and up to four digits, such as KL1007.
          </Bullet>
          <Bullet>
            <b>From and to:</b> two different airports, found by name, city or code.
          </Bullet>
          <Bullet>
            <b>Times:</b> local, as 24-hour HH:MM, or blank for a leg without any.
          </Bullet>
        </Bullets>
        <p>
          It appears on the network map straight away and can be rostered from your next block, not the current one.
        </p>
        <p>
          Both airports need a three-letter code, and the refusal names the one that lacks it. Range and ratings apply
          as usual.
        </p>
      </>
    ),
  },
  {
    id: 'positioning-legs',
    q: 'What is a leg marked “Positioning”?',
    tags: ['deadhead', 'positioning'],
    // The label explains a gap in the chain, where one leg does not depart from the airport at
    // which the previous one arrived. If a leg ends at A and the next route starts at B, the leg
    // that follows is the one marked, and it still counts in full.
    Answer: () => (
      <p>
        The previous leg ended at an airport with no route onward for your aircraft, so the block picks up again
        somewhere else and you travel there first. The leg itself is an ordinary one, flown, paid and scored like the
        rest. The label only explains the jump.
      </p>
    ),
  },
  {
    id: 'roster-times',
    q: 'Why did my roster times change when I fetched a flight plan?',
    tags: ['times', 'schedule', 'ofp'],
    // The order of events matters to the reader: fetching the plan replaces the active leg’s
    // times, and punctuality is then judged by the replaced ones, not by those first shown on the
    // roster.
    Answer: () => (
      <>
        <p>The first set was decoration. The new set is the real thing.</p>
        <p>
          A fetched plan overwrites the active leg’s times with its own, and those are what your on-time score is
          measured against.
        </p>
      </>
    ),
  },
];
