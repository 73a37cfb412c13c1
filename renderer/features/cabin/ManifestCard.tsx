/*
 * Lists the passengers of a leg by name, or explains that they travel as one party when there are
 * no names. The card numbers the members in manifest order and hands each to a row, which adds
 * badges for cabin, nationality, status and meal where they apply.
 */
import { countryName, flagEmoji } from '#renderer/format/countries.ts';
import { Chip } from '#renderer/ui/Chip.tsx';
import { Card } from '#renderer/ui/page/Card.tsx';
import type { PassengerLoad, PaxMember } from '#shared/people/roster.ts';
import { threeDigits } from '#shared/text/threeDigits.ts';
import { CabinBadge } from './CabinBadge.tsx';
import { memberCabin } from './cabinLoads.ts';
import { FfBadge } from './FfBadge.tsx';

export function ManifestCard({ pax: { manifest, total, party } }: { pax: PassengerLoad }) {
  // An empty manifest means a party booking here, so the subtitle relies on `total` alone.
  if (manifest.length === 0) {
    return (
      <Card title="Cabin manifest" subtitle={`${total} travelling as one party`}>
        <p className="text-note">{party ?? 'No passenger names on this leg.'}</p>
        {party && <p className="mt-1 text-xs text-faint">Booked as a party. No individual manifest.</p>}
      </Card>
    );
  }
  const names = manifest.length;
  // Numbers count from 1 and follow the position, so they also serve as React keys, which names
  // could not do if two passengers shared one.
  const lines = manifest.map((member, index) => ({ member, number: threeDigits(index + 1) }));
  // With 150 aboard and 120 names it reads "120 of 150 listed".
  return (
    <Card title="Cabin manifest" subtitle={total > names ? `${names} of ${total} listed` : `${names} listed`}>
      <ol className="grid grid-cols-1 gap-x-8 xl:grid-cols-2 2xl:grid-cols-3">
        {lines.map((line) => (
          <PaxRow key={line.number} {...line} />
        ))}
      </ol>
    </Card>
  );
}

/**
 * Only business is badged; a member without a cabin counts as economy.
 */
function PaxRow({ number, member }: { number: string; member: PaxMember }) {
  const { nationality, meal } = member;
  return (
    <li className="flex h-8 items-center gap-2 border-b text-note">
      <span className="figure text-2xs text-faint">{number}</span>
      <span className="min-w-0 flex-1 truncate text-strong">{member.name}</span>
      {memberCabin(member) === 'business' && <CabinBadge />}
      {nationality && <span title={countryName(nationality)}>{flagEmoji(nationality)}</span>}
      <FfBadge status={member.ffStatus} />
      {meal && (
        <Chip tone="warning" title={`Special meal: ${meal}`} className="h-4.5 px-1.5 text-3xs">
          {meal}
        </Chip>
      )}
    </li>
  );
}
