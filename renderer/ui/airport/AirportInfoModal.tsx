/*
 * Shows one airport in a modal dialog: codes and name in the header, a band with the map beside
 * the runway diagram, then figures, runways and frequencies. The runways are requested once here
 * and handed to the map, the diagram, the figures and the table, so all four draw on the same
 * list. The frequency table loads its own rows from the ICAO code. Without an airport record a
 * short message takes the place of all this.
 */
import type { Airport, Runway } from '#shared/geo/airport.ts';
import { Chip } from '../Chip.tsx';
import { DialogBody } from '../dialog/DialogBody.tsx';
import { DialogHeader } from '../dialog/DialogHeader.tsx';
import { Modal } from '../dialog/Modal.tsx';
import { MapStyleToggle } from '../map/MapStyleToggle.tsx';
import { useMapStylePref } from '../map/mapStyle.ts';
import { CardHeader } from '../page/CardHeader.tsx';
import { CenteredMessage } from '../status/CenteredMessage.tsx';
import { AirportFigures } from './AirportFigures.tsx';
import { AirportMap } from './AirportMap.tsx';
import { FrequencyTable } from './FrequencyTable.tsx';
import { RunwayDiagram } from './RunwayDiagram.tsx';
import { RunwayTable } from './RunwayTable.tsx';
import { useRunways } from './useRunways.ts';

/**
 * The keys also form the type of the `role` prop, so a role added here is accepted there at once.
 */
const ROLE_LABELS = { departure: 'Departure', arrival: 'Arrival' };

interface AirportInfoModalProps {
  open: boolean;
  onClose: () => void;
  /** Null when the caller knows a code but holds no record of it. */
  airport: Airport | null;
  /** The airport's part in the job or flight at hand. */
  role?: keyof typeof ROLE_LABELS | null;
}

export function AirportInfoModal({ open, onClose, airport, role }: AirportInfoModalProps) {
  // Stays above the early return, because React needs the same hooks in the same order on each
  // render. A null airport or a closed dialog leaves the result null.
  const knownRunways = useRunways(airport?.icao ?? null, open);
  // The figures and the table take "not yet known" and "none" alike as an empty list. The map band
  // gets `knownRunways` instead, since the map treats the two differently.
  const runways = knownRunways ?? [];
  if (!airport) {
    return (
      <Modal open={open} onClose={onClose} label="Airport">
        <CenteredMessage>Airport data unavailable.</CenteredMessage>
      </Modal>
    );
  }
  return (
    <Modal open={open} onClose={onClose} size="2xl">
      <DialogHeader
        band
        eyebrow={role && ROLE_LABELS[role]}
        title={
          <span className="figure flex items-center gap-3 text-3xl">
            {airport.icao} {airport.iata && <Chip tone="accent">{airport.iata}</Chip>}
          </span>
        }
        description={<div className="truncate">{airport.name}</div>}
      />
      <LayoutBand airport={airport} runways={knownRunways} />
      <DialogBody className="gap-6">
        <AirportFigures airport={airport} runways={runways} />
        {runways.length > 0 && (
          <section>
            <CardHeader level={3} title="Runways" className="mb-2" />
            <RunwayTable runways={runways} />
          </section>
        )}
        <section>
          <CardHeader level={3} title="Frequencies" className="mb-3" />
          <FrequencyTable icao={airport.icao} />
        </section>
      </DialogBody>
    </Modal>
  );
}

function LayoutBand({ airport, runways }: { airport: Airport; runways: readonly Runway[] | null }) {
  // The style is held here, above the map, because the map draws in it and the toggle laid over
  // the map changes it.
  const [style, setStyle] = useMapStylePref('airport-popup:map-style-v1', 'map');
  return (
    <div className="flex h-85 border-b">
      <AirportMap airport={airport} runways={runways} style={style} className="min-w-0 flex-1">
        <MapStyleToggle value={style} onChange={setStyle} />
      </AirportMap>
      <div className="flex w-75 shrink-0 flex-col gap-3 border-l p-5">
        <CardHeader level={3} title="Runway layout" />
        <div className="min-h-0 flex-1">
          <RunwayDiagram runways={runways ?? []} />
        </div>
      </div>
    </div>
  );
}
