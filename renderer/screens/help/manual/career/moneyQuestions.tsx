/*
 * Supplies the manual's answers on money, aircraft trading, the hangar and the add-on scan as an
 * array of question entries. Each entry pairs its question and tags with a function that returns
 * the answer's markup. A few answers insert balancing constants, converted for reading, while the
 * rest are fixed prose that has to be kept in step with the game's rules by hand.
 */
import { STARTING_MONEY_AIRLINE_PATH } from '#shared/balancing/careerStart.ts';
import { DEALER_CUT_RATIO, HOURS_WEAR_MAX, USED_AIRCRAFT_REFRESH_INTERVAL_MS } from '#shared/balancing/market.ts';
import { HOUR_MS } from '#shared/math/durations.ts';
import { Money } from '../kit/amounts.tsx';
import { Crumb } from '../kit/crumbs.tsx';
import { percent } from '../kit/figures.ts';
import { Bullet, Bullets } from '../kit/lists.tsx';
import type { QuestionEntry } from '../questionEntry.ts';

/**
 * The type annotation makes the compiler check each entry against QuestionEntry. Ids are distinct
 * within the list, and a new entry needs one of its own. Tags can carry words that the question
 * lacks: broke and overdrawn appear nowhere in the bankruptcy question.
 */
export const MONEY_QUESTIONS: QuestionEntry[] = [
  {
    id: 'can-i-go-bankrupt',
    q: 'Can I go bankrupt?',
    tags: ['broke', 'negative', 'debt', 'overdrawn'],
    // Separates purchases, which need the money up front, from penalties, which can push the
    // balance below zero. The ways out that it names cost nothing to take, which is why a player
    // in the red is not stuck. The paid trip to a roster leg has an exception, after a skipped or
    // cancelled leg, and the text must keep it.
    Answer: () => (
      <>
        <p>
          No. There are no loans and no interest, and what you cannot afford you cannot buy. It takes a penalty to put
          you in the red: a cancellation, a skip, severance or a fine.
        </p>
        <p>
          You can always fly your way out. A charter from the airport you are at is free to accept, and your airline
          pays for the trip to a roster leg unless you skipped or cancelled the one before.
        </p>
        <p>
          Until you are back above zero you cannot buy an aircraft, pay for a course or take a job that needs a fare.
        </p>
      </>
    ),
  },
  {
    id: 'starting-debt',
    q: 'Why does the airline path start in debt?',
    tags: ['debt', 'start', 'training'],
    // The constant is a starting balance below zero, and the minus sign turns it into a positive
    // price. A balance of -500 would be shown as 500, which suits a sentence about what the rating
    // cost.
    Answer: () => (
      <p>
        Somebody had to pay for that jet rating. The <Money amount={-STARTING_MONEY_AIRLINE_PATH} /> is the price of
        starting qualified and employable. It bears no interest, nobody will chase you for it, and it shrinks with every
        leg you fly.
      </p>
    ),
  },
  {
    id: 'new-or-used',
    q: 'Should I buy new or used?',
    tags: ['used', 'showroom', 'purchase'],
    // The advice rests on resale following the purchase price: a cheap airframe has less value to
    // lose. The two catches limit it, since a listing needs a matching rating and the aircraft may
    // have to be ferried from far away.
    Answer: () => (
      <>
        <p>Used, nearly always, unless the type you want is not on the market.</p>
        <p>
          The grade sets the age and the discount, from a modest saving on something nearly new to a huge one on a tired
          airframe that flies every bit as well. Resale goes by what you paid, so an old aircraft is cheap going in and
          loses less coming out.
        </p>
        <p>
          There are two catches. Only types you are rated on are listed, and the aircraft is wherever its last owner
          left it, so count the ferry as part of the price.
        </p>
      </>
    ),
  },
  {
    id: 'sell-loss',
    q: 'How much do I lose when I sell an aircraft?',
    tags: ['sell', 'resale', 'depreciation'],
    // The order of the deductions matters, because the dealer's share is taken from what age and
    // hours have left. With a cut of 10 percent, an aircraft bought for 100 and worn down to 80
    // would lose 8 more and fetch 72. On the day of purchase nothing has worn off yet, so the cut
    // alone sets the minimum loss that opens the answer.
    Answer: () => (
      <>
        <p>At least {percent(DEALER_CUT_RATIO)}, even on the day you bought it. From there it only goes down.</p>
        <p>Start from what you paid, and take off:</p>
        <Bullets>
          <Bullet>Age, as real time moves it down the grades.</Bullet>
          <Bullet>Your own hours, up to {percent(HOURS_WEAR_MAX)}. Earlier owners’ hours are not charged again.</Bullet>
          <Bullet>The dealer’s cut of what is left.</Bullet>
        </Bullets>
        <p>There is no profit in trading. Aircraft are for flying.</p>
      </>
    ),
  },
  {
    id: 'is-there-maintenance',
    q: 'Is there maintenance? Can my aircraft break?',
    tags: ['maintenance', 'wear', 'airworthy'],
    // Age and hours named here are the same deductions that the answer on selling lists. They
    // touch the sale price and nothing else, which explains why an old aircraft still reads as
    // airworthy.
    Answer: () => (
      <>
        <p>
          No, and no. Nothing fails, nothing is grounded, and there are no bills for maintenance, parking, insurance or
          leasing.
        </p>
        <p>
          Age and hours are counted, but only towards the sale price. That is why your aircraft always reads{' '}
          <b>Airworthy</b>, whatever you did to it yesterday.
        </p>
      </>
    ),
  },
  {
    id: 'used-market-refresh',
    q: 'How does the used market refresh, and does it cost anything?',
    tags: ['refresh', 'market', 'listings'],
    // Dividing one millisecond value by another leaves plain hours: an interval of six times
    // HOUR_MS prints 6. The result is not rounded, so one and a half times HOUR_MS would print
    // 1.5. A refresh replaces the whole batch, hence the warning that a listing cannot be brought
    // back.
    Answer: () => (
      <>
        <p>
          <b>Refresh now</b> is free and replaces every listing. The same happens by itself once a batch is{' '}
          {USED_AIRCRAFT_REFRESH_INTERVAL_MS / HOUR_MS} hours old, or when the news moves the market.
        </p>
        <p>Nothing can be reserved or brought back, so make up your mind while it is in front of you.</p>
        <p>It is worth refreshing after you earn a rating, as that brings the new types onto the market.</p>
      </>
    ),
  },
  {
    id: 'odd-used-prices',
    q: 'Why are used prices different from last time?',
    tags: ['market shift', 'price', 'news'],
    // Only asking prices follow the news. If a story raised them by 10 percent, a buyer would pay
    // 10 percent more while the player's own aircraft would sell for the same as before. The
    // length of about a week is typed text, not a constant.
    Answer: () => (
      <p>
        A story about strong demand or a downturn moves the asking price of every listing for about a week. A weak
        market is the time to buy. A strong one is only the time to wait, because what you get for your own aircraft
        goes by what you paid and ignores the market altogether.
      </p>
    ),
  },
  {
    id: 'hangar-purpose',
    q: 'What is the hangar for? Does it affect what I earn?',
    tags: ['hangar', 'filter', 'msfs', 'x-plane'],
    // Presents the hangar as a record of what is installed, used for filtering, marking and
    // suggesting. An empty hangar therefore carries no penalty, and the answer says so before it
    // lists the uses.
    Answer: () => (
      <>
        <p>It has no effect on contracts, prices, ratings or pay, and leaving it empty costs you nothing.</p>
        <p>
          It tells Velantra what you have installed. That lets you cut a long charter board down to jobs you can
          actually load, marks your types on the Training page, and guides the rating suggested when you set up a
          career.
        </p>
      </>
    ),
  },
  {
    id: 'scan-missing-defaults',
    q: 'Why did the scan not find my default MSFS aircraft?',
    tags: ['scan', 'community', 'stock', 'msfs'],
    // The two simulators differ in where stock aircraft are kept, so the same scan misses them in
    // one and finds them in the other. The preset fills that gap for the stock fleet, and
    // marketplace aircraft are left to be ticked by hand.
    Answer: () => (
      <>
        <p>
          It cannot see them. The scan reads add-ons in the Community folder, while stock and marketplace aircraft are
          streamed by the simulator.
        </p>
        <p>The preset adds the stock fleet in one press. Tick any others by hand.</p>
        <p>Repaints and traffic-only packages are left out on purpose.</p>
        <p>
          X-Plane keeps its stock aircraft in the Aircraft folder with everything else, so there the scan does find
          them.
        </p>
      </>
    ),
  },
  {
    id: 'scan-unavailable',
    q: 'Why is the Scan button missing, or refusing to run?',
    tags: ['scan', 'mac', 'bridge'],
    // The question joins two different symptoms, and each bullet answers one: the button is hidden
    // in the first case, and in the second it is there but stops with an explanation. The preset
    // and tick boxes do not rely on a scan, so they remain the way forward in both.
    Answer: () => (
      <>
        <p>There are two cases, both deliberate:</p>
        <Bullets>
          <Bullet>
            <b>MSFS is selected on a Mac.</b> There is no installation on that machine, so the button is hidden. With
            X-Plane on a Mac you get it as usual.
          </Bullet>
          <Bullet>
            <b>Your simulator is on another computer.</b> A scan here would describe the wrong installation, so it
            explains that and stops.
          </Bullet>
        </Bullets>
        <p>The preset and the tick boxes work in either case.</p>
      </>
    ),
  },
  {
    id: 'detected-vs-probably',
    q: 'What is the difference between “Detected” and “Probably these”?',
    tags: ['scan', 'match', 'confirm'],
    // The split depends on the evidence. An exact type code gives a ticked match, while a maker
    // and model name must fit exactly one aircraft to be suggested at all. A name that fits two
    // aircraft meets neither description. The player still confirms before anything is added.
    Answer: () => (
      <>
        <p>
          <b>Detected</b> add-ons declare a type code that matches the catalogue exactly. There is no doubt about them,
          so they come ticked.
        </p>
        <p>
          <b>Probably these</b> have no matching code, but their maker and model name fit exactly one aircraft. They are
          good guesses, left for you to confirm.
        </p>
        <p>
          The worst that a wrong tick can do is leave a job you cannot load in a filtered list. Nothing is added until
          you say so, and a scan never removes anything.
        </p>
      </>
    ),
  },
  {
    id: 'no-data-aircraft',
    q: 'Why does an aircraft page say “NO DATA” in red?',
    tags: ['encyclopaedia', 'no data', 'reference'],
    // Keeps two kinds of blank apart: a figure that exists but was not recorded, and one that the
    // type cannot have. Merging them would make a known gap look like a property of the aircraft.
    Answer: () => (
      <>
        <p>
          That figure has not been recorded for the type. It is a known gap, shown plainly instead of being filled with
          a guess.
        </p>
        <p>Not applicable is another matter. It means that the type has no such figure.</p>
        <p>
          <Crumb>Aircraft</Crumb> is for reference only. Everything that a job or a purchase depends on is shown on the
          contract or in your fleet.
        </p>
      </>
    ),
  },
];
