/*
 * Shows one flown special charter in a dialog: a passport-style header with both ends of the
 * route, the story, the facts of the job and the pilot's own results. The outer component splits
 * its props, using the route and close handler itself and handing the rest to the stamp panel. The
 * route ends and the facts each look up airports in the world data, and show a dash where the
 * lookup gives them nothing to print.
 */
import { ExternalLink } from 'lucide-react';
import { useWorldData } from '#renderer/data/world/WorldDataProvider.tsx';
import { aircraftCategoryLabels, specialTierLabels } from '#renderer/format/labels.ts';
import { useFormat } from '#renderer/format/useFormat.ts';
import { Button } from '#renderer/ui/Button.tsx';
import { cx } from '#renderer/ui/cx.ts';
import { DialogBody } from '#renderer/ui/dialog/DialogBody.tsx';
import { Modal } from '#renderer/ui/dialog/Modal.tsx';
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';
import { Figure } from '#renderer/ui/figures/Figure.tsx';
import { StatCell, StatGrid } from '#renderer/ui/figures/StatGrid.tsx';
import { Inset } from '#renderer/ui/page/Inset.tsx';
import { PassportBand } from '#renderer/ui/page/PassportBand.tsx';
import { TearLine } from '#renderer/ui/ticket/Perforation.tsx';
import type { SpecialRoute, SpecialTier } from '#shared/flights/specials/specialRoute.ts';
import { wholeNmBetween } from '#shared/geo/distance.ts';
import type { EarnedStamp } from './badges.ts';
import { Story } from './Story.tsx';
import { TIER_INK } from './stampLook.ts';

/**
 * The stamp here can't be null, so the caller has to check that the route has been flown before it
 * renders the dialog.
 */
interface StampPanelProps {
  tier: SpecialTier;
  earned: EarnedStamp;
  onOpenLogbook: (flightLogId: number) => void;
}

/**
 * Extending the panel's props lets the dialog collect them with a rest pattern and spread them on;
 * a prop added to StampPanelProps reaches the panel without a change in between.
 */
interface SpecialCharterDetailProps extends StampPanelProps {
  route: SpecialRoute;
  onClose: () => void;
}

/**
 * After route and onClose are taken out, stamp holds tier, earned and onOpenLogbook. The header
 * and the story read from it too, for the tier label and the date of the first flight.
 */
export function SpecialCharterDetail({ route, onClose, ...stamp }: SpecialCharterDetailProps) {
  return (
    <Modal open size="lg" onClose={onClose}>
      <PassportBand plane="sm" className="px-6 py-5">
        <Eyebrow tone="accent">Special charter · {specialTierLabels[stamp.tier]}</Eyebrow>
        <h2 className="mt-1 pr-8 text-2xl font-bold tracking-tight">{route.title}</h2>
        <div className="mt-4 flex items-start gap-4">
          <RouteEnd icao={route.depIcao} />
          <div
            aria-hidden
            className="flex h-9 flex-1 items-center gap-3 text-lg text-passport-accent [font-variant-emoji:text] *:flex-1 *:border-t *:border-dashed *:border-passport-accent/50"
          >
            <span />✈<span />
          </div>
          <RouteEnd icao={route.arrIcao} className="text-right" />
        </div>
      </PassportBand>
      <Story route={route} firstFlownAt={stamp.earned.firstFlownAt} />
      <TearLine />
      <DialogBody>
        <RouteFacts route={route} />
        <StampPanel {...stamp} />
      </DialogBody>
    </Modal>
  );
}

/**
 * An airport that isn't in the map and one whose city is blank both show a dash, because the
 * fallback tests for a falsy value and not just for undefined.
 */
function RouteEnd({ icao, className }: { icao: string; className?: string }) {
  const city = useWorldData().airportByIcao.get(icao)?.city;
  return (
    <div className={className}>
      <div className="figure text-3xl font-bold text-strong">{icao}</div>
      <div className="text-xs text-muted">{city || '-'}</div>
    </div>
  );
}

/**
 * The number of souls is either the word "full", which gets its own phrase, or a value that is
 * printed as it stands.
 */
function RouteFacts({ route }: { route: SpecialRoute }) {
  const format = useFormat();
  const { airportByIcao } = useWorldData();
  // The distance needs both airports. If either lookup fails the cell shows a dash, while the
  // other facts still appear, since they come from the route itself.
  const [from, to] = [airportByIcao.get(route.depIcao), airportByIcao.get(route.arrIcao)];
  return (
    <StatGrid>
      <StatCell label="Client">{route.client}</StatCell>
      <StatCell label="Aircraft asked for">{aircraftCategoryLabels[route.category]}</StatCell>
      <StatCell label="Cabin">{route.load.party}</StatCell>
      <StatCell label="Souls">{route.load.pax === 'full' ? 'A full aeroplane' : route.load.pax}</StatCell>
      <StatCell label="Distance" className="col-span-2">
        {from && to ? format.distance(wholeNmBetween(from, to)) : '-'}
      </StatCell>
    </StatGrid>
  );
}

/**
 * The heading carries the date of the first flight, but the button opens the latest one, so for a
 * route flown more than once the two belong to different flights. The best landing is compared
 * with null explicitly, so a rate of 0 would still read "0 fpm". The button doesn't call onClose;
 * whether the dialog goes away is up to whoever handles onOpenLogbook.
 */
function StampPanel({ tier, earned, onOpenLogbook }: StampPanelProps) {
  const format = useFormat();
  return (
    <Inset className={TIER_INK[tier].stamp}>
      <h3 className={cx('eyebrow', TIER_INK[tier].text)}>Stamped {format.date(earned.firstFlownAt)}</h3>
      <div className="my-3 grid grid-cols-4 gap-3">
        <Figure label="Flown">{earned.timesFlown}×</Figure>
        <Figure label="Best score">{Math.round(earned.bestScore)}/100</Figure>
        <Figure label="Best landing">
          {earned.bestLandingFpm === null ? '-' : `${Math.round(earned.bestLandingFpm)} fpm`}
        </Figure>
        <Figure label="Earned">{format.currency(earned.totalPayout)}</Figure>
      </div>
      <Button size="sm" icon={<ExternalLink />} onClick={() => onOpenLogbook(earned.latestFlightLogId)}>
        Open in logbook
      </Button>
    </Inset>
  );
}
