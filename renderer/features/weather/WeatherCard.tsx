/*
 * Shows one airport's weather: a heading with the flight category, the decoded METAR figures, and
 * the raw METAR and TAF reports. `WeatherCard` keeps the label and airport for itself and passes
 * the rest on to `Reports`, which chooses between skeletons, an error notice and the two report
 * blocks. Each block handles its own missing report, so one can be absent while the other shows.
 */
import { Cloud } from 'lucide-react';
import type { ReactNode } from 'react';
import { AirportHeading } from '#renderer/ui/airport/AirportHeading.tsx';
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';
import { Figure } from '#renderer/ui/figures/Figure.tsx';
import { Card } from '#renderer/ui/page/Card.tsx';
import { ScrollArea } from '#renderer/ui/ScrollArea.tsx';
import { DashedNote } from '#renderer/ui/status/DashedNote.tsx';
import { Notice } from '#renderer/ui/status/Notice.tsx';
import { Skeleton } from '#renderer/ui/status/Skeleton.tsx';
import type { Airport } from '#shared/geo/airport.ts';
import type { MetarReport, TafReport, WeatherSnapshot } from '#shared/weather/weatherSnapshot.ts';
import { FltCatBadge } from './FltCatBadge.tsx';
import {
  decodeMetarSummary,
  formatObsAge,
  formatValidRange,
  metarCells,
  WEATHER_SERVICE_NAME,
} from './weatherTexts.ts';

interface WeatherCardProps {
  label: string;
  airport: Airport;
  /**
   * Null while nothing has been loaded for this airport, and its METAR and TAF may each be missing
   * too.
   */
  snapshot: WeatherSnapshot | null;
  loading: boolean;
  error: Error | null;
}

export function WeatherCard({ label, airport, ...weather }: WeatherCardProps) {
  // Without a METAR the badge falls back to its cloud and the row of figures is left out.
  const metar = weather.snapshot?.metar;
  return (
    <Card aria-label={`${label} weather`} className="flex flex-col gap-3">
      <AirportHeading label={label} airport={airport}>
        <FltCatBadge cat={metar?.fltCat} showFallback />
      </AirportHeading>
      {metar && <MetarCells metar={metar} />}
      <Reports icao={airport.icao} {...weather} />
    </Card>
  );
}

/**
 * The label of a figure is also its React key, so `metarCells` must not return the same label
 * twice.
 */
function MetarCells({ metar }: { metar: MetarReport }) {
  return (
    <div className="grid grid-cols-4 gap-3 pb-1">
      {metarCells(metar).map(([key, value]) => (
        <Figure key={key} label={key}>
          {value}
        </Figure>
      ))}
    </div>
  );
}

function Reports({ icao, snapshot, loading, error }: Omit<WeatherCardProps, 'label' | 'airport'> & { icao: string }) {
  // Skeletons appear only while there is nothing to show; a reload keeps the present reports on
  // screen. This check also precedes the error, so a retry without a snapshot shows as loading.
  if (loading && !snapshot) return <LoadingReports />;
  // An error replaces both report blocks even when a snapshot is at hand, while the heading and
  // figures above still draw from that snapshot.
  if (error) return <Notice tone="danger">Could not reach {WEATHER_SERVICE_NAME}.</Notice>;
  return (
    <>
      <MetarBlock metar={snapshot?.metar ?? null} stale={snapshot?.stale ?? false} />
      <TafBlock icao={icao} taf={snapshot?.taf ?? null} />
    </>
  );
}

/**
 * A stale report is still shown in full, marked beside its title. An empty raw text becomes a
 * dash, and an empty summary drops its line.
 */
function MetarBlock({ metar, stale }: { metar: MetarReport | null; stale: boolean }) {
  if (!metar) return <DashedNote>No METAR available for this station.</DashedNote>;
  const summary = decodeMetarSummary(metar);
  return (
    <ReportBox>
      <div className="flex justify-between gap-3">
        <Eyebrow icon={<Cloud />}>METAR {stale && <span className="text-warning">· stale</span>}</Eyebrow>
        <span className="figure text-2xs text-faint">{formatObsAge(metar.observedAt)}</span>
      </div>
      <p className="figure text-xs leading-relaxed wrap-break-word text-strong">{metar.raw || '-'}</p>
      {summary && <p className="text-xs text-subtle">{summary}</p>}
    </ReportBox>
  );
}

/**
 * `icao` serves only to label the scroll area, whose height is capped so that a long forecast does
 * not stretch the card.
 */
function TafBlock({ icao, taf }: { icao: string; taf: TafReport | null }) {
  if (!taf) return <p className="text-xs text-faint">No TAF issued for this station.</p>;
  return (
    <ReportBox>
      <div className="flex justify-between gap-3">
        <Eyebrow>TAF</Eyebrow>
        <span className="figure text-2xs text-faint">{formatValidRange(taf.validFrom, taf.validTo)}</span>
      </div>
      <ScrollArea label={`TAF of ${icao}`} className="figure max-h-32 text-xs leading-relaxed wrap-break-word">
        {taf.raw || '-'}
      </ScrollArea>
    </ReportBox>
  );
}

/**
 * Two boxes stand in for the METAR and TAF blocks, using the same `ReportBox` so that the outline
 * stays alike when the reports arrive.
 */
function LoadingReports() {
  return (
    <div role="status" aria-label="Loading weather" className="flex flex-col gap-3">
      <ReportBox>
        <div className="flex gap-2">
          <Skeleton width={70} />
          <Skeleton width={50} />
          <Skeleton width={44} />
          <Skeleton width={50} />
        </div>
        <Skeleton width="92%" />
      </ReportBox>
      <ReportBox>
        <Skeleton width="60%" />
        <Skeleton width="88%" />
      </ReportBox>
    </div>
  );
}

/**
 * The common frame of both reports and their skeletons; a change here alters all of them together.
 */
function ReportBox({ children }: { children: ReactNode }) {
  return <div className="flex flex-col gap-2 rounded-xl border bg-raised/35 px-3.5 py-3">{children}</div>;
}
