/*
 * Renders the Settings chapter: the panels, the options worth knowing, careers, backups, damaged
 * files, reset and updates. Arrays at the top hold the rows and lists, and `SettingsChapter` sets
 * them between its paragraphs. `CareerFileSections` is placed in the middle, so that importing is
 * explained before the sections on damage and reset rely on it. `MAX_CAREERS` is the one figure
 * read from code; the other counts are written out as words and have to be kept right by hand.
 */
import { MAX_CAREERS } from '#shared/careers/careerSlots.ts';
import { Lede, Note, Section, SmallPrint } from '../kit/blocks.tsx';
import { Column, Columns } from '../kit/columns.tsx';
import { Crumb } from '../kit/crumbs.tsx';
import { Bullet, Bullets } from '../kit/lists.tsx';
import { Table } from '../kit/Table.tsx';
import { CareerFileSections } from './CareerFileSections.tsx';

/**
 * One row for each panel, and the text above the table says "Eight panels", so adding or removing
 * a row means changing that word too. The names "Account" and "Danger zone" are repeated in crumbs
 * further down and in other chapters, so a renamed panel has to be changed in all those places.
 */
const PANEL_CONTENTS = [
  ['Account', 'Your version, its updates and whether usage data is shared.'],
  ['Pilot profile', 'Name, nationality, photo, home base and SimBrief ID.'],
  ['Simulator', 'How Velantra connects, the two automations and the scoring switches.'],
  ['Hangar', 'The aircraft installed in your simulator.'],
  ['Units & display', 'Units, time and date formats, currency, theme and keeping the display awake.'],
  ['Alerts', 'Desktop notifications, and how long pop-ups stay.'],
  ['Danger zone', 'Backing up this career, and resetting it.'],
  ['About', 'The version, the legal documents and where the data comes from.'],
];

/**
 * The introduction speaks of three occasions, one for each row. The routine row combines two
 * triggers: a steady pilot gets a copy after flights 5, 10 and 15, while one who has flown only
 * twice since a copy made two weeks ago gets the next after the following flight. The last row is
 * the one that promises a career file, and so something the reader can import.
 */
const BACKUP_KINDS = [
  [
    'Routine',
    'For a new pilot, after every fifth completed flight, and after any flight when the last copy is two weeks old.',
  ],
  ['Before an upgrade', 'Whenever an update has to change the way careers are stored.'],
  ['Before a delete', 'Just before a career is deleted, as a career file that you can import.'],
];

/**
 * Plain strings, not pairs, because they become bullets and not table rows. Each one is also the
 * React key of its bullet, so a text may appear only once in the list.
 */
const GONE = [
  'The pilot, with level, miles, standing and money',
  'Every licence and rating',
  'Your employer and roster',
  'Your aircraft and the used market',
  'The charter board, ledger, logbook and career history',
  'All mail, including any still on its way',
];
/**
 * The counterpart of `GONE`: whatever a reset touches should be in one list and not in both.
 * "Hangar" here means the aircraft installed in the simulator, which are shared by all careers,
 * while "Your aircraft" in `GONE` are those that the career owns.
 */
const KEPT = [
  'Your other careers',
  'Every setting, from units to the simulator link',
  'Your SimBrief ID and hangar',
  'Every automatic backup',
  'Every career file you have saved',
];

/**
 * Gives both halves of the comparison the same build, so they differ only in title and items. It
 * returns a `Column` and therefore needs `Columns` around it to stand beside its twin.
 */
function ResetOutcome({ title, items }: { title: string; items: readonly string[] }) {
  // The two columns need 15rem each and a 1rem gap, so they stand side by side from 31rem of width
  // and stack below that, with "Gone" on top.
  return (
    <Column title={title}>
      <Bullets>
        {items.map((item) => (
          <Bullet key={item}>{item}</Bullet>
        ))}
      </Bullets>
    </Column>
  );
}

/**
 * Reads none of the player's settings. Phrases such as "on by default" describe the state of a new
 * installation, not what is switched on at the moment, so the chapter looks the same to everyone.
 */
export function SettingsChapter() {
  // Words in bold are button labels, option names or text that the reader has to type, such as
  // RESET, so they must match the screens letter for letter. The full stop alone on a line after
  // `Import career` leaves no gap, because JSX removes white space that contains a line break. The
  // paragraphs on a career that will not open give the fallbacks in order: newest working backup,
  // the career as it is, another career, then a free slot. Keep that order when editing, since
  // each step applies only if the one before it fails.
  return (
    <>
      <Section title="Settings">
        <Lede>
          Eight panels run down the left of the Settings page. There is no save button to forget: a switch takes effect
          the moment you move it.
        </Lede>
        <Table head={['Panel', 'Holds']} cols={[0.7, 1.8]} rows={PANEL_CONTENTS} />
      </Section>
      <Section title="The ones worth knowing about">
        <Bullets>
          <Bullet>
            <b>Auto-start flight</b> and <b>Auto-complete on parking</b> are both on by default. The start and end
            buttons work either way.
          </Bullet>
          <Bullet>
            <b>Flight scoring.</b> Five switches, all on. A check that is off counts neither in your score nor with your
            employer. The landing and punctuality always count.
          </Bullet>
          <Bullet>
            <b>Keep display awake during flight</b> is off by default. It acts only from the start of a flight to its
            end, so browsing the boards leaves your power settings alone.
          </Bullet>
          <Bullet>
            <b>Units.</b> Choosing metres leaves flight levels as flight levels. Choosing Fahrenheit changes decoded
            weather, while a raw report stays as it was issued. Currency changes the symbol and never the amount.
          </Bullet>
          <Bullet>
            <b>Desktop notifications</b> appear only while Velantra is in the background, and several at once are
            merged. Pop-ups inside the app cannot be switched off, but you can shorten them or have them wait for you.
            They hold back during a debrief, a question or the tour.
          </Bullet>
        </Bullets>
      </Section>
      <Section title="Careers">
        <Lede>
          You can keep {MAX_CAREERS} careers on one computer, each with its own pilot, logbook, money, fleet, ratings,
          standing and mail. Be a long-haul captain during the week and a bush pilot on Sundays. They are under{' '}
          <Crumb>Careers</Crumb>, among the icons below the main menu.
        </Lede>
        <Bullets>
          <Bullet>
            <b>Fly this career</b> switches to it and opens its dashboard. You must finish or cancel a flight that has
            started. One still in briefing simply waits with its career.
          </Bullet>
          <Bullet>
            <b>Start a new career</b> in an empty slot asks only about the pilot: name, path and home base. The tour is
            skipped unless you tick <b>Show me around again</b>. You get the starter checklist and its bonus either way.
          </Bullet>
          <Bullet>
            <b>Settings are shared:</b> units, theme, connection, scoring switches, alerts, your SimBrief ID and the
            hangar. What happens in a career stays in it.
          </Bullet>
          <Bullet>
            <b>Each career remembers its simulator</b> and selects it again when opened. Each simulator has its own
            hangar, so an MSFS career never sees your X-Plane aircraft.
          </Bullet>
          <Bullet>
            <b>Delete career</b> frees a slot once you have typed the pilot’s name, and saves a career file to the
            backups folder first. A damaged career leaves only a bare copy, which cannot be imported, so try to open it
            first. To delete the open career, open another.
          </Bullet>
        </Bullets>
      </Section>
      <Section title="Automatic backups">
        <p>Velantra copies your career on three occasions, without being asked.</p>
        <Table head={['Kind', 'When']} cols={[0.7, 1.8]} rows={BACKUP_KINDS} />
        <p>
          Each kind keeps its own newest copies, so a busy week of routine backups never pushes out the one made before
          an upgrade.
        </p>
        <SmallPrint>
          Routine copies go by flights first and days second, because flights are what you would mind losing.
        </SmallPrint>
      </Section>
      <CareerFileSections />
      <Section title="When a career will not open">
        <p>
          If Velantra finds that a career’s file is damaged as it opens it, it restores the newest backup that works and
          tells you so. The damaged file is set aside, not deleted. Damage that shows later is reported at once, and the
          backup is restored the next time that career opens, so restart before you fly on.
        </p>
        <p>
          With no backup to restore, the career opens as it is if it can, and otherwise another of your careers does. If
          you have no other, a free slot opens for a new pilot, where <b>Switch career</b> leads to <b>Import career</b>
          . If a career keeps crashing a screen, press <b>Open Careers</b> on the error screen to leave it. You may
          leave a damaged career even with a flight in the air.
        </p>
        <p>
          Your settings and hangar are kept in a file of their own, which has no backup. If that one is damaged, it is
          set aside, they start afresh, and you are told. Every career is found again.
        </p>
        <Note>
          That is the only time anything is rolled back for you. After any other failure the career is left as it is,
          because quietly returning to last week would hide the fault and cost you flights.
        </Note>
      </Section>
      <Section title="Reset career">
        <p>
          Under <Crumb>Settings → Danger zone</Crumb>, type <b>RESET</b> to empty the open career and set up a new pilot
          in the same slot.
        </p>
        <Columns>
          <ResetOutcome title="Gone" items={GONE} />
          <ResetOutcome title="Kept" items={KEPT} />
        </Columns>
        <p>
          First, the career is saved as an ordinary career file in the backups folder, and you are shown where.{' '}
          <b>Import career</b> on the Careers page reads it like any other. Only the three newest are kept, so a fourth
          reset drops the oldest.
        </p>
        <Note>There is no undo button. If you care about a career, save a copy somewhere of your own as well.</Note>
      </Section>
      <Section title="Updates">
        <p>
          The installed app downloads updates in the background and applies them when you next quit, without asking.{' '}
          <Crumb>Settings → Account</Crumb> shows your version, the last check and the release notes, and offers{' '}
          <b>Restart and update</b> when one is ready.
        </p>
        <p>
          An important update may ask to be installed before you go on, and will say why. <b>Play anyway</b> always gets
          you past it. During a flight it is no more than a line at the top of the window, to be dealt with after
          landing.
        </p>
        <SmallPrint>An update replaces the program. Your careers, logbook and backups stay as they are.</SmallPrint>
      </Section>
    </>
  );
}
