/*
 * Tabulates the airline's hourly rate and typical leg total over a range of pilot levels, with the
 * pilot's own level marked among them. Each row computes its pay from the airline and its level
 * alone, so no row depends on another.
 */
import { useFormat } from '#renderer/format/useFormat.ts';
import { Chip } from '#renderer/ui/Chip.tsx';
import { cx } from '#renderer/ui/cx.ts';
import { Table, Td, Th, Tr } from '#renderer/ui/table/Table.tsx';
import type { Airline } from '#shared/airlines/airline.ts';
import { computeCompensation, flightEarnings, TYPICAL_LEG_HOURS } from '#shared/airlines/compensation.ts';

const MILESTONE_LEVELS = [1, 5, 10, 15, 20, 25, 30];

/**
 * The headings must keep the order of the three cells in each row below.
 */
const HEAD = (
  <>
    <Th>Pilot lvl</Th>
    <Th>Hourly</Th>
    <Th numeric>3hr leg total</Th>
  </>
);

export function PayScaleTable({ airline, pilotLevel }: { airline: Airline; pilotLevel: number }) {
  const { currency } = useFormat();
  // The set merges the pilot's level with the milestones: level 12 adds a row between 10 and 15,
  // while level 10 adds none. The comparator is needed because a plain sort compares numbers as
  // text and would put 10 before 5.
  const levels = [...new Set([...MILESTONE_LEVELS, pilotLevel])].sort((a, b) => a - b);
  // Level 1 stands in for any level here, as the note under the table presents the bonus as the
  // same for all.
  const { landingBonus } = computeCompensation(airline, { level: 1 });
  return (
    <div className="mt-3 overflow-hidden rounded-xl border">
      <Table dense label="Pay scale" head={HEAD} className="figure">
        {levels.map((level) => {
          const pay = computeCompensation(airline, { level });
          const isOwn = level === pilotLevel;
          return (
            <Tr key={level} className={cx(isOwn && 'bg-(--brand)/10 font-bold text-strong')}>
              <Td>
                L{level} {isOwn && <Chip className="bg-(--brand-ink) text-surface">You</Chip>}
              </Td>
              <Td>{currency(pay.hourlyRate)}/hr</Td>
              <Td numeric>{currency(flightEarnings(pay, TYPICAL_LEG_HOURS))}</Td>
            </Tr>
          );
        })}
      </Table>
      <p className="border-t bg-raised/35 px-2.5 py-2 text-xs text-subtle">
        Landing bonus stays {currency(landingBonus)} regardless of your level, it's a flat per-leg allowance set by the
        airline.
      </p>
    </div>
  );
}
