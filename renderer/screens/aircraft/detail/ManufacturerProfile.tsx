/*
 * Sets a maker's description beside an inset of labelled facts. The facts arrive already worded as
 * SpecCell rows, while the description is looked up here by the maker's name, so either can be
 * missing without the other. A null value reads NO DATA in the danger tone and still shows its
 * note. Labels serve as React keys and so must differ within one list.
 */
import { ManufacturerBadge } from '#renderer/ui/aircraft/ManufacturerBadge.tsx';
import { KeyValueList, KeyValueRow } from '#renderer/ui/figures/KeyValueList.tsx';
import { Inset } from '#renderer/ui/page/Inset.tsx';
import { Notice } from '#renderer/ui/status/Notice.tsx';
import { findManufacturer } from '#shared/aircraft/manufacturers.ts';
import type { SpecCell } from './specCells.ts';

export function ManufacturerProfile({ name, facts }: { name: string; facts: readonly SpecCell[] }) {
  // An unknown maker and a known one with an empty description both come out falsy here, and
  // either brings up the notice.
  const description = findManufacturer(name)?.description;
  return (
    <div className="grid items-start gap-5 @2xl:grid-cols-2">
      {description ? (
        <p className="text-lead leading-relaxed">{description}</p>
      ) : (
        <Notice tone="danger">No manufacturer profile on file for {name}.</Notice>
      )}
      <Inset className="pb-1">
        <div className="mb-1 flex items-center gap-3">
          <ManufacturerBadge name={name} />
          <h3 className="text-lead font-bold">{name}</h3>
        </div>
        <KeyValueList>
          {facts.map(({ label, value, note }) => (
            <KeyValueRow key={label} label={label} plain tone={value === null ? 'danger' : undefined}>
              {value ?? 'NO DATA'}
              {note && <div className="text-mini font-normal text-subtle">{note}</div>}
            </KeyValueRow>
          ))}
        </KeyValueList>
      </Inset>
    </div>
  );
}
