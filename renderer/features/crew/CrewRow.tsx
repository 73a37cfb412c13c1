/*
 * Draws the rows of a crew list: `CrewRow` for a roster member, which can be selected, and
 * `PilotInCommandRow` for the player, which cannot. Both put their text through `NameAndDuty`, so
 * names and duties look and truncate alike.
 */
import { usePilot } from '#renderer/data/pilot/PilotProvider.tsx';
import { flagEmoji } from '#renderer/format/countries.ts';
import { Chip } from '#renderer/ui/Chip.tsx';
import { CrewAvatar, PilotAvatar } from '#renderer/ui/people/Avatar.tsx';
import { ListRow } from '#renderer/ui/table/ListRow.tsx';
import type { RosterCrewMember } from '#shared/people/roster.ts';
import { dutyLine } from './crewTexts.ts';

interface CrewRowProps {
  member: RosterCrewMember;
  /** A cabin crew member's door. */
  station?: string;
  onClick: () => void;
}

export function CrewRow({ member, station, onClick }: CrewRowProps) {
  return (
    <ListRow label={`${member.name}, ${member.role}`} onSelect={onClick} className="gap-3 py-2.5">
      <CrewAvatar member={member} size="md" />
      <NameAndDuty name={member.name} duty={dutyLine(member)} />
      <span className="text-lead">{flagEmoji(member.nationality)}</span>
      {station && <Chip>{station}</Chip>}
    </ListRow>
  );
}

/**
 * Takes the pilot from context for the portrait only; name and duty are fixed text, laid out like
 * a `dutyLine` without hours.
 */
export function PilotInCommandRow() {
  const { pilot } = usePilot();
  return (
    <div className="flex items-center gap-3 border-b p-2.5 last:border-b-0">
      <PilotAvatar pilot={pilot} size="md" />
      <NameAndDuty name="You" duty="Captain · LHS · Pilot in command" />
      <Chip tone="accent">PIC</Chip>
    </div>
  );
}

/**
 * `min-w-0` lets this flex item shrink below the width of its text. Without it a long name would
 * push the flag and chip aside instead of being cut off.
 */
function NameAndDuty({ name, duty }: { name: string; duty: string }) {
  return (
    <div className="min-w-0 flex-1">
      <div className="truncate font-semibold text-strong">{name}</div>
      <div className="figure truncate text-mini text-subtle">{duty}</div>
    </div>
  );
}
