/*
 * Builds two news items about airlines, one on a carrier that is hiring and one on a carrier in
 * trouble. Each is eligible while the context names such an airline, and each has general wording
 * for when it is null. The hiring news also starts a chain: on arrival it schedules an offer
 * letter, which draws on the facts about the airline kept in the news item's meta.
 */
import { NETWORK_SENDER } from '#main/inbox/templates/senders.ts';
import { newsTemplate } from '#main/inbox/templates/template.ts';
import { DAY_MS, HOUR_MS } from '#shared/math/durations.ts';
import { airlineFacts } from './airlineFacts.ts';

/**
 * Counted from the arrival of the news, so the pilot can read about the recruitment before the
 * offer comes.
 */
const OFFER_DELAY_MS = 2 * HOUR_MS;

/** Its meta is handed on to the offer that follows. */
export const newsRecruiting = newsTemplate({
  id: 'news-recruiting',
  category: 'Industry',
  priority: 'normal',
  cooldownMs: 14 * DAY_MS,
  // The cooldown above applies to the template and not to one airline, so news of a second carrier
  // waits its turn too.
  isEligible: (ctx) => ctx.recruitingAirline !== null,
  build({ recruitingAirline: airline }) {
    // The eligibility test rules this out, but the type still allows null. The general item
    // schedules no offer, because it has no airline to hand on and the offer is not eligible
    // without an airline id.
    if (!airline) {
      return {
        sender: NETWORK_SENDER,
        subject: 'Carriers open new First Officer recruitment windows',
        body: 'Several carriers have announced that they are expanding their flight crews and are inviting qualified First Officers to apply. Observers read the timing as hiring ahead of fleet growth, since a new pilot takes months to bring to the line. Those whose records match can expect to hear from the recruitment desks directly.',
        actions: [],
      };
    }
    // The base is added to the shared facts because the offer letter names the posting, by its
    // city if known and otherwise by its code.
    return {
      sender: NETWORK_SENDER,
      subject: `${airline.name} opens a new First Officer recruitment window`,
      body: `${airline.name} has announced that it is expanding its flight crew and is inviting qualified First Officers to apply. Observers read the timing as hiring ahead of a fleet ramp-up: a new pilot takes months to bring to the line, and an aircraft delivered without a crew earns nothing. The carrier is not waiting for the post, either. Pilots whose records match can expect to hear from its recruitment desk directly.`,
      actions: [],
      effectsOnArrival: [
        { type: 'scheduleFollowUp', templateId: 'mail-airline-offer', when: { kind: 'delayMs', ms: OFFER_DELAY_MS } },
      ],
      meta: { ...airlineFacts(airline), baseIcao: airline.baseIcao, baseCity: airline.baseCity },
    };
  },
});

export const newsEmployerTrouble = newsTemplate({
  id: 'news-employer-trouble',
  category: 'Industry',
  priority: 'important',
  cooldownMs: 30 * DAY_MS,
  isEligible: (ctx) => ctx.employerInTrouble !== null,
  // Unlike the recruitment news, this one has no effects. Without an airline it speaks of "A
  // struggling carrier" and keeps its meta empty, so there is no half-filled set of facts.
  build({ employerInTrouble: airline }) {
    const name = airline?.name ?? 'A struggling carrier';
    return {
      sender: NETWORK_SENDER,
      subject: `${name} to cut capacity and reduce staff`,
      body: `${name} has confirmed that it will trim its network and reduce headcount, citing sustained pressure on its finances. The cuts will be phased, beginning with the thinnest routes, and management says that any crews affected will be told individually. Union representatives have asked for a timeline, saying their members can plan around bad news but not around none.`,
      actions: [],
      meta: airline ? airlineFacts(airline) : {},
    };
  },
});
