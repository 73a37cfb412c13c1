/*
 * Collects the pilot's personal details beneath a live preview of the licence. The step keeps no
 * state of its own: each input shows a value from the wizard's state and reports a change as a
 * partial update, which comes back through the props and reaches the preview too.
 */
import type { ChangeEvent } from 'react';
import { NATIONALITY_OPTIONS } from '#renderer/format/nationalities.ts';
import { Field } from '#renderer/ui/form/Field.tsx';
import { Input } from '#renderer/ui/form/Input.tsx';
import { Select } from '#renderer/ui/form/Select.tsx';
import { Card } from '#renderer/ui/page/Card.tsx';
import { AvatarPicker } from '#renderer/ui/people/AvatarPicker.tsx';
import type { StepProps } from '../wizard/wizardState.ts';
import { LicencePreview } from './LicencePreview.tsx';

/**
 * Takes the place of a plain text label where a field may be left empty.
 */
function OptionalLabel({ text }: { text: string }) {
  return (
    <>
      {text} <span className="font-normal tracking-normal text-faint normal-case">(optional)</span>
    </>
  );
}

export function IdentityStep({ state, onChange }: StepProps) {
  // Supplies value and handler for a text input. The field name is used both to read the state and
  // to key the update, so typing "Maverick" under bind('callsign') sends { callsign: 'Maverick' }.
  const bind = (field: 'name' | 'callsign' | 'simbriefPilotId') => ({
    value: state[field],
    // The text is passed on exactly as typed, spaces included. Trimming here would swallow the
    // space between two names while it is being typed; the preview trims its own copy.
    onChange: (event: ChangeEvent<HTMLInputElement>) => onChange({ [field]: event.target.value }),
  });
  // The country select works with strings, so a null nationality is shown as '' and an empty
  // choice is turned back into null before it reaches the state.
  return (
    <>
      <LicencePreview state={state} />
      <Card title="Pilot details" subtitle="Printed on your licence">
        <div className="grid grid-cols-2 gap-4">
          <Field label="Photo" className="col-span-2 -mb-1">
            <AvatarPicker selectedId={state.avatarId} onSelect={(avatarId) => onChange({ avatarId })} />
          </Field>
          <Field label="Full name" className="col-span-2">
            <Input autoFocus maxLength={50} placeholder="e.g. Alex Morgan" {...bind('name')} />
          </Field>
          <Field label={<OptionalLabel text="Callsign" />}>
            <Input maxLength={20} placeholder="e.g. Maverick" {...bind('callsign')} />
          </Field>
          <Field label="Country">
            <Select
              value={state.nationality ?? ''}
              options={NATIONALITY_OPTIONS}
              onChange={(code) => onChange({ nationality: code || null })}
            />
          </Field>
          <Field
            label={<OptionalLabel text="SimBrief ID or username" />}
            hint="Connect SimBrief to pull operational flight plans for your contracts. You can change this later in Settings."
            className="col-span-2"
          >
            <Input mono maxLength={64} placeholder="e.g. 123456 or amorgan" {...bind('simbriefPilotId')} />
          </Field>
        </div>
      </Card>
    </>
  );
}
