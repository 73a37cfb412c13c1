/*
 * Three fixed letters for the early stages of a career: a welcome, a request for a SimBrief ID and
 * a note that the first objectives are done. The first two take nothing from the follow-up meta
 * and vary only through the greeting. The third chooses its opening by the path the pilot took and
 * mentions money only when some was paid.
 */
import { sentences } from '#main/inbox/templates/prose.ts';
import { mailTemplate } from '#main/inbox/templates/template.ts';
import { greet } from '#main/inbox/templates/text.ts';
import { dollars } from '#shared/pilot/funds.ts';
import { linkAction } from '../answers.ts';
import { APP_SENDER, DISPATCH_DESK, FLIGHT_OPS_DESK } from '../desks.ts';

export const mailWelcome = mailTemplate({
  id: 'mail-welcome',
  category: 'Onboarding',
  priority: 'normal',
  // No eligibility rule is given and no follow-up data is read, so the letter can be written from
  // the context alone.
  build: (ctx) => ({
    ...APP_SENDER,
    subject: 'Welcome to the flight deck',
    body: `${greet(ctx)}This is your inbox. Airlines, dispatch and operations will all write to you here, and some of what they send will need an answer, so look in between flights. Your first contract offers are already waiting. From here on, people will know you by your logbook: smooth landings and a clean record open doors that no application form will. Enjoy the flying.`,
    actions: [],
  }),
});

export const mailSimBrief = mailTemplate({
  id: 'mail-simbrief',
  category: 'Setup',
  priority: 'normal',
  // The text says outright that no ID is held, but nothing here looks one up, so that has to be
  // settled before the letter is sent. Its one action leads to the settings.
  build: (ctx) => ({
    ...DISPATCH_DESK,
    subject: 'Missing SimBrief ID on your file',
    body: `${greet(ctx, 'plain')}We were setting up your file and found we hold no SimBrief pilot ID for you. With one, we can bring your flight plan, fuel figures and route into every briefing, and save you copying them across by hand. Send it over when you have a moment and we will keep it on file from your next flight.`,
    signOff: 'neutral',
    actions: [linkAction('open-settings', 'Open settings', 'settings')],
  }),
});

/** The reward has been paid before this is written; the letter only reports it. */
export const mailObjectivesComplete = mailTemplate({
  id: 'mail-objectives-complete',
  category: 'Recognition',
  priority: 'normal',
  // Only the path 'zero' gets the first text; any other value, or none, gets the one about the
  // loan, so a new path would need its own branch.
  build(ctx) {
    const meta = ctx.followUpMeta;
    // A missing reward counts as 0, which leaves the payment sentence out. Nothing is credited
    // here, so the amount must match what was really paid.
    const { reward = 0 } = meta;
    return {
      ...FLIGHT_OPS_DESK,
      subject: 'Line check complete',
      body:
        greet(ctx, 'plain') +
        sentences(
          meta.path === 'zero'
            ? 'You arrived with a licence and little else. Since then you have flown, been paid for it, bought a rating and signed with an airline, which is the whole job, done once.'
            : 'The loan is paid off and your block is under way. You have also found out something that takes some pilots years: a contract does not stop you flying for someone else.',
          reward > 0 && `We have paid ${dollars(reward)} into your account to mark it.`,
          'From here, nobody is going to tell you what to fly. Pick the work you want, and keep the record clean.',
        ),
      signOff: 'warm',
      actions: [],
    };
  },
});
