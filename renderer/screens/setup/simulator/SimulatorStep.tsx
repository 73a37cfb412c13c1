/*
 * Offers the supported simulators as two cards and reports the one clicked. It keeps no state: the
 * selected card follows from value, and the wizard passes chooseSimulator as onChange, which also
 * resets the hangar and stores the choice.
 */
import { Check, Monitor } from 'lucide-react';
import { isMac } from '#renderer/data/clients.ts';
import { cx } from '#renderer/ui/cx.ts';
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';
import { ChoiceCard } from '#renderer/ui/form/ChoiceCard.tsx';
import { IconTile } from '#renderer/ui/IconTile.tsx';
import { PassportBand } from '#renderer/ui/page/PassportBand.tsx';
import type { SimulatorId } from '#shared/sim/simulator.ts';

/**
 * The const assertion keeps each id a literal, so it can be passed to onChange as a SimulatorId;
 * widened to string it would not type-check. Each entry carries two descriptions, since what can
 * run on the machine at hand differs: on a Mac, MSFS is reached through the bridge, while X-Plane
 * can run locally.
 */
const SIMULATORS = [
  {
    id: 'msfs',
    ref: 'MSFS 2020 · 2024',
    title: 'Microsoft Flight Simulator',
    onMac: 'Runs on your Windows PC. This Mac reads it through the Velantra Bridge.',
    elsewhere: 'On this PC, or on another one through the Velantra Bridge.',
  },
  {
    id: 'xplane',
    ref: 'X-PLANE 12.1.1+',
    title: 'X-Plane 12',
    onMac: 'Right here on this Mac, or on another computer through the Velantra Bridge.',
    elsewhere: 'On this PC, or on another computer through the Velantra Bridge.',
  },
] as const;

/**
 * The card already selected still reports a click. Its caller ignores an unchanged id, so that
 * click does not undo edits to the hangar.
 */
export function SimulatorStep({ value, onChange }: { value: SimulatorId; onChange: (id: SimulatorId) => void }) {
  return (
    <>
      <div className="grid grid-cols-2 gap-4">
        {SIMULATORS.map(({ id, ref, title, onMac, elsewhere }) => {
          // With value 'xplane' the first card gets false and the second true, so exactly one
          // shows the check mark, the ring and the plane.
          const active = id === value;
          return (
            <ChoiceCard
              key={id}
              selected={active}
              onClick={() => onChange(id)}
              className={cx(
                'flex flex-col overflow-hidden rounded-2xl bg-surface p-0 shadow-paper',
                active && 'ring-2 ring-accent inset-ring-0',
              )}
            >
              <PassportBand plane={active ? 'md' : undefined} className="p-6">
                <IconTile
                  size="lg"
                  icon={active ? <Check /> : <Monitor />}
                  className={cx(active && 'bg-accent text-on-accent dark:text-on-accent')}
                />
                <Eyebrow tone="accent" className="mt-16 short:mt-10">
                  {ref}
                </Eyebrow>
                <div className="mt-1 text-xl font-bold tracking-tight text-strong xl:text-2xl">{title}</div>
              </PassportBand>
              <p className="px-6 py-5 text-muted">{isMac() ? onMac : elsewhere}</p>
            </ChoiceCard>
          );
        })}
      </div>
      <p className="text-center text-note text-subtle">
        Flying both? Pick the one you fly most. You can switch any time in Settings.
      </p>
    </>
  );
}
