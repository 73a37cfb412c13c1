/*
 * Joins the ways of filling a hangar around one selection owned by the caller. Presets, scan
 * results and the list all report a new set through the same `onChange`, and nothing of the
 * selection is stored here. The simulator setting decides which presets are offered and whether
 * scanning is possible. A finished scan shows either its matches or a notice explaining why there
 * are none, until it is dismissed.
 */
import { FolderOpen, Plus, ScanSearch } from 'lucide-react';
import { useMemo, useState } from 'react';
import { isMac } from '#renderer/data/clients.ts';
import { useSettings } from '#renderer/data/settings/SettingsProvider.tsx';
import { Button } from '#renderer/ui/Button.tsx';
import { ProgressBar } from '#renderer/ui/figures/ProgressBar.tsx';
import { SearchField } from '#renderer/ui/form/SearchField.tsx';
import { CenteredMessage } from '#renderer/ui/status/CenteredMessage.tsx';
import type { AircraftType } from '#shared/aircraft/aircraftType.ts';
import { resolveAircraftFamilies } from '#shared/aircraft/families.ts';
import { parseSimulator, type SimulatorId } from '#shared/sim/simulator.ts';
import { FamilyList, type Selection } from './FamilyList.tsx';
import { searchFamilies, withCodes } from './hangarSelection.ts';
import { ScanMatches } from './ScanMatches.tsx';
import { ScanNotice } from './ScanNotice.tsx';
import { EDITION_PRESETS } from './stockFleets.ts';
import { useAircraftScan } from './useAircraftScan.ts';

interface PickerProps extends Selection {
  aircraft: readonly AircraftType[];
}

/**
 * Works on the whole catalogue, whatever the search shows. The count covers only codes in the
 * catalogue, so a held code that is missing from it is not included.
 */
function BulkActions({ aircraft, simulator, value, onChange }: PickerProps & { simulator: SimulatorId }) {
  const known = aircraft.map(({ code }) => code);
  // Adding merges with what is already held, so a preset never unticks a type and applying it
  // twice changes nothing. Preset codes absent from the catalogue are filtered out before they get
  // here, as they would have no checkbox to untick them. Clear, by contrast, replaces the
  // selection with an empty set.
  const add = (codes: readonly string[]) => onChange(withCodes(value, codes, true));
  return (
    <div className="flex flex-wrap items-center gap-1.5">
      <p role="status" className="mr-auto text-note text-subtle">
        <b className="figure text-lead text-strong">{known.filter((code) => value.has(code)).length}</b> of{' '}
        {known.length} selected
      </p>
      {EDITION_PRESETS[simulator].map(({ label, codes }) => (
        <Button key={label} size="sm" icon={<Plus />} onClick={() => add(codes.filter((code) => known.includes(code)))}>
          {label}
        </Button>
      ))}
      <Button variant="ghost" size="sm" onClick={() => add(known)}>
        Select all
      </Button>
      <Button variant="ghost" size="sm" onClick={() => onChange(new Set())}>
        Clear
      </Button>
    </div>
  );
}

/**
 * Picks the aircraft types installed in the selected simulator: by preset, by hand or by a scan of its folders. In a
 * flex column its list takes the height that is left, and scrolls.
 */
export function HangarSelector({ autoScan = false, ...picker }: PickerProps & { autoScan?: boolean }) {
  const simulator = parseSimulator(useSettings().get('sim.simulator'));
  // On a Mac only X-Plane can be scanned. The flag hides both scan buttons and also holds back the
  // automatic scan, so the two cannot drift apart.
  const canScan = simulator === 'xplane' || !isMac();
  // Progress is null whenever no scan is running, which is what returns the button to its plain
  // label and removes the bar.
  const { scanning, progress, report, scan, scanFolder, dismiss } = useAircraftScan(autoScan && canScan);
  const [search, setSearch] = useState('');
  // Grouping depends on the catalogue alone, so typing in the search field filters the existing
  // groups without rebuilding them.
  const families = useMemo(() => resolveAircraftFamilies(picker.aircraft), [picker.aircraft]);
  const shown = searchFamilies(families, search);

  return (
    <div className="flex grow flex-col gap-3">
      <BulkActions simulator={simulator} {...picker} />
      <div className="flex gap-2">
        <SearchField size="md" placeholder="Search aircraft" value={search} onChange={setSearch} className="flex-1" />
        {canScan && (
          <Button icon={<ScanSearch />} busy={scanning} onClick={scan}>
            {progress ? `Scanning ${progress.scanned} of ${progress.total}` : 'Scan'}
          </Button>
        )}
        {canScan && (
          <Button icon={<FolderOpen />} disabled={scanning} onClick={scanFolder}>
            Choose folder
          </Button>
        )}
      </div>
      {progress && <ProgressBar label="Scan progress" percent={(progress.scanned / progress.total) * 100} />}
      {report?.status === 'ok' && report.result.matches.length > 0 ? (
        <ScanMatches result={report.result} onClose={dismiss} {...picker} />
      ) : (
        report && <ScanNotice report={report} simulator={simulator} onDismiss={dismiss} />
      )}
      <div className="relative grow basis-60 overflow-y-auto rounded-xl border bg-surface">
        {shown.length > 0 ? (
          <FamilyList families={shown} value={picker.value} onChange={picker.onChange} />
        ) : (
          <CenteredMessage>No aircraft match “{search}”</CenteredMessage>
        )}
      </div>
    </div>
  );
}
