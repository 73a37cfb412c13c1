/*
 * Shows one variant of a family: its photo, a variant switch where there is a choice, the section
 * buttons and a card for the open section. The open section is local state, whereas the variant
 * belongs to the parent and changes through the callback. The section's key and the variant go
 * through specCells, and the resulting cells fill either the manufacturer profile or the plain
 * grid.
 */
import { useState } from 'react';
import { useFormat } from '#renderer/format/useFormat.ts';
import { cx } from '#renderer/ui/cx.ts';
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';
import { Segmented } from '#renderer/ui/form/Segmented.tsx';
import { Card } from '#renderer/ui/page/Card.tsx';
import type { AircraftType } from '#shared/aircraft/aircraftType.ts';
import type { AircraftFamilyGroup } from '#shared/aircraft/families.ts';
import { CabinBar } from './CabinBar.tsx';
import { EngineCards } from './EngineCards.tsx';
import { ManufacturerProfile } from './ManufacturerProfile.tsx';
import { PhotoPlate } from './PhotoPlate.tsx';
import { SpecGrid } from './SpecGrid.tsx';
import { type DetailSection, SECTIONS, sectionSubtitle } from './sections.ts';
import { specCells } from './specCells.ts';

interface AircraftDetailProps {
  family: AircraftFamilyGroup;
  /**
   * Its code has to be among the family's members, which supply the options of the switch;
   * otherwise no option matches the value.
   */
  variant: AircraftType;
  onPickVariant: (code: string) => void;
}

export function AircraftDetail({ family, variant, onPickVariant }: AircraftDetailProps) {
  // The first section is just the starting value. While the component stays mounted, the open
  // section survives a change of family or variant, so the same figures can be compared across
  // aircraft.
  const [section, setSection] = useState<DetailSection>(SECTIONS[0]);
  // useFormat is a hook, so this call must stay ahead of any condition or early return.
  const cells = specCells(section.key, variant, useFormat());

  return (
    <div className="flex flex-col gap-4 short:gap-2.5">
      <PhotoPlate familyLabel={family.label} type={variant} />
      {family.hasVariants && (
        <div className="flex items-center gap-3 pl-1">
          <Eyebrow>Variant</Eyebrow>
          <Segmented
            aria-label="Variant"
            value={variant.code}
            options={family.members.map(({ code }) => ({ value: code, label: code }))}
            onChange={onPickVariant}
            className="shrink flex-wrap *:grow-0"
          />
        </div>
      )}
      <SectionSwitcher open={section} maker={variant.manufacturer} onOpen={setSection} />
      <Card
        title={`${section.number} · ${section.label}`}
        subtitle={section.descriptor}
        className="flex flex-col gap-3"
        headerClassName="mb-1 whitespace-nowrap"
      >
        {section.key === 'mfr' ? (
          <ManufacturerProfile name={variant.manufacturer} facts={cells} />
        ) : (
          <SpecGrid cells={cells} />
        )}
        {section.key === 'power' && <EngineCards type={variant} />}
        {section.key === 'capacity' && <CabinBar type={variant} />}
      </Card>
    </div>
  );
}

interface SectionSwitcherProps {
  /**
   * Compared by identity with the entries of SECTIONS. A copy with the same key would leave every
   * button unpressed.
   */
  open: DetailSection;
  /**
   * Feeds the button subtitles, which can thus depend on the manufacturer; the card uses the
   * section's fixed descriptor.
   */
  maker: string;
  onOpen: (section: DetailSection) => void;
}

function SectionSwitcher({ open, maker, onOpen }: SectionSwitcherProps) {
  return (
    <div className="grid grid-cols-3 gap-2 @3xl:grid-cols-6">
      {SECTIONS.map((section) => (
        <button
          key={section.key}
          type="button"
          aria-pressed={section === open}
          onClick={() => onOpen(section)}
          className={cx(
            'min-w-0 rounded-xl border px-3 py-2.5 text-left -outline-offset-2 transition-colors low:@max-3xl:flex low:@max-3xl:items-baseline low:@max-3xl:gap-2 low:@max-3xl:py-1.5',
            section === open
              ? 'night on-passport border-passport-accent/35 bg-passport'
              : 'bg-surface hover:border-border-strong',
          )}
        >
          <Eyebrow as="span" tone={section === open ? 'braid' : undefined}>
            {section.number}
          </Eyebrow>
          <span className="block truncate text-note font-semibold text-strong">{section.label}</span>
          <span className="block truncate text-mini text-muted low:@max-3xl:hidden">
            {sectionSubtitle(section, maker)}
          </span>
        </button>
      ))}
    </div>
  );
}
