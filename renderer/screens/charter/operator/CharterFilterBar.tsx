/*
 * Shows the charter board's filters: from the current location, in the pilot's sim, and by
 * aircraft type, next to whatever the shared FilterBar adds. The filter values live with the
 * caller, and each control reports only the field that it changes, which the caller merges into
 * the rest. The only state held here is whether the aircraft picker is open. The picker's choices
 * come from the whole board and not from the filtered list, so picking one type does not take the
 * others off the menu.
 */
import { ChevronDown, MapPin, Plane, Warehouse } from 'lucide-react';
import { useMemo, useState } from 'react';
import { useHangar } from '#renderer/data/pilot/HangarProvider.tsx';
import { useWorldData } from '#renderer/data/world/WorldDataProvider.tsx';
import { AircraftThumbnail } from '#renderer/ui/aircraft/AircraftThumbnail.tsx';
import type { AircraftType } from '#shared/aircraft/aircraftType.ts';
import type { FlightContract } from '#shared/flights/flightContract.ts';
import { FilterBar } from '../filters/FilterBar.tsx';
import { FilterButton } from '../filters/FilterButton.tsx';
import { AircraftPickerModal } from './AircraftPickerModal.tsx';
import { typesOnBoard } from './aircraftChoices.ts';
import type { CharterFilters } from './operatorList.ts';

interface CharterFilterBarProps {
  /** The whole board, whose types the picker offers. */
  jobs: readonly FlightContract[];
  filters: CharterFilters;
  onChange: (changed: Partial<CharterFilters>) => void;
  currentLocationIcao: string | null;
}

export function CharterFilterBar({ jobs, filters, onChange, currentLocationIcao }: CharterFilterBarProps) {
  const { aircraftByCode } = useWorldData();
  // Serves twice: an empty hangar disables the sim toggle, and the picker marks the types in it.
  const hangarCodes = useHangar().codes;
  const [pickerOpen, setPickerOpen] = useState(false);
  // Collecting and sorting the types walks the whole board, so it is redone only when the jobs or
  // the aircraft records change, not when a filter is toggled or the picker opens.
  const types = useMemo(() => typesOnBoard(jobs, aircraftByCode), [jobs, aircraftByCode]);
  const { fromCurrentLocation, onlyInSim, aircraftCodes } = filters;

  // A picked code without an aircraft record maps to undefined but keeps its place in the array,
  // so the button's count still matches the number of codes in the filter.
  return (
    <FilterBar dataTour="charter-filters" filters={filters} onChange={onChange}>
      <FromHereToggle
        active={fromCurrentLocation}
        currentLocationIcao={currentLocationIcao}
        onClick={() => onChange({ fromCurrentLocation: !fromCurrentLocation })}
      />
      <InSimToggle
        active={onlyInSim}
        disabled={hangarCodes.size === 0}
        onClick={() => onChange({ onlyInSim: !onlyInSim })}
      />
      <AircraftFilterButton
        picked={aircraftCodes.map((code) => aircraftByCode.get(code))}
        onClick={() => setPickerOpen(true)}
      />
      <AircraftPickerModal
        open={pickerOpen}
        onClose={() => setPickerOpen(false)}
        types={types}
        selectedCodes={aircraftCodes}
        hangarCodes={hangarCodes}
        onChange={(codes) => onChange({ aircraftCodes: codes })}
      />
    </FilterBar>
  );
}

interface ToggleProps {
  active: boolean;
  onClick: () => void;
}

function FromHereToggle({ currentLocationIcao, ...toggle }: ToggleProps & { currentLocationIcao: string | null }) {
  // Without a known location there is nothing to compare departures with, so the button is
  // disabled and its label falls back to "From here".
  const unknown = currentLocationIcao === null;
  const title = unknown ? 'Current location unknown' : 'Show only flights from your current location';
  return (
    <FilterButton icon={<MapPin />} aria-pressed={toggle.active} disabled={unknown} title={title} {...toggle}>
      From {currentLocationIcao ?? 'here'}
    </FilterButton>
  );
}

function InSimToggle(toggle: ToggleProps & { disabled: boolean }) {
  const title = toggle.disabled
    ? 'Your hangar is empty. Fill it in under Settings to use this filter.'
    : 'Show only contracts on aircraft you have installed in your sim';
  return (
    <FilterButton icon={<Warehouse />} aria-pressed={toggle.active} title={title} {...toggle}>
      In my sim
    </FilterButton>
  );
}

function AircraftFilterButton({ picked, onClick }: { picked: (AircraftType | undefined)[]; onClick: () => void }) {
  // A single known type is shown by its picture and code. In other cases the label is a count: no
  // picks give "All aircraft", three give "3 aircraft", and one code without a record gives "1
  // aircraft" with the plane icon.
  const only = picked.length === 1 ? picked[0] : undefined;
  const thumbnail = only && (
    <AircraftThumbnail code={only.code} manufacturer={only.manufacturer} size="sm" className="-ml-2.5" />
  );
  return (
    <FilterButton
      active={picked.length > 0}
      aria-haspopup="dialog"
      icon={thumbnail ?? <Plane />}
      iconAfter={<ChevronDown />}
      onClick={onClick}
    >
      {only?.code ?? `${picked.length || 'All'} aircraft`}
    </FilterButton>
  );
}
