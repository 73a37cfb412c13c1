/*
 * Supplies the manual's entries on exports, backups, resets, updates, scoring switches and the
 * handling of several careers. It has the same shape as the other question lists: static entries
 * whose Answer components are rendered on demand from shared layout pieces. Apart from the career
 * file's extension, the facts are typed into the prose, so intervals, counts and button names must
 * be kept in step with the program by hand. Several answers describe the same backup and import
 * rules from different sides and have to agree with each other.
 */
import { CAREER_ARCHIVE_EXTENSION } from '#shared/careers/careerArchive.ts';
import { Crumb } from '../kit/crumbs.tsx';
import { Bullet, Bullets, Step, Steps } from '../kit/lists.tsx';
import type { QuestionEntry } from '../questionEntry.ts';

/**
 * Menu paths inside Crumb are checked by the manual's test against the labels in the renderer's
 * sources, so a renamed label makes that test fail. Button names in bold get no such check: "Fly
 * this career", for instance, stands in two answers and must be changed in both. Tags such as
 * 'stkp' and 'excel' catch searches for words that the question does not contain.
 */
export const SETTINGS_QUESTIONS: QuestionEntry[] = [
  {
    id: 'export-to-tracker',
    q: 'How do I get my flights into another flight tracker?',
    tags: [
      'export',
      'volanta',
      'simtoolkitpro',
      'stkp',
      'tracker',
      'csv',
      'json',
      'spreadsheet',
      'excel',
      'logbook',
      'import',
    ],
    // The column names in italics are quoted for the reader to match in another program, so they
    // have to be spelled as the exported file's header spells them. Step numbers are passed in as
    // n, which means that inserting a step calls for renumbering those after it.
    Answer: () => (
      <>
        <p>
          <Crumb>Logbook → Export</Crumb> puts every completed flight in one file: <b>CSV</b> for trackers and
          spreadsheets, <b>JSON</b> for archives and your own scripts.
        </p>
        <Steps>
          <Step n={1}>
            Press <b>Export</b> at the top right of the <Crumb>Logbook</Crumb>.
          </Step>
          <Step n={2}>
            Choose <b>CSV</b> and a place to save it.
          </Step>
          <Step n={3}>
            Open your tracker’s import. In Volanta or SimToolkitPro, look in the settings or the logbook.
          </Step>
          <Step n={4}>
            Match the columns: <i>From ICAO</i> is the departure, <i>Block Time</i> the duration, and so on. Most
            trackers remember this for next time.
          </Step>
        </Steps>
        <p>
          Each flight brings its date, number, operator, aircraft, airports, times, distance, landing figures, fuel,
          score, payout and notes.
        </p>
        <Bullets>
          <Bullet>
            <b>All times are UTC,</b> whatever your display settings.
          </Bullet>
          <Bullet>
            <b>Block time appears twice:</b> in hours and minutes for you, and in plain minutes for importers.
          </Bullet>
          <Bullet>
            <b>It is a copy.</b> Your logbook is unchanged, and you can export as often as you like.
          </Bullet>
        </Bullets>
        <p>
          Trackers have no common format, so the file is wide and plainly labelled, and anything that reads CSV can use
          it. Text that a spreadsheet would take for a formula gets an apostrophe in front.
        </p>
        <p>
          An export is not a backup. To keep the career itself, use <Crumb>Settings → Danger zone</Crumb>.
        </p>
      </>
    ),
  },
  {
    id: 'automatic-backups',
    q: 'When does Velantra make a backup by itself?',
    tags: ['backup', 'automatic', 'rotation'],
    // The routine copy has two triggers, and the earlier one wins. With the last copy 15 days old
    // and only two flights flown since, the next flight brings a copy without waiting for the
    // fifth. "Three occasions" has to match the bullets below it.
    Answer: () => (
      <>
        <p>On three occasions:</p>
        <Bullets>
          <Bullet>
            <b>As routine,</b> for a new pilot and every five completed flights, or with your next flight once the last
            copy is two weeks old.
          </Bullet>
          <Bullet>
            <b>Before an upgrade</b> that changes the way careers are stored.
          </Bullet>
          <Bullet>
            <b>Before a deletion,</b> as a career file that you can import again.
          </Bullet>
        </Bullets>
        <p>Each kind is kept separately, so routine copies never crowd out the one from before an upgrade.</p>
        <p>The routine goes by flights because those are what you stand to lose.</p>
      </>
    ),
  },
  {
    id: 'move-to-new-pc',
    q: 'How do I move my career to another computer?',
    tags: ['transfer', 'import'],
    // The crumb with three parts is checked most strictly: "Danger zone" must be a label in the
    // settings panel list, and "Back up career" a label somewhere in the settings sources. A path
    // that does not start with Settings, such as "Careers → Import career", only needs each part
    // to exist somewhere.
    Answer: () => (
      <Steps>
        <Step n={1}>
          On the old one, use <Crumb>Settings → Danger zone → Back up career</Crumb> and put the file where the new one
          can reach it.
        </Step>
        <Step n={2}>Install Velantra on the new one.</Step>
        <Step n={3}>
          Use <Crumb>Careers → Import career</Crumb>, choose an empty slot and press <b>Fly this career</b>.
        </Step>
      </Steps>
    ),
  },
  {
    id: 'backup-refused',
    q: 'Why will my career file not import?',
    tags: ['import', 'restore', 'refused', 'integrity'],
    // The closing promise holds only while the import checks test rules that the program itself
    // keeps at all times. A new check on something that an ordinary career can break would make an
    // unedited file fail and turn this sentence false.
    Answer: () => (
      <>
        <p>The message gives one of four reasons:</p>
        <Bullets>
          <Bullet>
            <b>It has been changed</b> since it was exported.
          </Bullet>
          <Bullet>
            <b>It is inconsistent.</b> The ledger and the balance disagree, or the level and the miles do, or it holds
            something that Velantra never writes. That is the mark of a career edited by hand.
          </Bullet>
          <Bullet>
            <b>It is from a newer version.</b> Update Velantra first.
          </Bullet>
          <Bullet>
            <b>It is damaged,</b> by a bad copy or a failing disk. Try copying it again.
          </Bullet>
        </Bullets>
        <p>The checks test only what Velantra always keeps true, so an untouched career is not refused by mistake.</p>
      </>
    ),
  },
  {
    id: 'switch-during-flight',
    q: 'Can I switch careers with a flight open?',
    tags: ['careers', 'switch', 'in flight'],
    // What matters is whether the flight has started, not whether one is held: a flight in
    // briefing can wait in its career, a running one cannot. Importing is exempt because it fills
    // an empty slot and leaves the open career alone.
    Answer: () => (
      <p>
        Not once it has started: finish or cancel it first. Only a damaged career lets you go at any time. A flight
        still in briefing is no obstacle, and will be there when you come back. Importing is always allowed, since it
        only fills an empty slot.
      </p>
    ),
  },
  {
    id: 'reset-career-scope',
    q: 'What exactly does Reset career destroy?',
    tags: ['reset', 'wipe', 'danger'],
    // The second paragraph has to agree with the answer on what careers share: settings, SimBrief
    // ID and hangar belong to no single career, so resetting one leaves them in place. The number
    // of safety copies kept is repeated in the answer on undoing a reset.
    Answer: () => (
      <>
        <p>
          Everything that pilot had: level, miles, standing, money, ratings, employer, roster, aircraft, charter board,
          ledger, logbook, history and mail.
        </p>
        <p>
          It leaves your settings, SimBrief ID and hangar, your other careers, every automatic backup and every career
          file you have saved.
        </p>
        <p>
          A safety copy is written first, and you are shown its path. <b>Import career</b> on the Careers page reads it.
          The three newest are kept.
        </p>
      </>
    ),
  },
  {
    id: 'undo-a-reset',
    q: 'I reset my career by mistake. Can I get it back?',
    tags: ['reset', 'undo', 'mistake', 'recover', 'restore', 'import'],
    // The full stop before the extension is typed here, so the constant must come without one:
    // 'abc' prints ".abc", while '.abc' would print two stops. The file name prefix "before-reset"
    // is plain text and has to match what the reset writes. Recovery goes through an empty slot,
    // which leaves the freshly reset pilot untouched until the player deletes it.
    Answer: () => (
      <>
        <p>Almost certainly. The reset saved a career file before it cleared anything.</p>
        <Steps>
          <Step n={1}>
            Go to <Crumb>Careers → Import career</Crumb>.
          </Step>
          <Step n={2}>
            In that career’s backups folder, pick the newest file whose name begins <b>before-reset</b>. You see who is
            inside before anything changes.
          </Step>
          <Step n={3}>
            Import it into an empty slot and press <b>Fly this career</b>. You can then delete the new pilot from its
            card.
          </Step>
        </Steps>
        <p>
          The path was shown when the reset finished, which is the easiest way to find it. Otherwise, search your
          computer for files ending in <code>.{CAREER_ARCHIVE_EXTENSION}</code>.
        </p>
        <Bullets>
          <Bullet>
            <b>Only three are kept,</b> so a fourth reset removes the oldest.
          </Bullet>
          <Bullet>
            <b>There may be none</b> if there was no pilot yet or the file could not be written. The reset will have
            told you.
          </Bullet>
        </Bullets>
      </>
    ),
  },
  {
    id: 'app-restored-backup',
    q: 'Velantra says it restored a backup. What happened?',
    tags: ['corruption', 'recovery', 'startup'],
    // The estimate of the loss follows from the routine of one copy every five flights. If the
    // last copy was made after flight 10 and the file breaks after flight 13, three flights are
    // gone. It can be more when the newest copy is itself unusable and an older one has to serve.
    Answer: () => (
      <>
        <p>
          Your career’s file was damaged, perhaps by a power cut or a failing disk, so the newest usable backup took its
          place. The damaged file has been kept in case anything can be rescued.
        </p>
        <p>
          You may have lost what you flew since that backup, usually a few flights at most. No other kind of start-up
          failure rolls anything back.
        </p>
      </>
    ),
  },
  {
    id: 'update-blocking',
    q: 'How do updates install, and can one stop me flying?',
    tags: ['update', 'mandatory', 'restart'],
    // The {' '} keeps a space between the sentence and the Crumb on the next line, since JSX
    // removes the line break there.
    Answer: () => (
      <>
        <p>
          Mostly you will not notice. They download in the background and install when you quit.{' '}
          <Crumb>Settings → Account</Crumb> has the version, the release notes and <b>Restart and update</b>.
        </p>
        <p>
          An important one asks to be installed first and gives its reason, but <b>Play anyway</b> lets you carry on. A
          flight is never interrupted: you get a reminder for after landing.
        </p>
        <p>Careers, logbook and backups are not touched.</p>
      </>
    ),
  },
  {
    id: 'settings-that-change-scoring',
    q: 'Which settings change how I am scored?',
    tags: ['scoring', 'foqa', 'settings'],
    // The list counts as five because "overspeed and stall warnings" is one switch and "APU and
    // flap restrictions" another. The manual's test expects the crumb "Settings → Simulator" to be
    // found somewhere in the rendered text, and this answer supplies it.
    Answer: () => (
      <>
        <p>
          Only the five <b>Flight scoring</b> switches under <Crumb>Settings → Simulator</Crumb>: seatbelt sign, beacon
          light, taxi speed, overspeed and stall warnings, and APU and flap restrictions. All are on by default.
        </p>
        <p>A check that is off costs no points and earns no strikes, on a check ride as on any other flight.</p>
        <p>The landing and punctuality have no switch. Units, theme and alerts change only what you see.</p>
      </>
    ),
  },
  {
    id: 'careers-what-is-shared',
    q: 'What do my careers share, and what is kept apart?',
    tags: ['careers', 'slots', 'switch', 'settings', 'hangar'],
    // The hangar is shared by simulator, not by career: two MSFS careers see the same aircraft,
    // while an X-Plane career beside them sees another hangar. Anything moved between the two
    // paragraphs also changes what the reset answer may say.
    Answer: () => (
      <>
        <p>
          Each has its own pilot, logbook, money, fleet, ratings, standing, employer, roster and mail. Switching swaps
          the lot.
        </p>
        <p>
          They share your settings, your SimBrief ID and the hangar. There is one hangar for each simulator and each
          career remembers which it flies in, so an MSFS career and an X-Plane career each see the right aircraft.
        </p>
      </>
    ),
  },
  {
    id: 'careers-share-with-friend',
    q: 'How do I give my career to another pilot?',
    tags: ['careers', 'share', 'export', 'import', 'friend'],
    // Sharing works by copying, through the same import as a move to another computer. The
    // friend's career and the original part ways from then on, and neither sees the other's
    // flights.
    Answer: () => (
      <Steps>
        <Step n={1}>
          Under <Crumb>Careers</Crumb>, press the download button on its card and save the file.
        </Step>
        <Step n={2}>Send it however you like.</Step>
        <Step n={3}>
          They use <Crumb>Careers → Import career</Crumb> and an empty slot. Whatever they do to your landing average,
          your copy will never know.
        </Step>
      </Steps>
    ),
  },
];
