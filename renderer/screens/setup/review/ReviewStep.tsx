/*
 * Sums up the answers before the career begins: the licence plate, three tiles, and a closing note
 * or a choice about the tour. It only reads the state, so corrections happen in the earlier steps.
 * Path, money and base are each derived here, with wording for a base that was not found and for a
 * negative balance.
 */
import { Banknote, Briefcase, MapPin, Radio } from 'lucide-react';
import type { ReactNode } from 'react';
import { countryName } from '#renderer/format/countries.ts';
import { useFormat } from '#renderer/format/useFormat.ts';
import { cx } from '#renderer/ui/cx.ts';
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';
import { Card } from '#renderer/ui/page/Card.tsx';
import { Notice } from '#renderer/ui/status/Notice.tsx';
import { TONE_TEXT, type Tone } from '#renderer/ui/tone.ts';
import type { AircraftType } from '#shared/aircraft/aircraftType.ts';
import { STARTING_MONEY_AIRLINE_PATH, STARTING_MONEY_ZERO_PATH } from '#shared/balancing/careerStart.ts';
import type { Airport } from '#shared/geo/airport.ts';
import type { WizardState } from '../wizard/wizardState.ts';
import { LicencePlate } from './LicencePlate.tsx';

interface TileProps {
  icon: ReactNode;
  label: string;
  value: string;
  sub?: string;
  /**
   * Sets the value in the figure style, used here for the airport code and the money.
   */
  mono?: boolean;
  tone?: Tone;
}

/**
 * Without a tone the value falls back to the strong text colour. A missing or empty sub leaves out
 * the second line altogether.
 */
function Tile({ icon, label, value, sub, mono = false, tone }: TileProps) {
  return (
    <Card className="short:px-4 short:py-3">
      <Eyebrow icon={icon}>{label}</Eyebrow>
      <div
        className={cx('mt-2 text-xl font-bold short:mt-1', mono && 'figure', tone ? TONE_TEXT[tone] : 'text-strong')}
      >
        {value}
      </div>
      {sub && <div className="text-xs text-subtle">{sub}</div>}
    </Card>
  );
}

interface ReviewStepProps {
  state: WizardState;
  airports: readonly Airport[];
  /**
   * Only passed on to LicencePlate, which looks up the rated type.
   */
  aircraft: readonly AircraftType[];
  /** Takes the place of the note that announces the tour. */
  tourChoice: ReactNode;
}

export function ReviewStep({ state, airports, aircraft, tourChoice }: ReviewStepProps) {
  const { currency } = useFormat();
  const fromZero = state.careerPath === 'zero';
  // Anything but the zero path counts as the airline one, so a library start would show the wrong
  // sum; the step order for that choice ends before the review.
  const money = fromZero ? STARTING_MONEY_ZERO_PATH : STARTING_MONEY_AIRLINE_PATH;
  // Undefined when no base is set or its code is not in the list. The tile then says "Not set" and
  // has no second line.
  const base = airports.find(({ icao }) => icao === state.homeBaseIcao);
  // Trimming comes first, since a leading space would make the first part empty: " Jo Smith" gives
  // "Jo". A blank name splits into one empty string, and || turns that into "captain", which ??
  // would not.
  const firstName = state.name.trim().split(' ')[0] || 'captain';

  // The sign of the money decides both the caption and the colour, and exactly 0 counts as money
  // in the bank. The tour note appears only when tourChoice is null or undefined; passing false
  // would show neither.
  return (
    <>
      <LicencePlate state={state} aircraft={aircraft} />
      <div className="grid grid-cols-3 gap-4">
        <Tile
          icon={<Briefcase />}
          label="Career path"
          value={fromZero ? 'From zero' : 'Airline pilot'}
          sub={fromZero ? 'Light singles and charter work' : 'Type rated from day one'}
        />
        <Tile
          icon={<MapPin />}
          label="Home base"
          value={base?.icao ?? 'Not set'}
          sub={base && `${base.city}, ${countryName(base.country)}`}
          mono
        />
        <Tile
          icon={<Banknote />}
          label="Starting funds"
          value={currency(money)}
          sub={money < 0 ? 'Training debt to pay back' : 'In the bank'}
          tone={money < 0 ? 'danger' : 'success'}
          mono
        />
      </div>
      {tourChoice ?? (
        <Notice icon={<Radio />}>
          {firstName}, once you begin, your chief pilot will show you round the place. It takes a couple of minutes and
          you can wave it off at any point.
        </Notice>
      )}
    </>
  );
}
