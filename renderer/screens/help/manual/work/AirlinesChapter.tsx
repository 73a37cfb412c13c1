/*
 * Renders the manual chapter on airline employment, following a contract from the hiring
 * requirements through signing and pay to resignation, switching and dismissal. Fixed rows for the
 * requirements sit at module level, while the rows on leaving costs are built during rendering
 * because they need the currency formatter. Penalties, bond terms and pay rates come from the
 * shared balancing constants and flow into both tables and prose. The sentences around them
 * describe how the rules work and do not follow a change in that logic by themselves.
 */
import { useFormat } from '#renderer/format/useFormat.ts';
import {
  BOND_AMORTIZATION_HOURS,
  SALARY_AIRLINE_LEVEL_RATE,
  SALARY_PILOT_LEVEL_RATE,
  TRAINING_BOND_RATIO,
} from '#shared/balancing/employment.ts';
import {
  RESIGN_PENALTY,
  RESIGN_REPUTATION_FORGIVEN_HOURS,
  RESIGN_REPUTATION_HIT,
} from '#shared/balancing/penalties.ts';
import { Lede, Note, Section } from '../kit/blocks.tsx';
import { ChapterCrumb, Crumb } from '../kit/crumbs.tsx';
import { percent } from '../kit/figures.ts';
import { Bullet, Bullets, Step, Steps } from '../kit/lists.tsx';
import { Table } from '../kit/Table.tsx';

/**
 * Each row has three cells, in the order of the head given to the table below: gate, requirement,
 * where the reader sees it. A cell added here needs a matching heading and column width. The rows
 * contain no formatted values, so they can be created once when the module loads instead of on
 * every render. The section title says "Three gates", so a fourth row would make it wrong.
 */
const GATES = [
  [
    'Level',
    'Your level is at least the carrier’s minimum.',
    'Listed on the hiring board. There is no “Apply” until you meet it.',
  ],
  [
    'Ratings',
    'A rating in every class on the way up to the carrier’s lowest.',
    'Listed on the hiring board. There is no “Apply” until you hold them.',
  ],
  [
    'Standing',
    'A reputation to match the carrier’s rank. The smaller ones ask for none.',
    'Shown beside a carrier that you fall short of, which stays locked.',
  ],
];

/**
 * Takes no props: what varies in the output comes from the formatter and the balancing constants.
 * Derived values are prepared above the return so that the same figure can appear in a table and
 * in a sentence without being worked out twice.
 */
export function AirlinesChapter() {
  // As a hook, this has to run unconditionally at the top of the component, and it cannot move to
  // module level. That is why the rows depending on it are built inside the function.
  const format = useFormat();
  // Formatted once and used twice, in the leaving table and in the sentence above it, so the two
  // amounts cannot differ. It must be declared before leavingCosts, which reads it immediately.
  const severance = format.currency(RESIGN_PENALTY);
  // Rows follow the order component, amount, how it fades. The three fade differently: severance
  // stays constant, the bond shrinks in proportion to hours flown with the carrier, and the loss
  // of standing shrinks until its own limit is reached. By the wording of the bond row, flying
  // half of BOND_AMORTIZATION_HOURS leaves half of the bond. The bond is a share of a rating's
  // price, so it is shown as a percentage; no single sum would fit every carrier.
  const leavingCosts = [
    ['Severance', severance, 'It does not. The sum is the same after a week or a decade.'],
    [
      'Training bond',
      `${percent(TRAINING_BOND_RATIO)} of the first rating’s price in the carrier’s lowest class`,
      `Falls steadily to nothing over ${BOND_AMORTIZATION_HOURS} block hours with the carrier.`,
    ],
    [
      'Standing',
      `Up to ${RESIGN_REPUTATION_HIT} points: the sooner you leave, the more`,
      `Gone after ${RESIGN_REPUTATION_FORGIVEN_HOURS} hours.`,
    ],
  ];

  // Sections follow the order in which a pilot meets the rules, and later ones rely on earlier
  // ones: "Switching" refers back to the costs under "Leaving". In the pay section, the carrier's
  // increase counts levels above 1, so a minimum of 5 adds four times SALARY_AIRLINE_LEVEL_RATE to
  // both the distance rate and the landing bonus, and a minimum of 1 adds nothing. The pilot's
  // level affects the distance rate alone, and it is the level stored at signing or at the last
  // accepted renegotiation, not the current one.
  return (
    <>
      <Section title="Signing on">
        <Lede>
          An airline offers you a roster, pay that grows with its rank and your seniority and, if you need one, a type
          rating at its expense. In return you fly what you are given, keep your record clean and pay for the privilege
          of leaving early.
        </Lede>
        <p>
          <Crumb>Contracts</Crumb> is the hiring board. <Crumb>Airlines</Crumb> is where you do your homework: fleets,
          hubs and who flies the type you have your eye on.
        </p>
      </Section>

      <Section title="Three gates, all in plain sight">
        <Table head={['Gate', 'What it asks', 'How you find out']} cols={[0.7, 1.5, 1]} rows={GATES} />
        <Note>
          Standing is the odd one out, because you can lose it. Levels and ratings are yours for good, but a run of poor
          flights can shut a door that was open last week. See <ChapterCrumb id="reputation" />.
        </Note>
      </Section>

      <Section title="Why they do not ask for their own type">
        <p>
          A carrier wants the classes <i>below</i> the lowest one it operates. That one it is prepared to teach you. A
          turboprop airline, for instance, asks only for the piston ratings.
        </p>
        <Note>
          If you are already rated on anything in the fleet, the carrier has nothing to teach, so there is no training
          and no bond. That makes leaving far cheaper. Pilots who expect to move on do well to arrive rated.
        </Note>
      </Section>

      <Section title="Applying">
        <Steps>
          <Step n={1}>
            Open <Crumb>Contracts</Crumb> and choose <b>Open for me</b>, which lists only the carriers whose
            requirements you meet.
          </Step>
          <Step n={2}>
            Pick one and press <b>Apply</b>.
          </Step>
          <Step n={3}>
            The reply comes to your inbox: an offer with the contract attached, or a rejection that says where you fell
            short.
          </Step>
          <Step n={4}>
            Open the contract from the offer. Read the hourly rate and the landing bonus, choose a base if there is more
            than one hub, tick the box and sign.
          </Step>
        </Steps>
        <Note>
          While a carrier’s reply is in your inbox, the same application only brings back the same letter. After a
          rejection, archive it and change something before you try again.
        </Note>
      </Section>

      <Section title="The moment you sign">
        <Bullets>
          <Bullet>
            <b>You move to your base,</b> at once and for nothing. Any aircraft you own stay where they are.
          </Bullet>
          <Bullet>
            <b>Training is arranged, if you need it.</b> When you can fly nothing in the fleet, a letter lists the
            ratings within your reach. The carrier pays for the course you choose, and the rating is yours when you pass
            its check ride. Many carriers hire below the level of their easiest course. The schedule page then says what
            you lack, and the letter comes once a course is open; fly charters until it does.
          </Bullet>
          <Bullet>
            <b>Your first block is built</b> on the schedule page: now if you are rated, and otherwise when you pass.
          </Bullet>
          <Bullet>
            <b>Your pay level is fixed</b> at the level you have today. The next section explains why that matters.
          </Bullet>
        </Bullets>
      </Section>

      <Section title="How the pay works">
        <p>
          A leg pays a rate for the distance plus a flat landing bonus. A grander carrier raises both, by{' '}
          {percent(SALARY_AIRLINE_LEVEL_RATE)} of the base for each level that its minimum lies above 1. Your own level
          raises only the distance rate, by {percent(SALARY_PILOT_LEVEL_RATE)} a level.
        </p>
        <Note>
          The level in that sum is your <b>pay level</b>, which is set when you sign and takes no notice of later
          level-ups. At each new rank your employer offers to renegotiate, and accepting brings it up to date. Decline,
          and you stay on the old rate until the next rank’s offer, which catches up in full.
        </Note>
      </Section>

      <Section title="Leaving">
        <p>Resigning costs a severance of {severance}, whatever is left of your training bond, and some standing.</p>
        <Table head={['Component', 'Amount', 'How it fades']} cols={[0.8, 1, 1.2]} rows={leavingCosts} />
        <p>
          There are two cheap ways out: fly off the bond, which takes {BOND_AMORTIZATION_HOURS} hours, or never take the
          carrier’s training. Only one way costs no money at all, and that is to resign before you have flown a leg or
          been granted a rating. Even then you lose {RESIGN_REPUTATION_HIT} points of standing. Word gets round.
        </p>
        <Note>Only hours flown for the airline reduce the bond. A month on the beach leaves it exactly as it was.</Note>
      </Section>

      <Section title="Switching">
        <p>
          Signing with another carrier is a resignation and a signature in one stroke, and you settle with the old
          employer as above. If you are holding one of its legs, that is cancelled first and the cancellation penalty
          goes on top. Finish the leg, then sign.
        </p>
      </Section>

      <Section title="Being let go">
        <p>
          Dismissal is the one exit that is entirely free: no severance, no bond and no loss of standing. It comes as a
          letter, and your employment ends when you acknowledge it. Leaving the letter unanswered does nothing for the
          record that prompted it.
        </p>
      </Section>
    </>
  );
}
