import { paragraphs } from '#main/inbox/templates/prose.ts';
import type { NonEmpty } from '#shared/random/Rng.ts';

interface ScamVariant {
  firm: string;
  subject: (stake: string, promised: string) => string;
  body: (stake: string, promised: string) => string;
  closing: string;
}

/** The poor English of the first and third is deliberate. */
export const SCAM_VARIANTS: NonEmpty<ScamVariant> = [
  {
    firm: 'Quillon Regent Capital Partners',
    subject: (stake, promised) => `Private invitation: turn ${stake} into ${promised}`,
    body: (stake, promised) =>
      paragraphs(
        `Your esteemed name was given to us as a pilot of highest calibre and discretion. We are opening a strictly limited pool in aviation-fuel futures, which you as professional will understand better than the ordinary peoples. A placement of ${stake} is guaranteed to return tenfold, that is ${promised}, with no risk whatsoever to yourself.`,
        'Only three places is remaining and the pool closes at end of this week. Kindly wire today to avoid the disappointment.',
      ),
    closing: 'With highest considerations,\nR. Valcourt, Senior Director of Guaranteed Yields',
  },
  {
    firm: 'Aurelane Crest Aero Holdings',
    subject: () => 'Pre-listing allocation reserved in your name',
    body: (stake, promised) =>
      paragraphs(
        'A regional carrier whose name you would know at once is shortly coming to market. Its founders have asked that a confidential tranche be set aside for a handful of aviators whose judgement they admire, and I was not at all surprised to find you among them.',
        `Entry is ${stake}. Our analysts model the holding at ${promised} on the morning of listing. I can hold your allocation for a day or two at most, and must ask you not to discuss it with colleagues or, for regulatory reasons, with your bank.`,
      ),
    closing: 'In strictest confidence,\nH. Ashcombe-Reeve, Head of Privileged Allocations',
  },
  {
    firm: 'Castermain Slot & Lease Trust',
    subject: () => 'Slot portfolio: a matter requiring your prompt attention',
    body: (stake, promised) =>
      paragraphs(
        `As distinguished commander you are knowing already that a morning slot is more precious than the aeroplane which uses it. Our programme purchases peak-hour slots at leading airports and sub-leases to airlines who has no choice but paying. Your participation is fixed at ${stake} only, and never in our history a member received less than ${promised}.`,
        'We have tried several times for reaching you. Funds must be with us by close of business, failing which your place is passing to a less deserving captain.',
      ),
    closing: 'Awaiting your soonest remittance,\nD. Oranski, Chief Custodian of Slot Assets',
  },
  {
    firm: 'Thornbury Voss Fleet Finance',
    subject: (stake) => `Fractional business-jet position available (${stake})`,
    body: (stake, promised) =>
      paragraphs(
        `A pilot of your ability has surely spent long enough making money for the people who own the aircraft. Owing to a client's sudden divorce, we can release one fractional share in a long-range business jet, already on lease to a family we are not at liberty to name. The price is ${stake}; projected lease income on the share is ${promised}.`,
        'The aircraft flies too often to be viewed, which we think speaks for itself. A dentist is ready to take the position this afternoon, but we would much prefer it went to one of our own.',
      ),
    closing: 'Yours in aviation,\nL. Marchetti, Vice-President, Ownership Experiences',
  },
];
