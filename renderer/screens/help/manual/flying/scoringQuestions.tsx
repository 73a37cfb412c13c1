/*
 * Holds the manual's questions about marks, pay, discipline and the airline's response, ending
 * with the logbook where the results are kept. Thresholds, fines and time windows are interpolated
 * from the shared balancing, rotation and landing modules, so those figures follow the game's
 * rules. The sentences around them still assume a certain relation between the numbers, such as a
 * warning limit lying above a dismissal limit, and that has to be checked whenever the constants
 * change. The tables in scoringTables.ts draw on some of the same constants and show the bands in
 * full.
 */
import { DEFAULT_LATE_WINDOW_MIN, FOQA_GRACE_SEC, ONTIME_LATE_PENALTY_PER_MIN } from '#shared/balancing/flightRules.ts';
import { INBOX_OFFER_BONUS_SCORE_THRESHOLD } from '#shared/balancing/inbox/offers.ts';
import {
  INBOX_FOQA_FINE_BASE,
  INBOX_FOQA_FINE_LEVEL,
  INBOX_FOQA_FINE_MAX,
  INBOX_FOQA_STRIKE_MIN_SEC,
  INBOX_PERF_MIN_FLIGHTS,
  INBOX_PERF_TERMINATE_AVG,
  INBOX_PERF_TERMINATE_REPUTATION,
  INBOX_PERF_WARN_AVG,
  INBOX_PERF_WARN_REPUTATION,
  INBOX_PERF_WINDOW,
} from '#shared/balancing/inbox/thresholds.ts';
import { PLACEHOLDER_LATE_WINDOW_MIN } from '#shared/flights/rotation.ts';
import { GREASER_UNDER_FPM } from '#shared/flights/scoring/landing.ts';
import { Money } from '../kit/amounts.tsx';
import { Crumb } from '../kit/crumbs.tsx';
import { Bullet, Bullets } from '../kit/lists.tsx';
import type { QuestionEntry } from '../questionEntry.ts';

export const SCORING_QUESTIONS: QuestionEntry[] = [
  {
    id: 'how-score-works',
    q: 'How is my flight score worked out?',
    tags: ['score', 'weighting', 'composite'],
    // Dropping an area changes what the others are worth. With made-up weights of 40 for landing,
    // 20 for punctuality and 40 for the rest, a flight without a plan is averaged over 80, so the
    // landing rises from 40 percent of the score to 50.
    Answer: () => (
      <>
        <p>
          Each area that applies gets a mark from 0 to 100, and the marks are averaged with the weights of your
          aircraft’s class. The landing mark combines sink rate and peak load.
        </p>
        <p>
          An area that cannot be measured, such as punctuality without a plan, is dropped and the rest are reweighted.
          The total is always out of 100.
        </p>
        <p>
          Warnings and discipline are marked on their seconds against an allowance. Once the average is taken, that is
          your score: nothing more comes off.
        </p>
      </>
    ),
  },
  {
    id: 'soft-landing-scored-low',
    q: 'Why did my softest landing score lower than a firmer one?',
    tags: ['greaser', 'landing', 'float', 'landing rate'],
    // Only the limit is interpolated. That the next band takes full marks is prose, and it holds
    // because the landing table gives 85 to rates from 0 to 100 fpm and 100 to those from 100 to
    // 200. Changing those scores could make the whole answer untrue.
    Answer: () => (
      <>
        <p>
          Because a landing rate under {GREASER_UNDER_FPM} fpm is marked below the band that follows it, which takes
          full marks.
        </p>
        <p>
          A touchdown that soft comes from holding off, and holding off eats runway. It is also mostly luck. What the
          score rewards is a positive touchdown that you could repeat tomorrow in the rain.
        </p>
        <p>Peak load is part of the mark as well, so a gentle rate with a sharp bump at the end still costs you.</p>
      </>
    ),
  },
  {
    id: 'score-vs-money',
    q: 'Does my score change what I am paid?',
    tags: ['payout', 'money', 'xp'],
    // The words "or better" make the threshold inclusive, so a score exactly on it earns the
    // bonus.
    Answer: () => (
      <>
        <p>No. Payout and miles are fixed when you accept and paid in full when you finish.</p>
        <p>
          The score moves your standing by a few points, and standing decides who hires you, what work comes looking for
          you and how safe your job is.
        </p>
        <p>
          The exception is a hand-picked job from your inbox, which adds a bonus for a score of{' '}
          {INBOX_OFFER_BONUS_SCORE_THRESHOLD} or better.
        </p>
      </>
    ),
  },
  {
    id: 'how-late-is-too-late',
    q: 'How late can I be before it costs points?',
    tags: ['on time', 'late', 'delay'],
    // The two windows come from different modules, one from the flight rules and one from the
    // rotation code, so changing one leaves the other alone. The penalty is taken from the
    // punctuality mark, not from the total: if ten points are lost there and the area carries a
    // tenth of the weight, the flight score falls by one.
    Answer: () => (
      <>
        <p>Early never costs anything, however early.</p>
        <p>
          After the scheduled arrival you have {DEFAULT_LATE_WINDOW_MIN} minutes on a charter and{' '}
          {PLACEHOLDER_LATE_WINDOW_MIN} on a rostered leg, still at full marks.
        </p>
        <p>
          Each further minute takes {ONTIME_LATE_PENALTY_PER_MIN} points off the punctuality mark. It is one area among
          several, so a late flight with a good landing can still score well. The Operations Center will warn you in
          time and suggest a cost index.
        </p>
      </>
    ),
  },
  {
    id: 'foqa-checks',
    q: 'Which discipline checks can cost me points?',
    tags: ['foqa', 'findings', 'penalty', 'beacon', 'taxi speed', 'seatbelt'],
    // Warnings and findings differ in when they are written down: a warning from its first second,
    // a finding only after its allowance. Both lose marks from the start, so a short lapse can
    // cost a little without appearing in the debrief. The five findings named here are the ones
    // labelled in the allowance table. The point where an area reaches zero is given in words and
    // follows no constant.
    Answer: () => (
      <>
        <p>There are two kinds, both counted in seconds:</p>
        <Bullets>
          <Bullet>
            <b>Warnings:</b> overspeed and stall. The debrief lists them from the first second, and on a rostered flight{' '}
            {INBOX_FOQA_STRIKE_MIN_SEC} seconds of either earn a strike.
          </Bullet>
          <Bullet>
            <b>Findings:</b> the seatbelt sign, the beacon, taxi speed, and any APU or flap restriction. These are
            written up only once the allowance is used.
          </Bullet>
        </Bullets>
        <p>
          Either way the area loses marks with every second, reaching zero at a little over three times its allowance.
          Discipline alone cannot take a flight to zero, because the landing keeps its weight. What hurts more is the
          same finding turning up flight after flight, which your employer will notice.
        </p>
      </>
    ),
  },
  {
    id: 'turn-off-foqa',
    q: 'If I switch a check off, do the fines stop too?',
    tags: ['settings', 'foqa', 'disable'],
    // The promise covers marks, debrief, strikes and new fines together, and the next answer
    // repeats the part about strikes. The path in the crumb is typed text and has to match the
    // names in the settings screen.
    Answer: () => (
      <>
        <p>
          Yes. A check that is off collects nothing: no points lost, no line in the debrief, no strike and no new fine.
        </p>
        <p>
          The switches are under <Crumb>Settings → Simulator → Flight scoring (FOQA)</Crumb>, and all start switched on.
        </p>
        <p>The landing and punctuality cannot be switched off.</p>
      </>
    ),
  },
  {
    id: 'foqa-fines',
    q: 'Why is my airline fining me, and how do I make it stop?',
    tags: ['fine', 'strike', 'foqa'],
    // The fine grows by the base amount with each strike from the first fined one, up to the
    // maximum. With made-up figures of level 3, base 500 and maximum 2000, strike 3 costs 500,
    // strike 4 costs 1000, and strike 6 and everything after it cost 2000. Strikes are counted
    // separately for each kind of finding, and a flight without that finding removes one.
    Answer: () => (
      <>
        <p>
          The same finding, or an overspeed or stall warning, keeps appearing in your flight data. Each rostered flight
          that shows it adds a strike of that kind.
        </p>
        <p>
          The first strikes bring a warning. From strike {INBOX_FOQA_FINE_LEVEL} you are fined{' '}
          <Money amount={INBOX_FOQA_FINE_BASE} />, and as much again for each further one, up to{' '}
          <Money amount={INBOX_FOQA_FINE_MAX} />. Every rostered flight without that finding takes a strike off, so a
          few clean legs clear the slate.
        </p>
        <p>Charters never add strikes, and nor does a check that you have switched off.</p>
      </>
    ),
  },
  {
    id: 'can-i-be-fired',
    q: 'Can I be fired for flying badly?',
    tags: ['fired', 'dismissal', 'warning'],
    // Either ground is enough by itself, and each has a warning limit and a dismissal limit. The
    // text makes sense only while the dismissal limit is the lower of the two, since the warning
    // has to come first. The window says how many flights are averaged, whereas the minimum says
    // how many must be flown before there is any review.
    Answer: () => (
      <>
        <p>You can, on either of two grounds:</p>
        <Bullets>
          <Bullet>
            <b>Your scores.</b> An average below {INBOX_PERF_WARN_AVG} over your last {INBOX_PERF_WINDOW} flights for
            the airline brings a warning. Below {INBOX_PERF_TERMINATE_AVG} after that, you are out.
          </Bullet>
          <Bullet>
            <b>Your standing.</b> Below {INBOX_PERF_WARN_REPUTATION} brings the warning and below{' '}
            {INBOX_PERF_TERMINATE_REPUTATION} the dismissal, however well you fly.
          </Bullet>
        </Bullets>
        <p>
          The warning always comes first, and nobody is reviewed before flying {INBOX_PERF_MIN_FLIGHTS} legs for the
          airline. Being dismissed costs no severance, no bond and no standing.
        </p>
      </>
    ),
  },
  {
    id: 'apu-flap-restrictions',
    q: 'What if I ignore a no-APU or reduced-flap instruction?',
    tags: ['restriction', 'apu', 'flaps'],
    // The two allowances are read from the same record that fills the allowance table, so the
    // answer and the table cannot show different seconds. Marks are lost from the first second of
    // a breach; the allowance only decides when it becomes a finding.
    Answer: () => (
      <>
        <p>
          Now and then a rostered jet flight carries one, and the briefing says so. Every second in breach costs marks
          in that area, and {FOQA_GRACE_SEC.apu} seconds of APU or {FOQA_GRACE_SEC.flaps} of flap make it a finding.
        </p>
        <p>
          The Operations Center goes critical for as long as the breach lasts, and repeated findings build strikes like
          any other.
        </p>
        <p>
          Reduced flap simply means staying out of the lever’s last detent. The check reads how many your aircraft has,
          so it holds for any type.
        </p>
      </>
    ),
  },
  {
    id: 'replay-a-flight',
    q: 'Can I watch a flight back?',
    tags: ['replay', 'logbook', 'track'],
    // Two hours a minute is 120 times real speed, so an eight-hour flight plays back in four
    // minutes.
    Answer: () => (
      <>
        <p>
          Yes. Open it in the <Crumb>Logbook</Crumb>. The report holds the whole track, which you can play, pause,
          scrub, follow and enlarge, at up to two hours a minute. A line of readings keeps pace with the aircraft.
        </p>
        <p>
          Further down are the altitude and speed profiles, marked with the top of climb, the steepest descent and the
          touchdown, then the landing analysis, the itemised score and a timeline of the flight.
        </p>
      </>
    ),
  },
  {
    id: 'three-landing-verdicts',
    q: 'Why is one landing described in three different ways?',
    tags: ['landing', 'verdict', 'inconsistent'],
    // The word and the mark can part even within one scale: rates of 250 and 400 fpm are both
    // called Firm, yet the bands give 90 and 70. The list colour ignores bands altogether, so it
    // favours a rate under 100 fpm although that earns less than one of 150.
    Answer: () => (
      <>
        <p>Each is answering a slightly different question:</p>
        <Bullets>
          <Bullet>
            <b>The colour in the logbook list</b> goes by the rate alone, in three broad steps. Softer is always
            greener.
          </Bullet>
          <Bullet>
            <b>The word on the landing card</b> names the band that your rate fell in, from Greaser to Crash.
          </Bullet>
          <Bullet>
            <b>The mark in the score breakdown</b> combines that band with the peak load.
          </Bullet>
        </Bullets>
        <p>Where they seem to disagree, the breakdown is the one that decided your points.</p>
      </>
    ),
  },
  {
    id: 'logbook-export',
    q: 'What is in a logbook export?',
    tags: ['export', 'csv', 'json'],
    // The export is a summary with one row for each flight, and the second paragraph names what it
    // leaves out so that nobody takes it for a backup.
    Answer: () => (
      <>
        <p>
          One row for each flight, as CSV for other logbook tools or as JSON for your own: dates, route, aircraft,
          times, block minutes, landing figures, score and payout.
        </p>
        <p>
          Neither format carries the track, the score breakdown, the filed plan or the crew and passenger lists. Only a
          career backup keeps those.
        </p>
      </>
    ),
  },
  {
    id: 'ofp-snapshot-mismatch',
    q: 'Why does the plan in my logbook differ from what I flew?',
    tags: ['ofp', 'snapshot', 'logbook'],
    Answer: () => (
      <p>
        Because it is the plan, kept exactly as it was filed. It is never corrected or compared with the flight. Your
        real times, fuel burn and track are elsewhere in the same report, and the difference between the two is what
        pilots call experience.
      </p>
    ),
  },
];
