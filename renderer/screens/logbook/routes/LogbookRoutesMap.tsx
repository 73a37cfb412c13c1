import { useMemo, useState } from 'react';
import { BaseMapTiles } from '#renderer/ui/map/BaseMapTiles.tsx';
import { FitBounds } from '#renderer/ui/map/controllers.ts';
import { MapView } from '#renderer/ui/map/MapView.tsx';
import type { MapStyle } from '#renderer/ui/map/mapStyle.ts';
import { CenteredMessage } from '#renderer/ui/status/CenteredMessage.tsx';
import type { FlightLogSummary } from '#shared/flights/flightLog.ts';
import { NetworkLayer } from './NetworkLayer.ts';
import { buildRouteNetwork, type NetworkAirport, networkBounds } from './routeNetwork.ts';

interface LogbookRoutesMapProps {
  flights: readonly FlightLogSummary[];
  airportByIcao: ReadonlyMap<string, NetworkAirport>;
  style: MapStyle;
}

export function LogbookRoutesMap({ flights, airportByIcao, style }: LogbookRoutesMapProps) {
  // The list is loaded anew after every report; the map is drawn anew only when its legs have changed.
  const legs = useMemo(() => flights.map(({ id }) => id).join(), [flights]);
  const [plotted, setPlotted] = useState({ legs, flights });
  if (plotted.legs !== legs) setPlotted({ legs, flights });

  const network = useMemo(() => buildRouteNetwork(plotted.flights, airportByIcao), [plotted, airportByIcao]);
  const bounds = useMemo(() => networkBounds(network), [network]);
  if (bounds.length === 0)
    return <CenteredMessage className="h-full bg-raised">No flights to plot yet</CenteredMessage>;

  const refitKey = `${style}-${network.stops.length}-${network.routes.length}`;
  // A jump back to the main world would leave behind what is drawn beyond the date line.
  const inMainWorld = bounds.every(([, lon]) => Math.abs(lon) <= 180);
  return (
    <MapView label="Routes flown" className="size-full" worldCopyJump={inMainWorld}>
      <BaseMapTiles style={style} />
      <FitBounds bounds={bounds} padding={20} refitKey={refitKey} />
      <NetworkLayer network={network} />
    </MapView>
  );
}
