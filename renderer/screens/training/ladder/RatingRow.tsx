/*
 * Draws one course of the ladder as a list row, with a panel that opens beneath it. The row keeps
 * no state: whether it is open comes in as a prop, and clicks go back out through onToggle and
 * onBook. Fee, button and lock text are all worked out from the same entry by the helpers in
 * ratingTerms, so they agree with one another. A held rating changes the colours, the fee cell and
 * the action, and silences the panel's advice on taking the course.
 */
import { ChevronDown, Lock, Plane } from 'lucide-react';
import { useFormat } from '#renderer/format/useFormat.ts';
import { Button } from '#renderer/ui/Button.tsx';
import { Chip } from '#renderer/ui/Chip.tsx';
import { cx } from '#renderer/ui/cx.ts';
import { Figure } from '#renderer/ui/figures/Figure.tsx';
import { TONE_TINT } from '#renderer/ui/tone.ts';
import type { Pilot } from '#shared/pilot/pilot.ts';
import type { LicenseStoreEntry } from '#shared/ratings/licenseStore.ts';
import {
  attemptsLabel,
  canBookCheckride,
  countInSim,
  feeText,
  flownBy,
  lockText,
  membersBySimFirst,
  ratingKindLabel,
} from './ratingTerms.ts';
import { isHeld } from './tierLadder.ts';

interface Course {
  entry: LicenseStoreEntry;
  /**
   * Compared with the code of each member type, so both sides must spell the codes alike.
   */
  hangarCodes: ReadonlySet<string>;
}

interface RatingRowProps extends Course {
  pilot: Pilot;
  expanded: boolean;
  onToggle: () => void;
  onBook: () => void;
}

/**
 * The three cells on the right have fixed widths, so they line up from one row to the next. The
 * panel is mounted just while the row is expanded, so a closed row doesn't work out its texts.
 */
export function RatingRow({ entry, hangarCodes, pilot, expanded, onToggle, onBook }: RatingRowProps) {
  return (
    <li
      className={cx(
        'rounded-xl border px-4 shadow-paper',
        isHeld(entry) ? 'border-success/35 bg-success/5' : 'bg-surface',
      )}
    >
      <div className="flex flex-col gap-x-4 gap-y-2 py-3 @2xl:flex-row @2xl:items-center">
        <RowHead entry={entry} expanded={expanded} onToggle={onToggle} />
        <div className="grid grid-cols-[86px_104px_124px] items-center justify-between gap-3">
          <SimAvailability count={countInSim(entry.members, hangarCodes)} />
          <FeeBlock entry={entry} />
          <RowAction entry={entry} pilot={pilot} onBook={onBook} />
        </div>
      </div>
      {expanded && <CoursePanel entry={entry} hangarCodes={hangarCodes} pilot={pilot} />}
    </li>
  );
}

/**
 * The whole head is one button, which is why the booking button sits beside it and not inside:
 * HTML doesn't allow a button within a button. The count of types appears from two members up, and
 * a group without a tagline falls back to the kind of rating read off its key.
 */
function RowHead({ entry, expanded, onToggle }: Pick<RatingRowProps, 'entry' | 'expanded' | 'onToggle'>) {
  return (
    <button
      type="button"
      aria-expanded={expanded}
      onClick={onToggle}
      className="group flex min-w-0 flex-1 items-center gap-3.5 rounded-lg text-left"
    >
      <span
        className={cx(
          'figure grid size-10 shrink-0 place-items-center rounded-lg text-xs font-bold',
          isHeld(entry) ? 'bg-success text-on-accent' : TONE_TINT.neutral,
        )}
      >
        L{entry.evaluation.minLevel}
      </span>
      <span className="min-w-0 flex-1">
        <span className="flex flex-wrap items-center gap-x-2">
          <span className="font-semibold text-strong group-hover:text-accent-bright">{entry.groupLabel}</span>
          {entry.members.length > 1 && <Chip>{entry.members.length} types</Chip>}
        </span>
        <span className="mt-0.5 block text-xs text-subtle">
          {entry.groupTagline ?? ratingKindLabel(entry.groupKey)}
        </span>
      </span>
      <ChevronDown size={16} className={cx('shrink-0 text-faint transition-transform', expanded && 'rotate-180')} />
    </button>
  );
}

/**
 * Zero gets words of its own. A group of 4 types with 2 in the hangar says '2 in sim'.
 */
function SimAvailability({ count }: { count: number }) {
  if (count === 0) return <span className="text-xs text-faint">Not in sim</span>;
  return (
    <span className="flex items-center gap-1.5 text-xs font-semibold text-accent-bright">
      <Plane size={13} />
      {count} in sim
    </span>
  );
}

/**
 * A held rating has nothing left to pay, so 'Held' takes the place of the fee. For an enrolled
 * pilot the label changes because the cell may then show attempts, such as '2 left', instead of an
 * amount.
 */
function FeeBlock({ entry }: Pick<Course, 'entry'>) {
  const format = useFormat();
  return isHeld(entry) ? (
    <Figure label="Status" align="right" tone="success">
      Held
    </Figure>
  ) : (
    <Figure label={entry.checkride.enrolled ? 'Enrolled' : 'Course fee'} align="right">
      {feeText(entry, format.currency)}
    </Figure>
  );
}

/**
 * Asks canBookCheckride and not the bare status, because a course locked for want of funds can
 * still be booked when the next ride costs less than the full price.
 */
function RowAction({ entry, pilot, onBook }: Pick<RatingRowProps, 'entry' | 'pilot' | 'onBook'>) {
  if (canBookCheckride(entry, pilot)) {
    return (
      // One of a dozen in a column, among which toasts would leap about as the page scrolls.
      <Button data-clear-of-toasts={undefined} variant="primary" onClick={onBook}>
        Test flight
      </Button>
    );
  }
  // Past this point nothing can be booked, and the chip tells apart the two reasons: the rating is
  // held already, or the course is locked.
  const held = isHeld(entry);
  return (
    <Chip
      tone={held ? 'success' : 'neutral'}
      icon={!held && <Lock />}
      className="h-9 justify-center gap-1.5 rounded-control border bg-surface"
    >
      {held ? 'Rated' : 'Locked'}
    </Chip>
  );
}

function CoursePanel({ entry, hangarCodes, pilot }: Course & { pilot: Pilot }) {
  // Open means not held, so it takes in locked courses as well. The types and the operators are
  // shown either way.
  const open = !isHeld(entry);
  // Null unless the pilot is enrolled, which drops the whole sentence about the enrolment.
  const attempts = attemptsLabel(entry);
  const operators = flownBy(entry);
  // Null as soon as the ride can be booked. RowAction goes by the same test, so the reason for a
  // lock and the 'Test flight' button don't appear together.
  const lock = lockText(entry, pilot);
  return (
    <div className="flex animate-fade-in flex-col gap-2.5 border-t border-dashed border-tear py-3.5 text-xs text-muted">
      <div className="flex flex-wrap gap-1.5">
        {membersBySimFirst(entry.members, hangarCodes).map(({ code, name }) =>
          hangarCodes.has(code) ? (
            <Chip key={code} tone="accent" icon={<Plane />} title={`${name} · in your hangar`}>
              {code}
            </Chip>
          ) : (
            <Chip key={code} title={name}>
              {code}
            </Chip>
          ),
        )}
      </div>
      {open && countInSim(entry.members, hangarCodes) === 0 && (
        <p className="text-warning">
          None of these are in your hangar. You fly the check ride in one of them, so you will need one installed before
          you can take it.
        </p>
      )}
      {open && attempts && <p>You are enrolled on this course. {attempts}.</p>}
      {operators && <p className="figure text-mini text-faint">{operators}</p>}
      {open && lock && <p>{lock}</p>}
    </div>
  );
}
