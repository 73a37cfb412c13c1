/*
 * Lists the crew of a flight, flight deck before cabin, with a picture, a line of details and a
 * coloured tag for the role. The subtitle counts the two groups separately.
 */
import { Chip } from '#renderer/ui/Chip.tsx';
import { Card } from '#renderer/ui/page/Card.tsx';
import { CrewAvatar } from '#renderer/ui/people/Avatar.tsx';
import type { RosterCrew, RosterCrewMember } from '#shared/people/roster.ts';
import { crewDetailLine, crewTag } from './peopleWording.ts';

export function CrewCard({ crew: { flightCrew, cabinCrew } }: { crew: RosterCrew }) {
  const members = [...flightCrew, ...cabinCrew];
  // Rendering nothing at all matters to the report: its wrapper hides when it has no child and
  // lets a lone passenger card take the full width.
  if (members.length === 0) return null;
  // The key joins name and avatar seed, so two members with the same name can still be told apart.
  return (
    <Card
      title="Crew on board"
      subtitle={`${flightCrew.length} flight deck · ${cabinCrew.length} cabin`}
      className="xl:sticky xl:top-5"
    >
      <ul className="-my-2.5 divide-y">
        {members.map((member) => (
          <CrewRow key={`${member.name} ${member.avatarSeed}`} member={member} />
        ))}
      </ul>
    </Card>
  );
}

function CrewRow({ member }: { member: RosterCrewMember }) {
  // Text and colour of the chip both follow from the role, in one lookup.
  const { tag, tone } = crewTag(member.role);
  return (
    <li className="flex items-center gap-3 py-2.5">
      <CrewAvatar member={member} size="sm" />
      <div className="min-w-0 flex-1">
        <div className="truncate font-semibold text-strong">{member.name}</div>
        <div className="figure truncate text-mini text-subtle">{crewDetailLine(member)}</div>
      </div>
      <Chip tone={tone}>{tag}</Chip>
    </li>
  );
}
