/*
 * Lists aircraft types as checkboxes, grouped under a family heading where the family has
 * variants. The selection is controlled from outside: each box works out a complete new set of
 * codes and hands it to the owner, and the ticks change once that set comes back as `value`.
 * Headings and single types go through the same helper, so they cannot disagree about what is
 * held.
 */
import { Checkbox } from '#renderer/ui/form/Checkbox.tsx';
import { PickList } from '#renderer/ui/table/PickList.tsx';
import type { AircraftType } from '#shared/aircraft/aircraftType.ts';
import type { AircraftFamilyGroup } from '#shared/aircraft/families.ts';
import { withCodes } from './hangarSelection.ts';

export interface Selection {
  value: ReadonlySet<string>;
  /**
   * Receives the whole new selection, not just the codes that changed.
   */
  onChange: (codes: Set<string>) => void;
}

function TypeCheckbox({ type, value, onChange }: Selection & { type: AircraftType }) {
  return (
    <Checkbox checked={value.has(type.code)} onChange={(on) => onChange(withCodes(value, [type.code], on))}>
      {type.name} <span className="figure ml-1 text-mini text-subtle">{type.code}</span>
    </Checkbox>
  );
}

function Family({ family, ...selection }: Selection & { family: AircraftFamilyGroup }) {
  const codes = family.members.map(({ code }) => code);
  // Derived on each render, so the heading follows its types. With 2 of 3 held it shows 2/3 and
  // stays unticked; ticking it adds the third, and unticking a full family removes all three. Only
  // the members passed in count, so during a search the heading acts on the visible types alone.
  const held = codes.filter((code) => selection.value.has(code)).length;
  return (
    <>
      <div className="flex items-center justify-between gap-3">
        <Checkbox
          checked={held === codes.length}
          onChange={(on) => selection.onChange(withCodes(selection.value, codes, on))}
          className="font-semibold text-strong"
        >
          {family.label}
        </Checkbox>
        <span className="figure text-mini text-subtle">
          {held}/{codes.length}
        </span>
      </div>
      <div className="mt-2 grid grid-cols-[repeat(auto-fill,minmax(15rem,1fr))] gap-x-4 gap-y-1.5 pl-7">
        {family.members.map((type) => (
          <TypeCheckbox key={type.code} type={type} {...selection} />
        ))}
      </div>
    </>
  );
}

/**
 * A family without variants gets no heading, as its checkbox would only repeat the type's own.
 */
export function FamilyList({ families, ...selection }: Selection & { families: readonly AircraftFamilyGroup[] }) {
  return (
    <PickList aria-label="Aircraft types" className="divide-y">
      {families.map((family) => (
        <li key={family.id} className="px-4 py-2.5">
          {family.hasVariants ? (
            <Family family={family} {...selection} />
          ) : (
            family.members.map((type) => <TypeCheckbox key={type.code} type={type} {...selection} />)
          )}
        </li>
      ))}
    </PickList>
  );
}
