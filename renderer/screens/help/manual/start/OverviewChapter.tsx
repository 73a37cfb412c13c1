/*
 * Renders the manual's introduction: what the app does, how a job runs from board to logbook, how
 * careers are kept apart, and where each page and shortcut is found. The two starting levels and
 * the number of career slots are imported from shared modules, so they follow the game's own
 * values, while page names, button labels and key combinations are typed in. Where a subject has a
 * chapter of its own, the text stays short and points there through ChapterCrumb. The component
 * takes no props and keeps no state.
 */
import { PlaneTakeoff } from 'lucide-react';
import { STARTING_LEVEL_AIRLINE_PATH, STARTING_LEVEL_ZERO_PATH } from '#shared/balancing/careerStart.ts';
import { MAX_CAREERS } from '#shared/careers/careerSlots.ts';
import { Lede, PathCard, PathCards, Section, SmallPrint } from '../kit/blocks.tsx';
import { ChapterCrumb, Crumb } from '../kit/crumbs.tsx';
import { Bullet, Bullets, Step, Steps } from '../kit/lists.tsx';

/**
 * Crumb is given its label as text, for page names and for keys alike, so a renamed page has to be
 * corrected here by hand. ChapterCrumb is given a chapter id instead, such as "completion" or
 * "settings", and those ids must stay in line with the keys used in the registry. The path card
 * titles are template strings because title is a single prop, which text and a number could not
 * share as separate children. Both levels come from the constants that FirstFlightChapter uses
 * too, so the two chapters cannot disagree about them.
 */
export function OverviewChapter() {
  // Several sentences depend on others nearby. “That leaves one page” holds only while the bullets
  // above it cover every page in the menu, so a new page needs a bullet there. The five steps in
  // the life of a job carry hand-typed numbers. The sentence about careers uses the plural, which
  // suits any MAX_CAREERS above 1. Among the shortcuts, g c opens the single career page and g p
  // the list of careers, two names that are easily swapped when editing. The permanence of the
  // career path is also stated in FirstFlightChapter, so change both together.
  return (
    <>
      <Section title="A reason to fly somewhere">
        <Lede>
          Velantra gives Microsoft Flight Simulator and X-Plane 12 a career. You take a job here, fly it there with your
          own hands, and are marked on three things: how you touched down, whether you were on time and how you treated
          the aircraft on the way. Those marks become your standing, your rank and, in the end, the work you are
          offered.
        </Lede>
        <p>
          Think of it as the observer on the jump seat. It watches everything and touches nothing: it moves no control,
          loads no aircraft, enters no flight plan and will never fly a leg for you. With the simulator closed you can
          still take contracts, book training and go through the accounts. Only starting a flight has to wait.
        </p>
      </Section>

      <Section title="The life of a job" icon={<PlaneTakeoff />}>
        <Steps>
          <Step n={1}>
            <b>Find work.</b> <Crumb>Charter</Crumb> has single jobs. Once an airline employs you,{' '}
            <Crumb>Airline schedule</Crumb> has your next rostered leg.
          </Step>
          <Step n={2}>
            <b>Accept it.</b> The job becomes your open flight under <Crumb>Live Flight</Crumb>: one briefing, one
            route, one aircraft.
          </Step>
          <Step n={3}>
            <b>Dispatch it, if you like.</b> Generate a plan in SimBrief and fetch it back. Without one there is no
            schedule to hold your arrival against.
          </Step>
          <Step n={4}>
            <b>Fly it.</b> Load up at the departure field and press <b>Start flight</b>. From then on the leg is being
            recorded.
          </Step>
          <Step n={5}>
            <b>Park and press End flight.</b> The payout, the score, the logbook entry and your miles, the experience
            that your level is made of, are all booked in one go.
          </Step>
        </Steps>
      </Section>

      <Section title="More than one life">
        <p>
          This computer has room for {MAX_CAREERS} careers, each with its own pilot, money, logbook, fleet and mail. Use
          a spare slot to try the other career path, to keep one career for each simulator, or to open a career file
          that a friend has sent you. Your settings and your hangar are shared between them; everything else stays with
          its career.
        </p>
      </Section>

      <Section title="One flight at a time">
        <p>
          You can only sit in one cockpit, so you can only hold one flight. While it is open, every board turns down
          another. If you have taken a job that you no longer want, release it before you start or cancel it afterwards;
          the chapter <ChapterCrumb id="completion" /> sets out the difference, which is mostly money.
        </p>
      </Section>

      <Section title="Two ways in">
        <p>
          You choose a path when you create the pilot. You can change your name, your face and your home base later, but
          never this.
        </p>
        <PathCards>
          <PathCard title={`From zero, level ${STARTING_LEVEL_ZERO_PATH}`}>
            A licence with the ink still wet, and some savings. You fly light aircraft off the charter board, build a
            record, pay for each new rating and knock on an airline’s door when you qualify. The long way round, and the
            one with the scenery.
          </PathCard>
          <PathCard title={`Airline, level ${STARTING_LEVEL_AIRLINE_PATH}`}>
            A jet type rating in your pocket, and the loan that bought it on your balance. You can apply to airlines on
            the first day, and line flying pays off the debt.
          </PathCard>
        </PathCards>
      </Section>

      <Section title="A walk round the pages">
        <Bullets>
          <Bullet>
            <Crumb>Dashboard</Crumb> is the morning glance: your next leg, your money, the local weather and the way to
            your next rank.
          </Bullet>
          <Bullet>
            <Crumb>Inbox</Crumb> holds your own mail. Some letters offer choices that you will find nowhere else.
          </Bullet>
          <Bullet>
            <Crumb>News</Crumb> is the trade paper. It asks nothing of you, but it is the first to know who is
            recruiting and whether your employer is in trouble.
          </Bullet>
          <Bullet>
            <Crumb>Airline schedule</Crumb> lists the legs you are rostered for, in the order you fly them.
          </Bullet>
          <Bullet>
            <Crumb>Charter</Crumb> is the job board, with one tab for the operator’s aircraft and one for yours.
          </Bullet>
          <Bullet>
            <Crumb>Live Flight</Crumb> is the flight in hand: briefing, map, weather, dispatch and the buttons that
            start and end it.
          </Bullet>
          <Bullet>
            <Crumb>Operations Center</Crumb> is a dispatcher who never sleeps and points out what is wrong with the
            coming flight.
          </Bullet>
          <Bullet>
            <Crumb>Logbook</Crumb> keeps every completed leg with its track, its profile charts and its score, mark by
            mark.
          </Bullet>
          <Bullet>
            <Crumb>Contracts</Crumb> shows which airlines are hiring, what they ask and whether you measure up.
          </Bullet>
          <Bullet>
            <Crumb>Training</Crumb> is the rating ladder: what you hold and what the next rung costs.
          </Bullet>
          <Bullet>
            <Crumb>Fleet</Crumb> has the aircraft you own, the showroom and the used market.
          </Bullet>
          <Bullet>
            <Crumb>Finance</Crumb>, behind your balance in the sidebar, is the ledger. Every payment and every charge
            has a line of its own; nothing is netted off.
          </Bullet>
          <Bullet>
            <Crumb>Airports</Crumb>, <Crumb>Airlines</Crumb> and <Crumb>Aircraft</Crumb> are the reference shelf, behind
            the globe: runways and frequencies, who flies what, and an encyclopaedia of types.
          </Bullet>
          <Bullet>
            <Crumb>Careers</Crumb>, behind the people icon under the menu, is where you switch, start and import
            careers. See <ChapterCrumb id="settings" />.
          </Bullet>
        </Bullets>
        <SmallPrint>
          That leaves one page, which has no row in the menu. <b>Career</b>, with your licence, timeline and statistics,
          opens when you click your pilot card at the foot of the sidebar.
        </SmallPrint>
      </Section>

      <Section title="Hands on the keyboard">
        <Bullets>
          <Bullet>
            <Crumb>Cmd/Ctrl + K</Crumb> opens the command palette, which lists every page and finds airports, airlines
            and aircraft types by name.
          </Bullet>
          <Bullet>
            <Crumb>?</Crumb> opens it too, unless you are typing in a field.
          </Bullet>
          <Bullet>
            <Crumb>g</Crumb> and then a letter jumps to a page: <Crumb>g d</Crumb> dashboard, <Crumb>g v</Crumb> live
            flight, <Crumb>g l</Crumb> logbook, <Crumb>g c</Crumb> career, <Crumb>g t</Crumb> training,{' '}
            <Crumb>g m</Crumb> finance, <Crumb>g p</Crumb> careers.
          </Bullet>
          <Bullet>
            The arrow keys go through a long list, such as your mail, and <Crumb>Tab</Crumb> leads on from it.
          </Bullet>
          <Bullet>
            The circled <Crumb>?</Crumb> in a page’s header starts a short tour of that page.
          </Bullet>
        </Bullets>
      </Section>
    </>
  );
}
