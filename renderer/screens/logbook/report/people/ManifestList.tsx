/*
 * Draws the passenger manifest as a list of one-line rows, folded to a fixed length until the
 * reader opens it. ManifestList holds the open state, derives the group colours from the manifest
 * and passes them down, so a ManifestRow needs to know nothing of its neighbours. A row prints a
 * placeholder for an absent nationality or an unrecognised frequent flyer status, but simply omits
 * the cabin badge, group dot and meal chip when they don't apply.
 */
import { Utensils } from 'lucide-react';
import { useState } from 'react';
import { CabinBadge } from '#renderer/features/cabin/CabinBadge.tsx';
import { memberCabin } from '#renderer/features/cabin/cabinLoads.ts';
import { buildGroupColors } from '#renderer/features/cabin/cabinLook.ts';
import { FfBadge } from '#renderer/features/cabin/FfBadge.tsx';
import { FF_LOOK } from '#renderer/features/cabin/frequentFlyers.ts';
import { flagEmoji } from '#renderer/format/countries.ts';
import { MISSING } from '#renderer/screens/logbook/readings.ts';
import { Chip } from '#renderer/ui/Chip.tsx';
import { LinkButton } from '#renderer/ui/LinkButton.tsx';
import { CardHeader } from '#renderer/ui/page/CardHeader.tsx';
import type { PaxMember } from '#shared/people/roster.ts';
import { MEAL_LABELS } from './peopleWording.ts';

/**
 * A manifest of exactly 12 gets no toggle, as nothing would be hidden; one of 13 shows 12 rows and
 * a "Show all 13".
 */
const COLLAPSED_ROWS = 12;

export function ManifestList({ manifest, total }: { manifest: readonly PaxMember[]; total: number }) {
  const [showAll, setShowAll] = useState(false);
  // Built from the whole manifest and not from the visible rows, so that folding the list has no
  // influence on the colours.
  const groupColors = buildGroupColors(manifest);
  // An undefined end makes slice run to the end of the array. The place can serve as the row's key
  // because the toggle only adds or removes rows at the tail.
  const rows = manifest.slice(0, showAll ? undefined : COLLAPSED_ROWS).map((member, place) => ({ member, place }));
  const toggle = manifest.length > COLLAPSED_ROWS && (
    <LinkButton aria-expanded={showAll} onClick={() => setShowAll(!showAll)}>
      {showAll ? 'Collapse' : `Show all ${manifest.length}`}
    </LinkButton>
  );
  return (
    <div>
      <CardHeader level={3} title={`Manifest · ${manifest.length} of ${total}`} action={toggle} className="mb-1" />
      <ul className="grid grid-cols-1 gap-x-8 2xl:grid-cols-2">
        {rows.map(({ member, place }) => (
          <ManifestRow key={place} member={member} groupColors={groupColors} />
        ))}
      </ul>
    </div>
  );
}

function ManifestRow({ member, groupColors }: { member: PaxMember; groupColors: ReadonlyMap<number, string> }) {
  // groupId is compared with null below, so a group 0 would still get its dot. A meal code without
  // an entry in MEAL_LABELS has the code itself as its tooltip.
  const { name, nationality, groupId, meal, ffStatus } = member;
  return (
    <li className="flex h-8 items-center gap-2 border-b text-note">
      <span title={nationality || undefined} className="w-5 shrink-0 text-center">
        {nationality ? flagEmoji(nationality) : MISSING}
      </span>
      <span className="truncate text-strong">{name}</span>
      {memberCabin(member) === 'business' && <CabinBadge />}
      {groupId !== null && (
        <span
          title={`Group #${groupId}`}
          className="size-2 shrink-0 rounded-full"
          style={{ backgroundColor: groupColors.get(groupId) }}
        />
      )}
      {meal && (
        <Chip tone="warning" icon={<Utensils />} title={MEAL_LABELS[meal] ?? meal} className="h-4.5 px-1.5 text-3xs">
          {meal}
        </Chip>
      )}
      <span className="ml-auto flex text-faint">
        {ffStatus && ffStatus in FF_LOOK ? <FfBadge status={ffStatus} /> : MISSING}
      </span>
    </li>
  );
}
