/*
 * Renders the manual chapter on the flight score: how the mark is made up, what each area allows
 * and what the result does to standing. The prose takes its tunable figures from the same shared
 * constants as the rest of the app, and the larger tables come ready-made from scoringTables.ts,
 * so this component holds no scoring logic of its own. Some phrases still state a consequence of
 * those numbers in words, for example that punctuality reaches zero within the hour. Those do not
 * follow a retuned constant and need checking whenever one changes.
 */
import { DEFAULT_LATE_WINDOW_MIN, ONTIME_LATE_PENALTY_PER_MIN } from '#shared/balancing/flightRules.ts';
import { SCORE_REPUTATION_MAX_DELTA, SCORE_REPUTATION_PAR } from '#shared/balancing/penalties.ts';
import { SCORE_AREA_WEIGHTS } from '#shared/balancing/scoreWeights.ts';
import { PLACEHOLDER_LATE_WINDOW_MIN } from '#shared/flights/rotation.ts';
import { GREASER_UNDER_FPM, HARD_LANDING_G, LOAD_SHARE, RATE_SHARE } from '#shared/flights/scoring/landing.ts';
import { Lede, Note, Section, SmallPrint } from '../kit/blocks.tsx';
import { ChapterCrumb, Crumb } from '../kit/crumbs.tsx';
import { percent } from '../kit/figures.ts';
import { Bullet, Bullets } from '../kit/lists.tsx';
import { Table } from '../kit/Table.tsx';
import { ALLOWANCE_ROWS, LANDING_BANDS, REPUTATION_BANDS, WEIGHT_HEAD, WEIGHT_ROWS } from './scoringTables.ts';

/**
 * The mark is a weighted average, so an area costs its weight times its shortfall: one that
 * carries 20% and is marked 70 takes 0.2 × 30 = 6 points off the total. That is why the listed
 * costs add up to the points dropped. Discipline falls by 30 points per full allowance: with 30
 * seconds allowed, 15 seconds give 85, 30 give 70, 60 give 40, and zero comes at 100 seconds, the
 * "little over three times" in the text. All of this is explained here in words and computed
 * elsewhere.
 */
export function ScoringChapter() {
  // RATE_SHARE and LOAD_SHARE must add up to one, because the text calls the second "the other"
  // part. `toFixed(1)` prints a limit of 2 as 2.0, but would round one with two decimals. The `??
  // 0` covers a class with no speed weight, which then reads as zero. "Before you are an hour
  // late" holds while the grace plus 100 divided by the points per minute stays under 60: 15
  // minutes and 3 points give about 48. The weight table passes eight column widths, so they must
  // match WEIGHT_HEAD.
  return (
    <>
      <Section title="What the score is">
        <Lede>
          Every completed flight is marked out of 100 for how it was flown. The mark moves your standing. It does not
          touch your pay.
        </Lede>
        <Note>
          Payout and miles are paid in full however you arrive. Only the bonus on a job offered by mail hangs on that
          flight’s score. What a score does change is your standing, and that decides who will hire you, what you are
          offered and whether you keep your job.
        </Note>
      </Section>
      <Section title="The mark sheet">
        <p>
          Each area of the flight gets its own mark from 0 to 100, and the score is their weighted average. Nothing is
          deducted afterwards. A weak area costs exactly its share, which is why the debrief can list what each one cost
          you and have the list add up to the points you dropped.
        </p>
        <p>
          What cannot be measured is left out, and the other areas share its weight. Without a plan there is no
          punctuality mark, rather than a zero. An aircraft with no seatbelt sign has no cabin mark.
        </p>
        <SmallPrint>Following the filed route is not marked. Take the direct if you are offered it.</SmallPrint>
      </Section>
      <Section title="What each class is marked on">
        <p>
          The areas are the same for everyone, but the emphasis is not. A business jet’s client wants to arrive gently
          and on time. An airline cares about the whole operation. In a light aircraft nobody is holding a stopwatch,
          and it is all about your hands and feet.
        </p>
        <Table
          head={WEIGHT_HEAD}
          cols={[1.1, 0.46, 0.46, 0.5, 0.5, 0.5, 0.58, 0.7]}
          rows={WEIGHT_ROWS}
          figuresFrom={1}
        />
        <SmallPrint>
          The four airliner classes keep the remainder for the APU and the flaps, which are marked only on a flight that
          carries such an instruction.
        </SmallPrint>
      </Section>
      <Section title="The landing">
        <p>
          Your sink rate at touchdown makes {percent(RATE_SHARE)} of the landing mark, and the peak load during the
          contact the other {percent(LOAD_SHARE)}. The bands are wide on purpose: no passenger can feel twenty feet a
          minute, and no simulator measures it reliably.
        </p>
        <Table head={['Touchdown rate', 'Verdict', 'Score']} rows={LANDING_BANDS} figuresFrom={2} />
        <Note>
          The softest landing is not the best one. Under {GREASER_UNDER_FPM} fpm scores less than the band after it,
          because you get there by floating while the runway goes by. Aim for a positive touchdown.
        </Note>
        <p>
          Apart from the mark, the debrief calls any touchdown of {HARD_LANDING_G.toFixed(1)} g or more a hard landing.
          A bounced landing is marked on its first contact; after a touch-and-go, the last landing counts.
        </p>
      </Section>
      <Section title="On time">
        <Bullets>
          <Bullet>
            <b>Early is free.</b> Any arrival ahead of schedule takes full marks.
          </Bullet>
          <Bullet>
            <b>So is a little late.</b> You have {DEFAULT_LATE_WINDOW_MIN} minutes of grace on a charter.
          </Bullet>
          <Bullet>
            <b>Past it, {ONTIME_LATE_PENALTY_PER_MIN} points a minute</b> come off the punctuality mark, which reaches
            zero before you are an hour late.
          </Bullet>
        </Bullets>
        <SmallPrint>
          Airlines are less patient: a rostered leg allows {PLACEHOLDER_LATE_WINDOW_MIN} minutes. Your arrival is the
          moment the leg is closed, by the real clock, so do not linger on the stand.
        </SmallPrint>
      </Section>
      <Section title="Discipline">
        <p>
          Every discipline area is counted in seconds, by one rule. None at all is 100. Use the whole allowance and you
          are down to 70. The mark keeps falling at that pace, and is gone at a little over three times the allowance.
        </p>
        <Table head={['Area', 'Allowance']} cols={[1.6, 0.5]} rows={ALLOWANCE_ROWS} figuresFrom={1} />
        <Note>
          The same lapse costs more in some classes than in others. Speed control is{' '}
          {percent(SCORE_AREA_WEIGHTS.supersonic.speed ?? 0)} of a supersonic flight and{' '}
          {percent(SCORE_AREA_WEIGHTS.business_jet.speed ?? 0)} of one in a business jet.
        </Note>
        <SmallPrint>
          The counters are saved as you fly and survive closing the app. Aircraft without a seatbelt sign skip that
          check, and the APU and flap checks apply only when your briefing states the restriction.
        </SmallPrint>
      </Section>
      <Section title="Turning checks off">
        <p>
          Some add-ons do not report their switches faithfully, and some evenings you just want to fly.{' '}
          <Crumb>Settings → Simulator → Flight scoring (FOQA)</Crumb> has five switches, all on to begin with: the
          seatbelt sign, the beacon, taxi speed, the overspeed and stall warnings together, and the APU and flap
          restrictions together.
        </p>
        <p>A check that is off records nothing. It cannot lower your score, and your employer never hears of it.</p>
        <Note>The landing and punctuality have no switch. They are what the score is.</Note>
      </Section>
      <Section title="From score to standing">
        <p>
          Par is {SCORE_REPUTATION_PAR}. Fly well above it and your standing rises, well below it and it falls, but
          never by more than {SCORE_REPUTATION_MAX_DELTA} at a time. No single flight makes a career, or ends one.
        </p>
        <Table head={['Flight score', 'Standing change']} rows={REPUTATION_BANDS} figuresFrom={1} />
        <SmallPrint>
          A flight with no recorded touchdown scores zero and leaves your standing alone, as there was no landing to
          judge.
        </SmallPrint>
      </Section>
      <Section title="The debrief">
        <p>
          Every flight keeps its report in the <Crumb>Logbook</Crumb>: the mark for each area, any warnings and findings
          with their seconds, the landing analysis, altitude and speed profiles, and a replay of the track that you can
          scrub through or speed up.
        </p>
        <Note>
          One landing is rated in three places. The logbook list colours the rate for a quick look, the landing card
          puts a word to it, and the score breakdown combines rate and load into a mark. Only the last one counts.
        </Note>
      </Section>
      <Section title="What your airline does with it">
        <p>
          Your employer reads every score. A run of weak flights earns a written warning and, if nothing improves,
          dismissal. Findings of the same kind add up to strikes, and strikes to fines. <ChapterCrumb id="inbox" />{' '}
          covers the letters you would get.
        </p>
      </Section>
    </>
  );
}
