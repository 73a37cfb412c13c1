/*
 * Lays out one airline's record: identity, route map, fleet, hubs and carrier figures. World data
 * and the airline's routes are resolved here once and passed down, so the map, the hub list and
 * the figures work from the same hubs and routes. With a contract, the record gains the hiring
 * sections and an action bar, and takes page margins of its own; without one it stays a plain
 * reference card.
 */
import { type ReactNode, useMemo } from 'react';
import { countOutstations } from '#renderer/data/world/countOutstations.ts';
import { useAirlineRoutes } from '#renderer/data/world/useAirlineRoutes.ts';
import { useWorldData } from '#renderer/data/world/WorldDataProvider.tsx';
import { CountryBand } from '#renderer/features/worldLists/CountryBand.tsx';
import { formatNumber } from '#renderer/format/numbers.ts';
import { brandVariables, DEFAULT_BRAND_COLOR } from '#renderer/ui/airline/brand.ts';
import { cx } from '#renderer/ui/cx.ts';
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';
import { MapStyleToggle } from '#renderer/ui/map/MapStyleToggle.tsx';
import { useMapStylePref } from '#renderer/ui/map/mapStyle.ts';
import { Card } from '#renderer/ui/page/Card.tsx';
import type { AircraftType } from '#shared/aircraft/aircraftType.ts';
import type { Airline } from '#shared/airlines/airline.ts';
import { holdsFleetRating } from '#shared/airlines/fleetRatings.ts';
import type { Pilot } from '#shared/pilot/pilot.ts';
import { AirlineIdentity } from './AirlineIdentity.tsx';
import { AirlineNetworkMap } from './AirlineNetworkMap.tsx';
import { fleetCodes, fleetRows, hubAirports, starterAircraft } from './airlineFacts.ts';
import { CarrierData } from './CarrierData.tsx';
import { FleetComposition, PrimaryHubs } from './FleetAndHubs.tsx';
import { CompensationSection } from './hiring/CompensationSection.tsx';
import { ContractActionBar } from './hiring/ContractActionBar.tsx';
import type { ContractContext } from './hiring/ContractContext.ts';
import { InitialTrainingSection } from './hiring/InitialTrainingSection.tsx';
import { RequirementsSection } from './hiring/RequirementsSection.tsx';
import './brand.css';

interface AirlineDetailBodyProps {
  airline: Airline;
  /**
   * Without this callback the hub buttons are disabled, and without the next one the fleet rows
   * are.
   */
  onOpenAirport?: (icao: string) => void;
  onOpenAircraft?: (code: string) => void;
  /** Turns the reference record into an employer's offer. */
  contract?: ContractContext;
  footerSlot?: ReactNode;
  /** A change reads the network again. */
  routesRefreshToken?: number;
}

/** The full record of an airline. Its host scrolls it. */
export function AirlineDetailBody({
  airline,
  onOpenAirport,
  onOpenAircraft,
  contract,
  footerSlot,
  routesRefreshToken,
}: AirlineDetailBodyProps) {
  const { airportByIcao, airportByIata, aircraftByCode } = useWorldData();
  const [style, setStyle] = useMapStylePref('airlines-explorer:map-style-v1', 'map');
  const routes = useAirlineRoutes(airline.iata, routesRefreshToken);
  // Memoised because hubAirports returns a new array at each call, and the map rebuilds its
  // network whenever the identity of the hubs changes. Hub codes absent from the world data are
  // dropped, so the hub count passed on below can be lower than the length of the airline's own
  // list.
  const hubs = useMemo(() => hubAirports(airline, airportByIcao), [airline, airportByIcao]);
  // Hubs are left out and repeats count once: with EGLL as the only hub, the routes LHR-JFK,
  // JFK-LHR and LHR-BOS give 2. The count is 0 as long as either the routes or the airports are
  // empty.
  const destinations = useMemo(
    () => formatNumber(countOutstations(routes, airline.hubIcaos, airportByIata)),
    [routes, airline, airportByIata],
  );
  // Fleet lines of unknown types are dropped here, so both the composition list and the starter
  // aircraft rest on known types only.
  const fleet = fleetRows(airline, aircraftByCode);
  const brandColor = airline.brandColor ?? DEFAULT_BRAND_COLOR;

  // The brand variables are set on the outermost element so that the article and the action bar
  // beside it both inherit them.
  return (
    <div className="branded" style={brandVariables(brandColor)}>
      <article className={cx('@container isolate flex flex-col gap-5', contract && 'mx-auto max-w-5xl px-5 pb-7')}>
        <Card padding="none" className="overflow-hidden">
          <CountryBand country={airline.country} detail={airline.alliance} caption="Carrier record" />
          <AirlineIdentity airline={airline} brandColor={brandColor} pilot={contract?.pilot} />
          <div data-map-frame className="night relative isolate h-120 bg-canvas short:h-72">
            <AirlineNetworkMap hubs={hubs} routes={routes} airportByIata={airportByIata} style={style} />
            <Eyebrow
              data-map-cover
              className="pointer-events-none absolute top-2.5 right-2.5 rounded-md border border-border-strong bg-canvas/85 px-2.5 py-1.5 text-body"
            >
              Route network · {destinations} destinations
            </Eyebrow>
            <MapStyleToggle value={style} onChange={setStyle} />
          </div>
          <div className="grid @2xl:grid-cols-[minmax(0,1fr)_300px]">
            <div className="flex min-w-0 flex-col gap-6 p-6">
              <FleetComposition size={airline.size} rows={fleet} onOpen={onOpenAircraft} />
              <PrimaryHubs hubs={hubs} onOpen={onOpenAirport} />
            </div>
            <CarrierData airline={airline} destinations={destinations} hubCount={hubs.length} />
          </div>
        </Card>
        {contract && <HiringSections airline={airline} pilot={contract.pilot} starter={starterAircraft(fleet)} />}
        {footerSlot}
      </article>
      {contract && <ContractActionBar airline={airline} brandColor={brandColor} {...contract} />}
    </div>
  );
}

/**
 * Rendered only with a contract, between the card and the footer slot. `starter` is null when no
 * fleet line has a known type.
 */
function HiringSections({ airline, pilot, starter }: { airline: Airline; pilot: Pilot; starter: AircraftType | null }) {
  const { aircraftByCode } = useWorldData();
  const isRated = holdsFleetRating(pilot, fleetCodes(airline), aircraftByCode);
  // Pilots already employed here get no training card, whatever their ratings, and neither do
  // those for whom holdsFleetRating answers true. A null starter hides the card as well, since
  // there would be no type to name.
  const needsTraining = pilot.currentAirlineId !== airline.id && !isRated;
  return (
    <>
      <RequirementsSection airline={airline} pilot={pilot} />
      {needsTraining && starter && <InitialTrainingSection aircraft={starter} />}
      <CompensationSection airline={airline} pilot={pilot} />
    </>
  );
}
