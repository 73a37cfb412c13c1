/*
 * Renders the troubleshooting chapter: symptom tables first, then what to capture, what is normal
 * and where to get help. The rows come from `symptoms.ts`, partly as constants and partly from
 * functions that take the formatters. `TroubleshootingChapter` fetches the formatters once and
 * hands them to those functions, and `Symptoms` puts every set of rows into the same kind of card.
 */
import { useFormat } from '#renderer/format/useFormat.ts';
import { ExternalLinkText } from '#renderer/ui/ExternalLinkText.tsx';
import { Lede, Note, Section } from '../kit/blocks.tsx';
import { Crumb } from '../kit/crumbs.tsx';
import { Bullet, Bullets } from '../kit/lists.tsx';
import { Table } from '../kit/Table.tsx';
import { boardSymptoms, CONNECTION_SYMPTOMS, controlSymptoms, SCORING_SYMPTOMS } from './symptoms.ts';

/**
 * Rows are pairs of symptom and likely cause. The type is a mutable `string[][]`, narrower than
 * what `Table` accepts, so a list declared `readonly` or `as const` would not compile here.
 */
function Symptoms({ title, rows }: { title: string; rows: string[][] }) {
  // Shares of 1 and 1.6 give the symptom about 38% of the width and the cause 62%.
  return (
    <Section title={title}>
      <Table head={['Symptom', 'Most likely']} cols={[1, 1.6]} rows={rows} />
    </Section>
  );
}

export function TroubleshootingChapter() {
  // A hook may be called only while a component or another hook runs. The row builders are
  // ordinary functions, so the result is fetched here and passed to them. Their rows are built
  // anew on each render and cannot move to the top of the module like the constant ones.
  const format = useFormat();
  // "Things that are not broken" is kept apart from the symptom tables because its entries
  // describe intended behaviour and have no cause to look up.
  return (
    <>
      <Section title="Where to begin">
        <Lede>
          Most trouble is one of three things: the simulator is not sending data yet, the aircraft is not where Velantra
          expects it, or a board is older than you think. Treat what follows as a quick reference handbook. Find the
          symptom and read across.
        </Lede>
      </Section>
      <Symptoms title="Connection" rows={CONNECTION_SYMPTOMS} />
      <Symptoms title="Controls that will not press" rows={controlSymptoms(format)} />
      <Symptoms title="Boards and progression" rows={boardSymptoms(format)} />
      <Symptoms title="Scoring" rows={SCORING_SYMPTOMS} />
      <Section title="What you can capture">
        <Bullets>
          <Bullet>
            <b>The status pill</b> in the title bar. Hover over it for the status, the kind of link and the age of the
            latest data. An age that keeps growing means that the data has stopped.
          </Bullet>
          <Bullet>
            <b>The Bridge’s window,</b> if you use one. It shows which half of the link is working, and its log lists
            the network addresses it found at start-up.
          </Bullet>
          <Bullet>
            <b>Your version,</b> under <Crumb>Settings → Account</Crumb>, and the exact words of any message.
          </Bullet>
        </Bullets>
      </Section>
      <Section title="Things that are not broken">
        <Bullets>
          <Bullet>
            <b>NO DATA on an aircraft page.</b> That figure has not been recorded for the type.
          </Bullet>
          <Bullet>
            <b>An Airworthy badge that never changes.</b> There is no maintenance to change it.
          </Bullet>
          <Bullet>
            <b>An accepted contract past its deadline.</b> The deadline was for taking the job. Once it is yours, it
            waits.
          </Bullet>
          <Bullet>
            <b>Fewer hours with your employer than in your logbook.</b> They count only your present contract.
          </Bullet>
          <Bullet>
            <b>A used aircraft at a field too short for it.</b> Listings ignore runway length. Have it ferried, and do
            not ask how.
          </Bullet>
        </Bullets>
      </Section>
      <Section title="Still stuck">
        <p>
          Use <b>Report a bug</b> on the <Crumb>Help</Crumb> page. Say what you expected, what happened instead and
          whether your simulator runs on this computer or another. That last detail alone settles a good many connection
          problems.
        </p>
        <Note>
          If you are tempted to reset your career as a repair, back it up first under{' '}
          <Crumb>Settings → Danger zone</Crumb>.
        </Note>
      </Section>
      <Section title="Elsewhere">
        <Bullets>
          <Bullet>
            <ExternalLinkText href="https://www.simbrief.com">SimBrief</ExternalLinkText> is the flight-planning
            service. An account is free, and every filed time and fuel figure comes from it.
          </Bullet>
          <Bullet>
            <ExternalLinkText href="https://ourairports.com">OurAirports</ExternalLinkText> is a source of the airport
            and runway data.
          </Bullet>
        </Bullets>
      </Section>
    </>
  );
}
