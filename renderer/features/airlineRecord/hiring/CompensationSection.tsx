/*
 * Tells a pilot what flying for the airline pays: the hourly rate, the landing bonus and the total
 * for a typical leg. One compensation result for this airline and pilot supplies all three
 * figures, while the pay scale, once opened, computes its own rows for a range of levels.
 */
import { ChevronDown, Coins } from 'lucide-react';
import { useState } from 'react';
import { useFormat } from '#renderer/format/useFormat.ts';
import { cx } from '#renderer/ui/cx.ts';
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';
import { LinkButton } from '#renderer/ui/LinkButton.tsx';
import { Card } from '#renderer/ui/page/Card.tsx';
import type { Airline } from '#shared/airlines/airline.ts';
import { computeCompensation, flightEarnings, TYPICAL_LEG_HOURS } from '#shared/airlines/compensation.ts';
import type { Pilot } from '#shared/pilot/pilot.ts';
import { PayScaleTable } from './PayScaleTable.tsx';

export function CompensationSection({ airline, pilot }: { airline: Airline; pilot: Pilot }) {
  const { currency } = useFormat();
  // The table is mounted only while this is true, so its rows aren't computed until the pilot asks
  // for them.
  const [showScale, setShowScale] = useState(false);
  const pay = computeCompensation(airline, pilot);
  // Formatted once for both the tiles and the sentence below them, which must quote the same
  // amounts.
  const hourly = currency(pay.hourlyRate);
  const landing = currency(pay.landingBonus);
  // The sentence writes out 3 hours by hand while the total uses TYPICAL_LEG_HOURS, so the wording
  // and the constant must change together. At an hourly rate of 100 and a landing bonus of 50, the
  // sum in brackets reads 3 × 100 + 50.
  return (
    <Card title="Compensation" subtitle={`Airline L${airline.minPilotLevel} · Pilot L${pilot.level}`}>
      <div className="grid grid-cols-2 gap-3">
        <CompensationTile accent label="Hourly rate" value={`${hourly}/hr`} sub="Block time. Scales with seniority" />
        <CompensationTile label="Landing bonus" value={landing} sub="Flat per-leg allowance" />
      </div>
      <p className="my-3 text-note text-muted">
        A typical 3-hour leg pays <b className="text-strong">{currency(flightEarnings(pay, TYPICAL_LEG_HOURS))}</b> (3 ×{' '}
        {hourly} + {landing} landing). Hourly scales with airline tier (L{airline.minPilotLevel}+) and your career level
        (L{pilot.level}); landing bonus is fixed per airline.
      </p>
      <LinkButton aria-expanded={showScale} onClick={() => setShowScale(!showScale)} className="text-note">
        {showScale ? 'Hide pay scale' : 'Show pay scale'}
        <ChevronDown className={cx('transition-transform', showScale && 'rotate-180')} />
      </LinkButton>
      {showScale && <PayScaleTable airline={airline} pilotLevel={pilot.level} />}
    </Card>
  );
}

interface CompensationTileProps {
  label: string;
  value: string;
  sub: string;
  /** In the airline's livery. */
  accent?: boolean;
}

/**
 * The accent colours come from --brand and --brand-ink, which an element above the tile has to
 * set.
 */
function CompensationTile({ label, value, sub, accent = false }: CompensationTileProps) {
  return (
    <div
      className={cx(
        'rounded-xl border px-4 py-3.5',
        accent ? 'border-(--brand-ink)/40 bg-(--brand)/6' : 'bg-raised/35',
      )}
    >
      <Eyebrow icon={<Coins />}>{label}</Eyebrow>
      <div className={cx('figure my-0.5 text-2xl font-bold', accent ? 'text-(--brand-ink)' : 'text-strong')}>
        {value}
      </div>
      <div className="text-xs text-subtle">{sub}</div>
    </div>
  );
}
