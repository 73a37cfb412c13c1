/*
 * Renders whatever a message carries besides its text, in a fixed order: picture, job offer,
 * flight details, flight plan, crew and legs. The offer, details and plan are each turned into a
 * Slip and share FlightSlip, with the aircraft or the route text added as children where there is
 * one.
 */
import { CrewManifest } from '#renderer/features/crew/CrewManifest.tsx';
import { useFormat } from '#renderer/format/useFormat.ts';
import { findSpecialImage } from '#renderer/ui/art/specialScenes.ts';
import { cx } from '#renderer/ui/cx.ts';
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';
import { FlightSlip } from './FlightSlip.tsx';
import { LegTable } from './LegTable.tsx';
import { OfferedAircraft } from './OfferedAircraft.tsx';
import type { Attachments } from './readAttachments.ts';
import { detailsSlip, offerSlip, planSlip } from './slips.ts';

export function MailAttachments({ attachments, className }: { attachments: Attachments; className?: string }) {
  const format = useFormat();
  const { details, plan, crew, legs, job, picture } = attachments;
  // Falsy both when the message has no picture and when no image is found for its route and kind,
  // and the img is skipped in either case.
  const scene = picture && findSpecialImage(picture.routeId, picture.kind);
  // With nothing to show, the wrapper has no children and empty:hidden removes it from the layout,
  // so it takes up no space. The legs test compares with zero because a bare length of 0 would be
  // printed as text, which would also stop the wrapper from being empty.
  return (
    <div className={cx('flex min-w-0 flex-col gap-3 empty:hidden', className)}>
      {scene && (
        <img src={scene} alt="Sent by the client" className="aspect-video w-full rounded-xl border object-cover" />
      )}
      {job && (
        <FlightSlip slip={offerSlip(job, format)}>
          <OfferedAircraft code={job.offer.aircraftCode} name={job.display.aircraftName} />
        </FlightSlip>
      )}
      {details && <FlightSlip slip={detailsSlip(details, format)} />}
      {plan && (
        <FlightSlip slip={planSlip(plan, format)}>
          {plan.routeText && (
            <div className="px-4 py-3">
              <Eyebrow>Route</Eyebrow>
              <p className="figure mt-1 text-xs leading-relaxed wrap-break-word">{plan.routeText}</p>
            </div>
          )}
        </FlightSlip>
      )}
      <CrewManifest crew={crew} />
      {legs.length > 0 && <LegTable legs={legs} />}
    </div>
  );
}
