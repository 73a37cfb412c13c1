/*
 * Supplies all prose for the swap request: the reasons and three pools of letters, one for each
 * degree of acquaintance. The template picks one letter from a pool and calls its subject with the
 * name and its body with the same set of facts whatever the pool. A letter takes only the facts
 * that suit its voice. Because reasons and letters combine freely, the grammar of each fact is
 * fixed, and every letter has to place it accordingly.
 */
import { paragraphs, sentenceCase } from '#main/inbox/templates/prose.ts';
import type { NonEmpty } from '#shared/random/Rng.ts';

/** Each reason as Crew Planning relays it, and as the colleague puts it. */
export const SWAP_REASONS: NonEmpty<{ relayed: string; own: string }> = [
  {
    relayed: "their sister's wedding falls in the middle of the trip they were given",
    own: "my sister's wedding falls in the middle of the trip I was given",
  },
  {
    relayed: 'their check ride has been moved and now clashes with their own flying',
    own: 'my check ride has been moved and now clashes with my own flying',
  },
  {
    relayed: 'it would give them their first three days off together in two months',
    own: 'it would give me my first three days off together in two months',
  },
  {
    relayed: 'their present line has them deadheading more than they fly',
    own: 'my present line has me deadheading more than I fly',
  },
  {
    relayed: 'it passes through base on the day they collect the keys to their new flat',
    own: 'it passes through base on the day I collect the keys to my new flat',
  },
  {
    relayed: 'they commute, and their own trips all finish after the last train home',
    own: 'I commute, and my own trips all finish after the last train home',
  },
];

/**
 * The facts handed to every body, including those that its pool should not show. Changing the
 * grammar of one means rereading each letter that uses it.
 */
interface SwapFacts {
  /** How Crew Planning introduces the requester; fit to begin a sentence. */
  who: string;
  /**
   * First name alone, for letters where the requester is known or is the writer.
   */
  first: string;
  /**
   * A phrase in lower case such as "your current B738 block (4 legs)", so it cannot open a
   * sentence.
   */
  block: string;
  /** A clause without capital or full stop. */
  reason: string;
  /** Flown with the pilot. */
  legs: number;
}

/**
 * Subject and body are picked as a pair, so a subject may rely on the voice of its own body.
 */
export interface SwapLetter {
  /**
   * Receives the full name without rank. A letter that must not or need not show it simply takes
   * no parameter.
   */
  subject: (name: string) => string;
  body: (facts: SwapFacts) => string;
}

/**
 * For colleagues the pilot has flown with often enough to recognise. These letters may name the
 * requester and quote the shared legs; the plural "legs" is written out, which holds because
 * nobody reaches this pool with a single leg.
 */
export const SWAP_RELAYS_KNOWN: NonEmpty<SwapLetter> = [
  {
    subject: (name) => `Rotation swap: ${name} has asked`,
    // The reason follows "because" and stays in lower case. With 8 legs the second sentence reads
    // "Our records show 8 legs flown together".
    body: ({ who, block, reason, legs, first }) =>
      paragraphs(
        `${who} has asked to take over ${block}, because ${reason}. Our records show ${legs} legs flown together, which may be why yours was the name put forward.`,
        `If you agree, the block goes to ${first} and we build you a new one from scratch. If not, nothing changes and nothing is noted.`,
      ),
  },
  {
    subject: (name) => `${name} would like your block`,
    // Here the reason completes "We gather that", so it has to be a full clause and not a bare
    // noun.
    body: ({ who, block, reason, first }) =>
      paragraphs(
        `${who} has been at the desk to ask about ${block}. We gather that ${reason}.`,
        `We told ${first} that it is your flying and your decision. Say yes and you will have a freshly built block in its place; say no and we will look elsewhere.`,
      ),
  },
  {
    // Leaves the name to the body, where it comes with the rank.
    subject: () => 'A swap request from someone you fly with',
    // The reason stands as a sentence of its own, so sentenceCase raises its first letter and the
    // full stop is added here: "Their sister's wedding falls in the middle of the trip they were
    // given."
    body: ({ who, block, reason, legs }) =>
      paragraphs(
        `${who}, with whom you have shared ${legs} legs, has put in for ${block}. ${sentenceCase(reason)}.`,
        'Knowing each other puts you under no obligation. Do bear in mind that this is not a straight exchange: we would withdraw what you have and plan your next block from a blank sheet.',
      ),
  },
  {
    subject: (name) => `Roster trade: ${name}`,
    // The first name opens a sentence here, which works because a name has its capital already.
    body: ({ who, reason, block, first }) =>
      paragraphs(
        `${who} has an eye on your line and tells us that ${reason}. The trade would mean giving up ${block}.`,
        `We have checked duty limits on both sides and it is legal, so all it lacks is your answer. ${first} knows that may well be no.`,
      ),
  },
];

/**
 * For a colleague writing in person, so these use the first name instead of who: "First Officer
 * Ines Prado here" would be the desk talking. The reason arrives in its "own" form, with "my" and
 * "I", and the greeting is put in front by the template, so no letter greets again.
 */
export const SWAP_DIRECT: NonEmpty<SwapLetter> = [
  {
    subject: () => 'Any chance you would swap blocks?',
    // Each body in this pool says early on who is writing. With 20 legs the closing line reads
    // "After 20 legs together".
    body: ({ first, block, reason, legs }) =>
      paragraphs(
        `${first} here, cap in hand. Is there any chance you would let me have ${block}? ${sentenceCase(reason)}.`,
        `Planning would build you a new one from scratch, so it is a bit of a lucky dip. After ${legs} legs together I hope you know you can turn me down and still get the better crew meal.`,
      ),
  },
  {
    subject: () => 'Asking you directly rather than through the desk',
    // Quotes no number and speaks of having sat together "so often", which relies on the leg limit
    // for this pool.
    body: ({ first, block, reason }) =>
      paragraphs(
        `It's ${first}. I could have put a form in, but it seemed a cold way to ask someone I have sat next to so often. I am after ${block}, because ${reason}.`,
        'You would lose what is left of it and be given a completely fresh one. If there is a leg in there you have been looking forward to, keep it, and I mean that.',
      ),
  },
  {
    subject: () => 'A favour, and you can absolutely say no',
    // The legs are given as a count without a favour asked, so the sentence needs a number well
    // above one.
    body: ({ first, reason, block, legs }) =>
      paragraphs(
        `${first} writing, and I will come straight out with it: I would love to take ${block} off your hands. ${sentenceCase(reason)}.`,
        `I have gone ${legs} legs without asking you for anything but the weather, and I will happily go as many again if this does not suit. If it does, the desk will draw you up a whole new block.`,
      ),
  },
  {
    subject: () => 'Swap? No pressure at all',
    // The block is the subject of its clause here, yet it still stands after "and", where its
    // small first letter is right.
    body: ({ first, block, reason }) =>
      paragraphs(
        `${first} again, typing this on the crew bus. I have been staring at the rosters and ${block} would be just the thing, seeing as ${reason}.`,
        'I have two other people I can try, so only say yes if you fancy a change of scenery anyway. Either way I will see you at report.',
      ),
  },
];

/**
 * For requesters the pilot hardly knows or has never met. No letter here uses the name, the first
 * name or the legs: the requester stays "One of your colleagues", and a count could be 0.
 */
export const SWAP_RELAYS_STRANGER: NonEmpty<SwapLetter> = [
  {
    subject: () => 'A swap request on your block',
    // "as" leads into the reason, so the clause keeps its small letter and the full stop belongs
    // to the letter.
    body: ({ who, block, reason }) =>
      paragraphs(
        `${who} has asked whether you would give up ${block}, as ${reason}.`,
        'Should you accept, we will replace it with a new block built from scratch. You are perfectly entitled to keep what you have.',
      ),
  },
  {
    subject: () => 'Rotation swap request',
    // The reason is reported speech after "says that", which is why it needs the relayed form with
    // "they" and "their".
    body: ({ who, block, reason }) =>
      paragraphs(
        `${who} has applied through the trade board for ${block}. The box marked "reason" says that ${reason}.`,
        'Trades are voluntary and a refusal is not recorded. On acceptance, your remaining legs are released and a fresh rotation is issued to you.',
      ),
  },
  {
    subject: () => 'Someone has bid for your rotations',
    // who opens the second sentence, which is safe grammatically because both of its forms begin
    // with a capital.
    body: ({ who, block, reason }) =>
      paragraphs(
        `It seems we gave you a good line. ${who} has bid for ${block}. ${sentenceCase(reason)}.`,
        'We cannot promise that what we build you instead will be better, only that it will be different from top to bottom. Take the chance or leave it, as you please.',
      ),
  },
  {
    subject: () => 'Swap request awaiting your answer',
    // The verb is singular to agree with "One of your colleagues", while "they" keeps the
    // requester's identity open.
    body: ({ who, block, reason }) =>
      paragraphs(
        `${who} is waiting to hear whether they may have ${block}. We understand that ${reason}.`,
        'A prompt answer would be a kindness, even if it is no, so that they can make other arrangements. Until we hear from you, your roster stands as published.',
      ),
  },
];
