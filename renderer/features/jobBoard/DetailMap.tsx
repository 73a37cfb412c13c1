/*
 * Draws a route preview that can be opened at full size in a dialog. Both maps are fed from one
 * set of route data and one style preference, so a style picked on the preview also applies to the
 * large map. Only whether the dialog is open is kept as local state.
 */
import { Maximize2 } from 'lucide-react';
import { useState } from 'react';
import { DialogHeader } from '#renderer/ui/dialog/DialogHeader.tsx';
import { Modal } from '#renderer/ui/dialog/Modal.tsx';
import { IconButton } from '#renderer/ui/IconButton.tsx';
import { MapStyleToggle } from '#renderer/ui/map/MapStyleToggle.tsx';
import { useMapStylePref } from '#renderer/ui/map/mapStyle.ts';
import { RouteMap } from '#renderer/ui/map/RouteMap.tsx';
import type { JobTerms } from '#shared/flights/flightContract.ts';
import type { Airport } from '#shared/geo/airport.ts';

interface DetailMapProps {
  /**
   * The dialog title takes its codes from the job, so it names the route even while either airport
   * is null. The city names below it come from the airports and are blank until then.
   */
  job: Pick<JobTerms, 'departureIcao' | 'arrivalIcao'>;
  departure: Airport | null;
  arrival: Airport | null;
  /** Where the chosen map style is stored. */
  styleKey?: string;
}

/** The map at the top of a detail panel, with its style switch and its full-size dialog. */
export function DetailMap({ job, departure, arrival, styleKey = 'flights:detail-map-style-v1' }: DetailMapProps) {
  // Panels that use the same key share one preference, so a panel that should remember its own
  // style needs its own `styleKey`. Satellite is the default passed along.
  const [style, setStyle] = useMapStylePref(styleKey, 'satellite');
  const [expanded, setExpanded] = useState(false);
  // Spread into both maps, so anything added here reaches the preview and the dialog alike.
  const route = { departure, arrival, style };

  return (
    <div data-map-frame className="relative isolate min-h-28 flex-1 overflow-hidden rounded-2xl border shadow-paper">
      <div className="absolute inset-0">
        <RouteMap {...route} label="Preview" />
      </div>
      <MapStyleToggle value={style} onChange={setStyle} />
      <IconButton
        label="Expand map"
        icon={<Maximize2 />}
        variant="secondary"
        data-map-cover
        size="sm"
        onClick={() => setExpanded(true)}
        className="night absolute top-2.5 right-2.5"
      />
      <Modal open={expanded} onClose={() => setExpanded(false)} size="full">
        <DialogHeader
          title={
            <span className="figure">
              {job.departureIcao} → {job.arrivalIcao}
            </span>
          }
          description={`${departure?.city ?? ''} · ${arrival?.city ?? ''}`}
          className="border-b-0 py-3.5"
        />
        <div className="min-h-0 flex-1">
          <RouteMap {...route} />
        </div>
      </Modal>
    </div>
  );
}
