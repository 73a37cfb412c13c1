/*
 * Sends general safety reminders that do not depend on any flight. A fixed set of circulars
 * supplies the subject and body, the current time chooses between them, and the safety desk's
 * details are laid underneath. A cooldown spaces the letters out.
 */
import { mailTemplate } from '#main/inbox/templates/template.ts';
import { pick } from '#main/inbox/templates/text.ts';
import { DAY_MS } from '#shared/math/durations.ts';
import type { NonEmpty } from '#shared/random/Rng.ts';
import { SAFETY_DESK } from '../desks.ts';

/**
 * Each entry is spread straight into the finished letter, so its keys must be named as the
 * letter's own fields are. The texts contain no placeholders and are sent word for word, which
 * means a new circular has to make sense to a pilot at any stage. The list may grow or shrink but
 * must keep at least one entry.
 */
const SAFETY_CIRCULARS: NonEmpty<{ subject: string; body: string }> = [
  {
    subject: 'Reminder: stabilised approach criteria',
    body: 'Nearly every poor touchdown we review was already on its way at 1,000 feet. By that height you should be on the profile, on speed and in the landing configuration, with the power set and the checklist done, so that only small corrections remain. A smooth landing is built on that and very little else. If you find yourself wondering whether the approach still counts as stable, go around.',
  },
  {
    subject: 'Reminder: the sterile flight deck below 10,000 feet',
    body: 'Line observers have again reported checklists that were interrupted by conversation and picked up one item too far down. Nobody involved noticed at the time, which is rather the point. Below the transition, and whenever you are under 10,000 feet, keep talk to what the flight needs. The roster, the hotel and the football will all still be there in the cruise.',
  },
  {
    subject: 'Reminder: taxi speed on a wet apron',
    body: 'Rain on top of rubber, fuel stains and painted markings leaves an apron with far less grip than it appears to have. A nosewheel asked to steer while you are braking may simply carry straight on, and there is usually a catering truck where it is heading. Get the speed off in a straight line before the turn, not during it, and come onto the stand at a walking pace.',
  },
  {
    subject: 'Reminder: the go-around is a normal manoeuvre',
    body: 'A go-around costs some fuel and about a quarter of an hour. An overrun costs an aeroplane. Brief the missed approach as something you expect to fly, and treat the landing as the alternative you take when everything is right. No pilot has ever been called into this office to explain a go-around, and none will be.',
  },
  {
    subject: 'Reminder: report it, we would rather know',
    body: 'The wrong frequency you caught in time, the taxiway sign that misled you, the switch you nearly moved: each seems too small to write up, until we lay five of them side by side and see the same trap. A report takes a few minutes and is never used against the crew who file it. We can only mend what somebody tells us about.',
  },
];

export const mailSafety = mailTemplate({
  id: 'mail-safety',
  category: 'Safety',
  priority: 'routine',
  cooldownMs: 21 * DAY_MS,
  // The time is the only input to the choice and no record is kept of what was sent before, so the
  // same circular can come round again. Order matters in the spread: the circular is laid over the
  // desk's fields and would win if both set the same one, and the empty `actions` comes last,
  // leaving nothing to answer.
  build: (ctx) => ({ ...SAFETY_DESK, ...pick(SAFETY_CIRCULARS, ctx.now), actions: [] }),
});
