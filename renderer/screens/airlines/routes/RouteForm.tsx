/*
 * Draws the form for a new route without keeping any state of its own. Each edit sends a complete
 * new draft up through `onDraft`, and the parent passes it back as `draft` on the next render.
 * Problems come down as one list and are matched to the inputs by field name.
 */
import { Button } from '#renderer/ui/Button.tsx';
import { bringIntoView } from '#renderer/ui/bringIntoView.ts';
import { Field } from '#renderer/ui/form/Field.tsx';
import { Input } from '#renderer/ui/form/Input.tsx';
import type { Airline } from '#shared/airlines/airline.ts';
import type { CustomRouteProblem } from '#shared/airlines/customRouteRules.ts';
import type { Airport } from '#shared/geo/airport.ts';
import { AirportPickerInput } from './AirportPickerInput.tsx';
import type { RouteDraft } from './routeDraft.ts';

interface RouteFormProps {
  airline: Airline;
  airports: readonly Airport[];
  draft: RouteDraft;
  onDraft: (draft: RouteDraft) => void;
  /**
   * Empty until the first attempt to submit, since `useCustomRoutes` holds the problems back; from
   * then on they follow each edit.
   */
  problems: readonly CustomRouteProblem[];
  busy: boolean;
  onSubmit: () => void;
}

export function RouteForm({ airline, airports, draft, onDraft, problems, busy, onSubmit }: RouteFormProps) {
  // Picks the first problem of a field, so a field with several shows one message at a time.
  // Undefined means no error.
  const problemFor = (name: keyof RouteDraft) => problems.find(({ field }) => field === name)?.message;
  // Gives an input its value and a handler that replaces one key. With `departureTime`, typing
  // 08:30 sends the old draft with only that key changed. The handler takes plain text, which
  // suits `AirportPickerInput` and `TimeInput`, whereas `Input` passes an event.
  const bind = (name: keyof RouteDraft) => ({
    value: draft[name],
    onChange: (text: string) => onDraft({ ...draft, [name]: text }),
  });
  // What both airport pickers share; `bind` adds the value and handler of each.
  const picker = { airports, placeholder: 'ICAO, city or name' };
  return (
    <form
      ref={bringIntoView}
      aria-label="File a route"
      className="grid gap-3 rounded-xl border bg-raised/35 p-4 @xl:grid-cols-3"
      onSubmit={(event) => {
        // Without this the browser would submit the form itself and load a new page.
        event.preventDefault();
        onSubmit();
      }}
    >
      <Field label="Flight number" error={problemFor('flightNumber')}>
        <Input
          mono
          autoFocus
          value={draft.flightNumber}
          placeholder={`${airline.iata ?? airline.icao}1000`}
          onChange={(event) => onDraft({ ...draft, flightNumber: event.target.value.toUpperCase() })}
        />
      </Field>
      <Field label="From" error={problemFor('departureIcao')}>
        <AirportPickerInput {...picker} {...bind('departureIcao')} />
      </Field>
      <Field label="To" error={problemFor('arrivalIcao')}>
        <AirportPickerInput {...picker} {...bind('arrivalIcao')} />
      </Field>
      <Field label="Off block (local)" error={problemFor('departureTime')}>
        <TimeInput {...bind('departureTime')} />
      </Field>
      <Field label="On block (local)" error={problemFor('arrivalTime')}>
        <TimeInput {...bind('arrivalTime')} />
      </Field>
      <Button type="submit" variant="primary" busy={busy} className="@xl:mt-5">
        {busy ? 'Filing...' : 'File route'}
      </Button>
      <p className="col-span-full text-xs text-subtle">
        Times are optional. Leave them blank and the route gets slotted wherever it fits.
      </p>
    </form>
  );
}

/**
 * Unwraps the event into text for `bind`. The text goes up exactly as typed: the placeholder only
 * suggests a form, and the check is made on the whole draft in `useCustomRoutes`.
 */
function TimeInput({ value, onChange }: { value: string; onChange: (text: string) => void }) {
  return (
    <Input
      mono
      inputMode="numeric"
      placeholder="HH:MM"
      value={value}
      onChange={(event) => onChange(event.target.value)}
    />
  );
}
