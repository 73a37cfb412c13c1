/*
 * Lays out a briefing's crew as a flight deck card, a cabin card and four totals, and opens a
 * modal for the member that is clicked. The only state is that member: a row sets it and closing
 * the modal clears it. The pilot in command is not part of the crew data, so that row and the
 * count are added here.
 */
import { useState } from 'react';
import { CrewMemberModal } from '#renderer/features/crew/CrewMemberModal.tsx';
import { CrewRow, PilotInCommandRow } from '#renderer/features/crew/CrewRow.tsx';
import { cabinStation } from '#renderer/features/crew/crewTexts.ts';
import { cx } from '#renderer/ui/cx.ts';
import { StatTile } from '#renderer/ui/figures/StatTile.tsx';
import { Card } from '#renderer/ui/page/Card.tsx';
import { DashedNote } from '#renderer/ui/status/DashedNote.tsx';
import type { RosterCrewMember } from '#shared/people/roster.ts';
import { plural } from '#shared/text/plural.ts';
import type { FlightBriefing } from './flightBriefing.ts';

export function CrewBriefingPanel({ briefing, className }: { briefing: FlightBriefing; className?: string }) {
  const [shown, setShown] = useState<RosterCrewMember | null>(null);
  const { flightCrew: deck, cabinCrew: cabin } = briefing.crew;
  const isCheckride = briefing.operation === 'checkride';
  // The extra one is the pilot in command: a deck of one other member reads as 2 pilots, and the
  // crew onboard total includes both.
  const pilots = deck.length + 1;
  // A language counts once however many members speak it: a deck with English and German and a
  // cabin with English and French give 3. The pilot in command adds none.
  const languages = new Set([...deck, ...cabin].flatMap((member) => member.languages));
  // When the cabin crew outnumbers the pilots, its card is the longer one, so the deck card sticks
  // to the top while the cabin list scrolls by.
  return (
    <div className={cx('grid grid-cols-4 gap-4', className)}>
      <Card
        title="Flight deck"
        subtitle={isCheckride ? 'You and the examiner' : plural(pilots, 'pilot')}
        className={cx('col-span-2', cabin.length > pilots && 'sticky top-0 self-start')}
      >
        <PilotInCommandRow />
        {deck.map((member) => (
          <CrewRow key={memberKey(member)} member={member} onClick={() => setShown(member)} />
        ))}
      </Card>
      <Card title="Cabin crew" subtitle={cabin.length > 0 ? `${cabin.length} crew` : null} className="col-span-2">
        {cabin.length === 0 && (
          <DashedNote>
            {isCheckride ? 'Nobody in the back. A check ride is flown empty.' : 'No cabin crew on this aircraft.'}
          </DashedNote>
        )}
        {cabin.map((member, index) => (
          <CrewRow
            key={memberKey(member)}
            member={member}
            station={cabinStation(index)}
            onClick={() => setShown(member)}
          />
        ))}
      </Card>
      <StatTile label="Crew onboard" value={pilots + cabin.length} />
      <StatTile label="Flight deck" value={pilots} />
      <StatTile label="Cabin crew" value={cabin.length} />
      <StatTile label="Languages" value={languages.size} tone="success" />
      {shown && <CrewMemberModal member={shown} onClose={() => setShown(null)} />}
    </div>
  );
}

/** Crew generated for one flight have no id. */
function memberKey({ id, name, age, avatarSeed }: RosterCrewMember): string {
  // A missing id joins as nothing, which leaves name, age and avatar seed to tell members apart.
  return [id, name, age, avatarSeed].join();
}
