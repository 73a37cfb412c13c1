/*
 * Draws one career of the library as a table line that opens to show its story and figures.
 * Whether it is open is held by the parent, which gets a call on each toggle. A click anywhere on
 * the line toggles it, except on the start button, which keeps its click to itself. The hangar
 * lookup is used twice: for the aircraft of the waiting flight, and for the whole list of aircraft
 * in the details.
 */
import { ArrowRight, ChevronDown, Download, Plane } from 'lucide-react';
import type { MouseEvent } from 'react';
import { firstCharacter } from '#renderer/features/careerSlots/slotWording.ts';
import { formatNumber } from '#renderer/format/numbers.ts';
import { useFormat } from '#renderer/format/useFormat.ts';
import { findAvatarSrc } from '#renderer/ui/art/pilotAvatars.ts';
import { Button } from '#renderer/ui/Button.tsx';
import { cx } from '#renderer/ui/cx.ts';
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';
import { Figure } from '#renderer/ui/figures/Figure.tsx';
import { Avatar } from '#renderer/ui/people/Avatar.tsx';
import type { CareerLibraryEntry, CatalogEntry } from '#shared/careers/careerLibrary.ts';
import { HangarBadge, HangarChips } from './HangarMarks.tsx';
import type { HangarLookup } from './hangarMatch.ts';
import { LIBRARY_ROW_COLUMNS } from './libraryTable.ts';

/**
 * What the start button needs; the row takes the same props and hands them on untouched.
 */
interface StartProps {
  career: CareerLibraryEntry;
  busy: boolean;
  startLabel: string;
  onStart: () => void;
}

interface LibraryCareerRowProps extends StartProps {
  hangar: HangarLookup;
  open: boolean;
  onToggle: () => void;
}

/**
 * The rest object gathers the start props, so a prop added to StartProps reaches the button
 * without a change here.
 */
export function LibraryCareerRow({ hangar, open, onToggle, ...start }: LibraryCareerRowProps) {
  const { career } = start;
  // The keyboard reaches the same click through the pilot's button.
  const wholeLine = { role: 'presentation', onClick: onToggle };
  // The cells follow the column order of LIBRARY_ROW_COLUMNS, so moving one means changing the
  // columns too. Title and tagline are cut to one line while the row is closed and wrap when it
  // opens. The details sit outside the clickable line, so selecting or clicking text in the story
  // does not close the row.
  return (
    <li className={cx('transition-colors', open ? 'bg-raised/50' : 'hover:bg-accent/5')}>
      <div {...wholeLine} className={cx(LIBRARY_ROW_COLUMNS, 'cursor-pointer gap-y-2 py-3')}>
        <PilotCell career={career} open={open} />
        <div className={cx(!open && '*:truncate')}>
          <p className="text-note font-semibold text-strong">{career.title}</p>
          <p className="text-xs text-subtle">{career.tagline}</p>
        </div>
        <div className="figure">
          <p className="text-note font-bold text-strong">L{career.level}</p>
          <p className="text-xs text-subtle">{formatNumber(career.hours)} h</p>
        </div>
        <WaitingFlight {...career.next} />
        <HangarBadge code={career.next.aircraft} hangar={hangar} />
        <StartButton {...start} />
      </div>
      {open && <Details career={career} hangar={hangar} />}
    </li>
  );
}

/**
 * The career's own portrait goes before the avatar picked by id. A pilot without an employer is
 * shown as a freelancer.
 */
function PilotCell({
  career: { pilot, portraitSrc, rank, employer },
  open,
}: {
  career: CareerLibraryEntry;
  open: boolean;
}) {
  // The button has no click handler on purpose: its click, also from Enter or Space, bubbles up to
  // the line. A handler here would toggle twice and leave the row as it was.
  return (
    <button type="button" aria-expanded={open} className="flex min-w-0 items-center gap-3 rounded-xl text-left">
      <Avatar
        src={portraitSrc ?? findAvatarSrc(pilot.avatarId)}
        fallback={firstCharacter(pilot.name)}
        size="md"
        className="size-12"
      />
      <span className="min-w-0 flex-1 *:block">
        <span className="font-bold text-strong">{pilot.name}</span>
        <span className="text-xs text-subtle">
          {rank} · {employer?.name ?? 'Freelance'}
        </span>
      </span>
      <ChevronDown className={cx('size-4 shrink-0 text-faint transition-transform', open && 'rotate-180')} />
    </button>
  );
}

/**
 * Gets the waiting flight spread into props, and uses only its number and the two airports.
 */
function WaitingFlight({ flightNumber, from, to }: CatalogEntry['next']) {
  return (
    <div className="figure flex items-center gap-x-2 @4xl:block">
      <p className="text-xs text-subtle">{flightNumber}</p>
      <p className="flex items-center gap-1.5 text-note font-bold text-strong">
        {from}
        <Plane role="img" aria-label="to" className="size-3.5 rotate-45 text-accent" />
        {to}
      </p>
    </div>
  );
}

/**
 * The update check comes first, so a career that needs both an update and a download explains the
 * update and gets no icon.
 */
function startLook({ needsUpdate, source }: CareerLibraryEntry) {
  if (needsUpdate) return { title: 'Made for a newer version of Velantra. Update the app to start it.' };
  if (source === 'download') return { title: 'Downloaded from the library when you start it', iconAfter: <Download /> };
  return { iconAfter: <ArrowRight /> };
}

function StartButton({ career, busy, startLabel, onStart }: StartProps) {
  function start(event: MouseEvent) {
    // Without this the click would also reach the line and open or close the details.
    event.stopPropagation();
    onStart();
  }
  // Stays disabled while any start is busy, and for good on a career that this app is too old for.
  return (
    <Button
      variant="soft"
      size="sm"
      disabled={busy || career.needsUpdate}
      onClick={start}
      className="h-8"
      {...startLook(career)}
    >
      {career.needsUpdate ? 'Update needed' : startLabel}
    </Button>
  );
}

function Details({ career, hangar }: { career: CareerLibraryEntry; hangar: HangarLookup }) {
  const { currency } = useFormat();
  // Labels double as keys and the figures appear in this order. The aircraft named is the one of
  // the waiting flight, not the whole fleet.
  const facts = {
    Flights: formatNumber(career.flights),
    Balance: currency(career.money),
    'Home base': career.homeBaseIcao,
    Flies: hangar.aircraftName(career.next.aircraft),
  };
  // The story keeps its line breaks, which separate its paragraphs.
  return (
    <div className="mx-5 grid animate-fade-in grid-cols-[3fr_2fr] gap-8 border-t border-dashed border-tear py-5">
      <p className="max-w-prose leading-relaxed whitespace-pre-line @4xl:pl-15">{career.story}</p>
      <div className="grid grid-cols-2 content-start gap-x-5 gap-y-3">
        {Object.entries(facts).map(([label, value]) => (
          <Figure key={label} label={label} size="sm">
            {value}
          </Figure>
        ))}
        <div className="col-span-2">
          <Eyebrow className="mb-1.5">In your hangar</Eyebrow>
          <HangarChips codes={career.aircraft} hangar={hangar} />
        </div>
      </div>
    </div>
  );
}
