/*
 * Renders three independent blocks of facts about an aircraft, each under its own level 3 heading.
 * The listing block describes one used airframe and sets its price against a new one, the
 * specifications need just the type, and the manufacturer block starts from a name. They hold no
 * state and look up what they lack, such as the airport or the maker's record, while rendering.
 */
import { Building2, Calendar, MapPin } from 'lucide-react';
import { useWorldData } from '#renderer/data/world/WorldDataProvider.tsx';
import { engineTypeLabels, wakeCategoryLabels } from '#renderer/format/labels.ts';
import { formatNumber } from '#renderer/format/numbers.ts';
import { useFormat } from '#renderer/format/useFormat.ts';
import { ManufacturerBadge } from '#renderer/ui/aircraft/ManufacturerBadge.tsx';
import { findManufacturerLogo } from '#renderer/ui/art/logos.ts';
import { DottedLine } from '#renderer/ui/DottedLine.tsx';
import { StatCell, StatGrid } from '#renderer/ui/figures/StatGrid.tsx';
import { CardHeader } from '#renderer/ui/page/CardHeader.tsx';
import type { AircraftType } from '#shared/aircraft/aircraftType.ts';
import { findManufacturer } from '#shared/aircraft/manufacturers.ts';
import type { UsedAircraftListing } from '#shared/aircraft/ownedAircraft.ts';
import { hoursText, placeText, yearsText } from '../airframeTexts.ts';
import { percentAgainstNew } from './offer.ts';

/**
 * The percentage is called without a minus of its own, so it uses the plain hyphen: 75 against 100
 * new reads "-25%". A price above new shows a plus under the same label.
 */
export function ListingDetails({ aircraft, listing }: { aircraft: AircraftType; listing: UsedAircraftListing }) {
  // The lookup can miss; the location cell then falls back to the bare airport code.
  const location = useWorldData().airportByIcao.get(listing.locationIcao);
  return (
    <>
      <CardHeader level={3} title="Listing details" />
      <StatGrid className="mb-2">
        <StatCell label="Age">{yearsText(listing.ageYears)}y</StatCell>
        <StatCell label="Total hours">{hoursText(listing.totalHours)}</StatCell>
        <StatCell label="Discount vs new">
          <span className="text-accent-bright">{percentAgainstNew({ aircraft, listing })}</span>
        </StatCell>
        <StatCell label="Location" icon={<MapPin />}>
          {location ? placeText(location) : listing.locationIcao}
        </StatCell>
      </StatGrid>
    </>
  );
}

export function Specifications({ aircraft }: { aircraft: AircraftType }) {
  // Range and MTOW go through this formatter, which picks how they are written. Speed, altitude
  // and runway length have their units fixed in the markup, so the numbers must stay in knots,
  // feet and metres, as their field names say.
  const format = useFormat();
  return (
    <>
      <CardHeader level={3} title="Specifications" />
      <StatGrid cols={3} className="mb-2">
        <StatCell label="Seating">{aircraft.paxTypical} pax</StatCell>
        <StatCell label="Range">{format.distance(aircraft.rangeNm)}</StatCell>
        <StatCell label="Cruise speed">{aircraft.cruiseSpeedKts} kts</StatCell>
        <StatCell label="Cruise altitude">{formatNumber(aircraft.cruiseAltitudeFt)} ft</StatCell>
        <StatCell label="Engines">
          {aircraft.engineCount}× {engineTypeLabels[aircraft.engineType]}
        </StatCell>
        <StatCell label="MTOW">{format.weight(aircraft.mtowKg)}</StatCell>
        <StatCell label="Wake category">{wakeCategoryLabels[aircraft.icaoWake]}</StatCell>
        <StatCell label="Min runway">{formatNumber(aircraft.minRunwayM)} m</StatCell>
        <StatCell label="SimBrief type">
          <span className="figure">{aircraft.simbriefType}</span>
        </StatCell>
      </StatGrid>
    </>
  );
}

export function AboutManufacturer({ name }: { name: string }) {
  // The facts and the logo come from two separate lookups by the same name, so a maker can have
  // one without the other.
  const maker = findManufacturer(name);
  // One of the two is enough to keep the section. With neither, the heading goes as well, so no
  // empty block is left behind.
  if (!maker && !findManufacturerLogo(name)) return null;
  // With a logo but no record, the badge and name stand above the "No additional info" line, and
  // the description has to be read with an optional chain. The defunct year is tested against
  // undefined, so a maker without one simply lacks that entry.
  return (
    <>
      <CardHeader level={3} title="About the manufacturer" />
      <div className="flex gap-4">
        <ManufacturerBadge name={name} size="lg" />
        <div className="min-w-0">
          <h4 className="font-bold">{name}</h4>
          {maker ? (
            <DottedLine>
              <span>
                <MapPin />
                {maker.city}
              </span>
              <span>{maker.country}</span>
              <span>
                <Calendar />
                Founded {maker.founded}
              </span>
              {maker.defunct !== undefined && <span>defunct {maker.defunct}</span>}
            </DottedLine>
          ) : (
            <DottedLine>
              <span>
                <Building2 />
                No additional info on file.
              </span>
            </DottedLine>
          )}
          {maker?.description && <p className="mt-1.5 text-note text-muted">{maker.description}</p>}
        </div>
      </div>
    </>
  );
}
