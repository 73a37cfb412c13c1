/*
 * Explains the hangar list and the folder scan as two sections of fixed text. They are returned in
 * a fragment, so MoneyChapter can place them among its own sections without an extra wrapper.
 * Nothing is read from settings or from the scan itself, so preset names, folder names and scan
 * rules must be edited by hand when the app's behaviour changes.
 */
import { Note, Section, SmallPrint } from '../kit/blocks.tsx';
import { Crumb } from '../kit/crumbs.tsx';
import { Table } from '../kit/Table.tsx';

/**
 * Each row holds a group and its meaning, in the order of the table's head. The contrast to
 * preserve is that an exact type code arrives ticked, while a match by maker and model waits for
 * the user.
 */
const SCAN_GROUPS = [
  ['Detected', 'The add-on declares a type code that matches the catalogue exactly. These come ticked.'],
  ['Probably these', 'Its maker and model name point to exactly one aircraft. These wait for you to tick them.'],
];

export function HangarSections() {
  // The text makes promises that other code has to keep: presets and scans only add, nothing is
  // added without confirmation, and careers share one list per simulator. The explicit {' '} after
  // the first preset name is needed because JSX drops whitespace that contains a line break, which
  // would join the name to “or”.
  return (
    <>
      <Section title="The hangar">
        <p>
          The hangar is the list of aircraft installed in your simulator, not the ones you own in the career. No
          contract, price or unlock depends on it. It lets the charter board show only what you can load, and marks
          those types on the Training page and the hiring board.
        </p>
        <p>
          Fill it under <Crumb>Settings → Hangar</Crumb>: add the stock fleet with a preset (<b>MSFS 2024 Standard</b>{' '}
          or <b>X-Plane 12</b>), tick families by hand, or press <b>Scan</b>. A preset adds to what you have and takes
          nothing away.
        </p>
        <p>
          All your careers share the hangar, but each simulator has its own. Change simulator in Settings, or open a
          career flown in the other one, and you see the other list. Neither loses anything.
        </p>
      </Section>
      <Section title="What the scan can and cannot see">
        <p>
          On MSFS the scan reads your Community folder, and Community2024 beside it. It passes over repaints, so forty
          liveries do not become forty aircraft, and over packages made only for traffic.
        </p>
        <Note>
          Stock and marketplace aircraft are streamed by MSFS and are not there to be found. Use the preset or tick them
          by hand, and leave the add-ons to the scan.
        </Note>
        <p>
          On X-Plane it reads the Aircraft folder, where everything lives, stock aircraft included. Liveries are ignored
          there too.
        </p>
        <p>
          <b>Choose folder</b> scans a folder that you pick, such as an installation that Velantra did not find or a
          second one. The results come in two groups.
        </p>
        <Table head={['Group', 'Meaning']} cols={[0.7, 1.8]} rows={SCAN_GROUPS} />
        <SmallPrint>Nothing is added until you confirm it, and a scan never removes anything.</SmallPrint>
        <Note>
          There is no scan for MSFS on a Mac, and it declines to run when your simulator is on another computer. The
          files here would not be the ones you fly, and a confident wrong answer is worse than none.
        </Note>
      </Section>
    </>
  );
}
