/*
 * Keeps the hiring board's stored preferences and its search text, and derives the lists the board
 * shows. World data, hangar codes, mail and the pilot each feed memoised filters, so a list is
 * worked out again only when one of its own inputs changes. The tab decides which airlines the
 * visible list starts from; offers and fleet options come from the full list whatever the tab.
 */
import { useMemo, useState } from 'react';
import { useInbox } from '#renderer/data/inbox/useInbox.ts';
import { useHangar } from '#renderer/data/pilot/HangarProvider.tsx';
import { useStoredState } from '#renderer/data/useStoredState.ts';
import { useWorldData } from '#renderer/data/world/WorldDataProvider.tsx';
import { checkAirlineEligibility } from '#shared/airlines/eligibility.ts';
import type { Pilot } from '#shared/pilot/pilot.ts';
import { fleetAircraftOptions, offeredAirlines, visibleAirlines } from './boardLists.ts';
import { boardStateSchema, type ContractsPageState } from './boardState.ts';

const STORAGE_KEY = 'contracts-page:state-v2';

export type HiringBoard = ReturnType<typeof useHiringBoard>;

/** The board's preferences and the lists that follow from them. */
export function useHiringBoard(pilot: Pilot) {
  const { airlines, aircraftByCode } = useWorldData();
  const { codes: hangarCodes } = useHangar();
  const { data: mail } = useInbox('mail');
  // Parsing an empty object yields the defaults. The search beside it is plain state and is not
  // stored under the key.
  const [state, setState] = useStoredState(STORAGE_KEY, boardStateSchema, boardStateSchema.parse({}));
  const [search, setSearch] = useState('');
  const { licenses, currentAirlineId } = pilot;

  const eligibleAirlines = useMemo(
    () => airlines.filter((airline) => checkAirlineEligibility(pilot, airline, aircraftByCode).eligible),
    [airlines, pilot, aircraftByCode],
  );
  // Every tab but 'eligible' starts from all airlines.
  const bucket = state.tab === 'eligible' ? eligibleAirlines : airlines;
  const visible = useMemo(
    () => visibleAirlines(bucket, state, search, { licenses, hangarCodes, aircraftByCode }),
    [bucket, state, search, licenses, hangarCodes, aircraftByCode],
  );
  // The fallback for absent mail sits inside the callback, since a new empty array among the
  // dependencies would defeat the memo.
  const offered = useMemo(
    () => offeredAirlines(mail ?? [], airlines, currentAirlineId),
    [mail, airlines, currentAirlineId],
  );
  const fleetOptions = useMemo(
    () => fleetAircraftOptions(airlines, aircraftByCode, hangarCodes),
    [airlines, aircraftByCode, hangarCodes],
  );

  return {
    state,
    // Merges into the last state, so a caller names just the fields it changes and successive
    // updates keep each other's.
    update: (change: Partial<ContractsPageState>) => setState((last) => ({ ...last, ...change })),
    search,
    setSearch,
    allAirlinesCount: airlines.length,
    eligibleCount: eligibleAirlines.length,
    visible,
    offered,
    fleetOptions,
  };
}
