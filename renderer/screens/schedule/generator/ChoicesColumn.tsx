import { RefreshCw } from 'lucide-react';
import { Button } from '#renderer/ui/Button.tsx';
import { cx } from '#renderer/ui/cx.ts';
import { Field } from '#renderer/ui/form/Field.tsx';
import { Segmented } from '#renderer/ui/form/Segmented.tsx';
import { Select } from '#renderer/ui/form/Select.tsx';
import { Slider } from '#renderer/ui/form/Slider.tsx';
import { PinnedFoot } from '#renderer/ui/PinnedFoot.tsx';
import { CardHeader } from '#renderer/ui/page/CardHeader.tsx';
import { TONE_TEXT } from '#renderer/ui/tone.ts';
import type { AircraftByCode } from '#shared/aircraft/aircraftType.ts';
import type { Airline } from '#shared/airlines/airline.ts';
import {
  SCHEDULE_LEGS_MAX,
  SCHEDULE_LEGS_MIN,
  SCHEDULE_LENGTH_BANDS,
  type SchedulePrefs,
} from '#shared/airlines/schedulePrefs.ts';
import type { Airport } from '#shared/geo/airport.ts';
import type { Pilot } from '#shared/pilot/pilot.ts';
import {
  AUTOMATIC,
  automaticStartLabel,
  hubOptions,
  LENGTH_OPTIONS,
  PATTERN_OPTIONS,
  ratedTypeOptions,
} from './choices.ts';

interface ChoicesColumnProps {
  airline: Airline;
  pilot: Pilot;
  aircraftByCode: AircraftByCode;
  airportByIcao: ReadonlyMap<string, Airport>;
  prefs: SchedulePrefs;
  onChange: (change: Partial<SchedulePrefs>) => void;
  busy: 'preview' | 'accept' | null;
  hasPreview: boolean;
  onBuild: () => void;
}

export function ChoicesColumn({
  airline,
  pilot,
  aircraftByCode,
  airportByIcao,
  prefs,
  onChange,
  busy,
  hasPreview,
  onBuild,
}: ChoicesColumnProps) {
  const types = ratedTypeOptions(airline, pilot, aircraftByCode);
  const hubs = hubOptions(airline, airportByIcao);
  const building = busy === 'preview';
  const buildLabel = hasPreview ? 'Build another' : 'Build a block';
  const unrated = (
    <span className={TONE_TEXT.warning}>
      You're not rated on any aircraft in {airline.name}'s fleet. Sign-up should have granted a starter rating.
    </span>
  );

  return (
    <div className="flex w-100 shrink-0 flex-col border-r">
      <div className="min-h-0 flex-1 overflow-y-auto border-b">
        <div className="flex flex-col gap-5 px-6 py-5 short:gap-3.5">
          <CardHeader level={3} title="§1 · Equipment" />
          <Field label="Aircraft" hint={types.length === 0 && unrated}>
            <Select
              value={prefs.aircraftCode ?? AUTOMATIC}
              options={[{ value: AUTOMATIC, label: 'Auto · largest fleet share' }, ...types]}
              onChange={(code) => onChange({ aircraftCode: code === AUTOMATIC ? null : code })}
            />
          </Field>
          <CardHeader level={3} title="§2 · Routing" className="mt-1" />
          <Field
            label="Starting point"
            hint={hubs.length === 0 && `${airline.name} has no hubs in the dataset. Falls back to a random origin.`}
          >
            <Select
              value={prefs.startHubIcao ?? AUTOMATIC}
              options={[{ value: AUTOMATIC, label: automaticStartLabel(pilot, airportByIcao) }, ...hubs]}
              onChange={(icao) => onChange({ startHubIcao: icao === AUTOMATIC ? null : icao })}
            />
          </Field>
          <Field label="Leg distance" hint={SCHEDULE_LENGTH_BANDS[prefs.length].label}>
            <Segmented
              value={prefs.length}
              options={LENGTH_OPTIONS}
              onChange={(length) => onChange({ length })}
              className="w-full"
            />
          </Field>
          <Field label="Number of legs" hint={`${SCHEDULE_LEGS_MIN}–${SCHEDULE_LEGS_MAX} legs per block`}>
            <LegCountSlider value={prefs.legCount} onChange={(legCount) => onChange({ legCount })} />
          </Field>
          <Field label="Pattern" hint={PATTERN_OPTIONS.find(({ value }) => value === prefs.pattern)?.note}>
            <Segmented
              value={prefs.pattern}
              options={PATTERN_OPTIONS}
              onChange={(pattern) => onChange({ pattern })}
              className="w-full"
            />
          </Field>
        </div>
        <PinnedFoot />
      </div>
      <Button
        variant={hasPreview ? 'soft' : 'primary'}
        icon={<RefreshCw className={cx(building && 'animate-spin')} />}
        disabled={busy !== null || types.length === 0}
        onClick={onBuild}
        className="mx-6 my-4 short:my-3"
      >
        {building ? 'Building…' : buildLabel}
      </Button>
    </div>
  );
}

function LegCountSlider({ value, onChange }: { value: number; onChange: (count: number) => void }) {
  return (
    <div className="flex items-center gap-3">
      <Slider min={SCHEDULE_LEGS_MIN} max={SCHEDULE_LEGS_MAX} value={value} onChange={onChange} className="flex-1" />
      <span className="figure w-6 text-right text-lead font-bold text-strong">{value}</span>
    </div>
  );
}
