/*
 * Compares the pilot's level with the airline's minimum and shows the result as one row with a
 * tick or a cross. The section decides the outcome and builds the texts, so the row below it only
 * draws what it is given.
 */
import { Check, X } from 'lucide-react';
import { IconTile } from '#renderer/ui/IconTile.tsx';
import { Card } from '#renderer/ui/page/Card.tsx';
import type { Airline } from '#shared/airlines/airline.ts';
import type { Pilot } from '#shared/pilot/pilot.ts';

/**
 * The bound is inclusive: with a minimum of 5, a pilot at level 5 passes, and the row reads "5+"
 * over "You: 5".
 */
export function RequirementsSection({ airline, pilot }: { airline: Airline; pilot: Pilot }) {
  return (
    <Card title="Requirements">
      <DataLine
        ok={pilot.level >= airline.minPilotLevel}
        label="Pilot level"
        value={`${airline.minPilotLevel}+`}
        actual={`You: ${pilot.level}`}
      />
    </Card>
  );
}

function DataLine({ ok, label, value, actual }: { ok: boolean; label: string; value: string; actual: string }) {
  return (
    <div className="flex items-center gap-3">
      <IconTile tone={ok ? 'success' : 'danger'} icon={ok ? <Check /> : <X />} />
      <div>
        <div className="font-semibold text-strong">
          {label}: <span className="font-normal text-muted">{value}</span>
        </div>
        <div className="text-xs text-subtle">{actual}</div>
      </div>
    </div>
  );
}
