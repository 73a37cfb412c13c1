/*
 * Lists a mail's crew as two titled cards, cockpit and cabin. `CrewManifest` sorts the members
 * with `isFlightDeck` and its negation, so each lands in exactly one `ManifestSection`, which
 * draws a `ManifestRow` for each of its members.
 */
import { flagEmoji } from '#renderer/format/countries.ts';
import { crewPortraitByStem } from '#renderer/ui/art/crewPortraits.ts';
import { Chip } from '#renderer/ui/Chip.tsx';
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';
import { Avatar } from '#renderer/ui/people/Avatar.tsx';
import type { ManifestCrewEntry } from '#shared/inbox/attachments.ts';
import { plural } from '#shared/text/plural.ts';
import { careerLine, isFlightDeck } from './crewTexts.ts';

/** The crew that a flight briefing mail lists, flight deck first. */
export function CrewManifest({ crew }: { crew: readonly ManifestCrewEntry[] }) {
  // The sections hide themselves when empty, but the wrapper around them would remain as an empty
  // element.
  if (crew.length === 0) return null;
  return (
    <div className="flex flex-col gap-3">
      <ManifestSection title="Flight deck" crew={crew.filter(({ role }) => isFlightDeck(role))} />
      <ManifestSection title="Cabin" crew={crew.filter(({ role }) => !isFlightDeck(role))} />
    </div>
  );
}

/**
 * Members keep the order of the mail within their section. An empty section vanishes along with
 * its title, so a crew of two pilots shows no "Cabin" heading. The row keys join name and
 * portrait, which tells two members of the same name apart as long as their portraits differ.
 */
function ManifestSection({ title, crew }: { title: string; crew: ManifestCrewEntry[] }) {
  if (crew.length === 0) return null;
  return (
    <div className="overflow-hidden rounded-xl border">
      <Eyebrow className="border-b bg-raised/50 px-4 py-2">{title}</Eyebrow>
      <ul aria-label={title} className="divide-y">
        {crew.map((member) => (
          <ManifestRow key={`${member.name} ${member.portrait}`} member={member} />
        ))}
      </ul>
    </div>
  );
}

function ManifestRow({ member }: { member: ManifestCrewEntry }) {
  // The chip needs at least one shared leg: 0 draws nothing, 1 gives "1 leg together".
  const { legsTogether } = member;
  return (
    <li className="flex items-center gap-3 px-4 py-2.5">
      <Avatar src={crewPortraitByStem(member.portrait)} size="md" />
      <div className="min-w-0 flex-1">
        <div className="flex gap-1.5 text-note font-semibold text-strong">
          <span className="truncate">{member.name}</span>
          {flagEmoji(member.nationality)}
        </div>
        <Eyebrow>{member.role}</Eyebrow>
        <div className="text-xs text-subtle">{careerLine(member)}</div>
      </div>
      {legsTogether > 0 && <Chip tone="accent">{plural(legsTogether, 'leg')} together</Chip>}
    </li>
  );
}
