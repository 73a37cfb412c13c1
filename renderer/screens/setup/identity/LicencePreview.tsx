/*
 * Draws the licence card from the wizard's state while the pilot fills it in. Text is trimmed
 * first, and whatever is still empty shows a faint placeholder, so the card keeps its shape from
 * the start. Number and machine-readable lines are built from the same name and country code, with
 * pending values where the real ones don't exist yet.
 */
import { ImageIcon } from 'lucide-react';
import { buildMrz, mrzPendingPayload } from '#renderer/format/buildMrz.ts';
import { findNationality } from '#renderer/format/nationalities.ts';
import { findAvatarSrc } from '#renderer/ui/art/pilotAvatars.ts';
import { cx } from '#renderer/ui/cx.ts';
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';
import { Card } from '#renderer/ui/page/Card.tsx';
import { Avatar } from '#renderer/ui/people/Avatar.tsx';
import { LicenceBand, MachineReadableZone } from '#renderer/ui/people/licenceCard.tsx';
import type { WizardState } from '../wizard/wizardState.ts';

interface LicenceFieldProps {
  label: string;
  value: string;
  placeholder: string;
  mono?: boolean;
}

/**
 * An empty value counts as not filled in: the placeholder shows in faint ink, and the stronger
 * colour waits for a real value. Callers must therefore pass '' for a gap, not a lone prefix or a
 * space.
 */
function LicenceField({ label, value, placeholder, mono = false }: LicenceFieldProps) {
  const ink = mono ? 'font-bold text-accent' : 'font-semibold text-strong';
  return (
    <div className="min-w-0">
      <Eyebrow>{label}</Eyebrow>
      <div className={cx('mt-1 truncate', mono && 'figure', value ? ink : 'text-faint')}>{value || placeholder}</div>
    </div>
  );
}

function Photo({ avatarId, name }: { avatarId: string | null; name: string }) {
  // Destructuring a string takes its first whole character, even one that needs two UTF-16 units,
  // where name[0] would cut it in half. An empty name gives undefined and leads to the icon.
  const [initial] = name;
  // Handed to Avatar along with the picture's source, to stand in where there is no picture.
  const fallback = initial ? (
    <span className="text-4xl">{initial.toUpperCase()}</span>
  ) : (
    <Eyebrow as="span" className="flex flex-col items-center gap-1.5">
      <ImageIcon size={22} />
      Photo
    </Eyebrow>
  );
  return (
    <Avatar src={findAvatarSrc(avatarId)} fallback={fallback} className="size-26 rounded-xl border short:size-20" />
  );
}

/** The licence as it will be printed, following every keystroke. */
export function LicencePreview({ state }: { state: WizardState }) {
  const name = state.name.trim();
  const simbriefId = state.simbriefPilotId.trim();
  const country = findNationality(state.nationality);
  // "INT" stands in for a country that is not chosen or not found, so the number reads
  // VL-INT-PENDING while the Country field shows its dash.
  const natCode = country?.code ?? 'INT';
  // Both the lines and their payload take the same code, which keeps them in step with the number
  // under the photo. The name may still be empty here.
  const { line1, line2 } = buildMrz(name, natCode, mrzPendingPayload(natCode));

  return (
    <Card aria-label="Licence preview" padding="none" className="overflow-hidden">
      <LicenceBand licenceClass="STUDENT" />
      <div className="flex items-center gap-6 px-6 py-5 short:py-3">
        <div className="flex flex-col items-center gap-2 short:gap-1">
          <Photo avatarId={state.avatarId} name={name} />
          <span className="figure text-2xs text-subtle">VL-{natCode}-PENDING</span>
        </div>
        <div className="min-w-0 flex-1">
          <Eyebrow>Name</Eyebrow>
          <div
            className={cx(
              'truncate text-3xl leading-tight font-bold tracking-tight',
              name ? 'text-strong' : 'text-faint',
            )}
          >
            {name || 'Your name'}
          </div>
          <div className="mt-4 grid grid-cols-3 gap-4 short:mt-2">
            <LicenceField label="Callsign" value={state.callsign.trim()} placeholder="· callsign ·" mono />
            <LicenceField label="Country" value={country ? `${country.flag} ${country.name}` : ''} placeholder="-" />
            <LicenceField label="SimBrief" value={simbriefId && `@${simbriefId}`} placeholder="@simbrief" mono />
          </div>
        </div>
      </div>
      <MachineReadableZone line1={line1} line2={line2} />
    </Card>
  );
}
