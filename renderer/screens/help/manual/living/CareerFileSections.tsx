/*
 * Renders the sections on career files: saving, importing and sharing them, the ready-made
 * careers, the logbook export, moving computers and refusals. They come back in a fragment, so
 * they take their place among the cards of the chapter that includes them. Nothing is passed in,
 * calculated or formatted. The text and the two arrays of table rows are fixed, so a change in how
 * the app treats these files has to be carried over here by hand.
 */
import { Note, Section, SmallPrint } from '../kit/blocks.tsx';
import { Crumb } from '../kit/crumbs.tsx';
import { Bullet, Bullets, Step, Steps } from '../kit/lists.tsx';
import { Table } from '../kit/Table.tsx';

/**
 * Each row is a format and its use, in the order of the `head` given to the table below. Only the
 * position ties a text to its column, and the inferred type `string[][]` does not check the
 * length, so a row with one text would compile and show an empty cell.
 */
const EXPORT_FORMATS = [
  ['CSV', 'Flight trackers and spreadsheets. If in doubt, this one.'],
  ['JSON', 'Archives and your own scripts, with every field of every row.'],
];

/**
 * Pairs a refusal with its meaning. The wording is typed here and not imported, so a message that
 * is reworded elsewhere has to be reworded here too, or readers will not find it in the table. The
 * first two rows explain a file whose content is wrong; the last two also tell the reader what to
 * do next.
 */
const REFUSALS = [
  ['It has been changed since export', 'The file was altered after Velantra wrote it.'],
  [
    'It did not pass its consistency check',
    'It contradicts itself: the ledger does not add up to the balance, or the level does not fit the miles. Or it holds something that Velantra never writes.',
  ],
  ['Saved by a newer version', 'Update Velantra, then import it again.'],
  ['It is damaged', 'It is corrupt rather than edited. Try another copy.'],
];

/**
 * Takes no props and calls no hooks, so it can be placed anywhere that a `Section` can. It adds no
 * wrapper or spacing of its own: the gap between its cards is left to whatever surrounds the
 * fragment.
 */
export function CareerFileSections() {
  // JSX drops a line break between text and an element, so the explicit `{' '}` before a `Crumb`
  // or an `i` is what keeps the words apart; without it the export paragraph would read "in
  // theLogbook". The two `Steps` lists count separately, each from 1. The refusal table splits 0.9
  // to 1.6, so its columns take 36% and 64%. The paragraph on exported rows names fields and
  // headings literally, so it has to follow any change to the export's columns.
  return (
    <>
      <Section title="Career files">
        <p>
          One file holds a whole career: pilot, ratings, fleet, logbook, mail, finances, even the jobs on the boards.
          Save the open career under <Crumb>Settings → Danger zone</Crumb>, or any career with the download button on
          its card under <Crumb>Careers</Crumb>.
        </p>
        <Steps>
          <Step n={1}>
            Press <b>Back up career</b>, or the download button, and choose where the file goes.
          </Step>
          <Step n={2}>
            To read one, press <b>Import career</b> on the Careers page. You see the pilot, level, hours, balance and
            date before anything changes.
          </Step>
          <Step n={3}>
            Import it into an empty slot, beside your other careers, and press <b>Fly this career</b>.
          </Step>
        </Steps>
        <p>
          The same file is how you share a career. Your friend imports it and carries on with their own settings and
          hangar, and from then on the two pilots lead separate lives.
        </p>
        <Note>An import never replaces a career. If every slot is taken, free one first.</Note>
      </Section>
      <Section title="Ready-made careers">
        <p>
          If you would rather not start at the bottom, <Crumb>Careers → Career library</Crumb> has pilots who are
          already under way. Leonor Seixas flies an A320neo out of Lisbon, one level short of her command. Maëlle Rochat
          keeps a Citation and a packed bag in Geneva. Walt Kittredge has Alaska and a Beaver older than he is. Each
          comes with ratings, a level and hours, an employer or an aircraft, a recent logbook and one flight briefed and
          waiting.
        </p>
        <Bullets>
          <Bullet>
            Start one from the library, from an empty slot or from the setup wizard. It takes a free slot and opens at
            once.
          </Bullet>
          <Bullet>
            You fly under the name you gave the wizard, or else the pilot’s own. Name and photo can be changed in
            Settings.
          </Bullet>
          <Bullet>
            Your first letter sums up the file: rank, employer, hours, ratings, money and the waiting flight. Earlier
            hours appear in the logbook as one <b>Brought forward</b> line.
          </Bullet>
          <Bullet>
            Each row shows whether the aircraft is in your hangar, covered by a relative or not installed. Filter by
            kind of flying or by what your hangar can fly, or search for a pilot, airline, aircraft or airport.
          </Bullet>
          <Bullet>
            The careers that come with Velantra need no connection. Any other is downloaded when you start it, and works
            offline from then on.
          </Bullet>
        </Bullets>
      </Section>
      <Section title="Taking your logbook to another tracker">
        <p>
          A career file is only good for Velantra. For a flight tracker or a spreadsheet, press <b>Export</b> in the{' '}
          <Crumb>Logbook</Crumb>, which saves all your completed flights in one file wherever you choose.
        </p>
        <Table head={['Format', 'Use it for']} cols={[0.5, 1.9]} rows={EXPORT_FORMATS} />
        <p>
          Each row has the date, flight number, operator, type and registration; both airports by ICAO code, IATA code
          and name; any alternate or diversion; scheduled and actual times; block time in hours and in minutes; and the
          distance, landing rate, touchdown load, fuel burned, score, payout and your notes.
        </p>
        <p>
          Trackers share no format, so most ask you to match up the columns the first time and remember it afterwards.
          The headings are spelt out to make that painless: <i>From ICAO</i>, <i>Block Time</i>,{' '}
          <i>Landing Rate (fpm)</i>.
        </p>
        <Note>All times are UTC, whatever your display settings. Say so if the importer asks.</Note>
      </Section>
      <Section title="Moving to another computer">
        <Steps>
          <Step n={1}>Save a career file on the old computer.</Step>
          <Step n={2}>Install Velantra on the new one.</Step>
          <Step n={3}>Import the file there, from the Careers page.</Step>
        </Steps>
      </Section>
      <Section title="Why a career file can be refused">
        <p>
          Files are sealed when written and checked when read. This is not about security. It is so that a file someone
          has tinkered with never quietly becomes your career.
        </p>
        <Table head={['Refusal', 'Meaning']} cols={[0.9, 1.6]} rows={REFUSALS} />
        <SmallPrint>
          Only rules that Velantra itself always keeps are checked, since refusing a genuine career would be far worse
          than admitting a doctored one.
        </SmallPrint>
      </Section>
    </>
  );
}
