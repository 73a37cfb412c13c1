/*
 * Turns the free-form meta of a mail into typed enclosures that the page can draw without further
 * checks. Every field is tested on its own, so one damaged enclosure becomes null or an empty list
 * while the others still come through. The picture is the exception in its source: it is worked
 * out from the template and the contract id, not read as a record.
 */
import type { SpecialImageKind } from '#renderer/ui/art/specialScenes.ts';
import { type FlightOffer, OFFER_TEMPLATE_ID, SPECIAL_THANKS_TEMPLATE_ID } from '#shared/flights/flightOffer.ts';
import { specialRouteFromContractId } from '#shared/flights/specials/specialRouteFromContractId.ts';
import type {
  BriefingDetails,
  FiledPlan,
  GeneratedOffer,
  ManifestCrewEntry,
  OfferDisplay,
  ScheduleMailLeg,
} from '#shared/inbox/attachments.ts';
import type { InboxItem } from '#shared/inbox/inboxItem.ts';

export interface Attachments {
  details: BriefingDetails | null;
  plan: FiledPlan | null;
  crew: ManifestCrewEntry[];
  legs: ScheduleMailLeg[];
  job: GeneratedOffer | null;
  picture: { routeId: string; kind: SpecialImageKind } | null;
}

const PICTURE_KINDS: Record<string, SpecialImageKind> = {
  [OFFER_TEMPLATE_ID.special]: 'request',
  [SPECIAL_THANKS_TEMPLATE_ID]: 'thanks',
};

/**
 * Stored meta is free-form and outlives the version that wrote it, so a record is known by the keys it holds. None of
 * their values may be a list or a record, which the page could not draw.
 */
function holds<T>(value: unknown, ...keys: (keyof T & string)[]): value is T {
  if (typeof value !== 'object' || value === null) return false;
  // One nested value fails the whole record, not just its key: a callsign of {} refuses the
  // details even when both airports are present.
  const isPlain = Object.values(value).every((member) => typeof member !== 'object' || member === null);
  // The named keys must be truthy, so an empty string or 0 counts as missing. With no keys named,
  // an empty record passes.
  return isPlain && keys.every((key) => Boolean(Reflect.get(value, key)));
}

function entries<T>(list: unknown, ...keys: (keyof T & string)[]): T[] {
  // A bad entry is dropped without costing its neighbours, and a value that is not an array gives
  // an empty list.
  return Array.isArray(list) ? list.filter((entry) => holds<T>(entry, ...keys)) : [];
}

function holdsOffer(meta: object): meta is GeneratedOffer {
  const { offer, display }: Partial<GeneratedOffer> = meta;
  // No key is asked of the display, so {} will do there, but the offer needs both airports.
  return holds<FlightOffer>(offer, 'departureIcao', 'arrivalIcao') && holds<OfferDisplay>(display);
}

function readPicture({ templateId, meta: { contractId } }: InboxItem): Attachments['picture'] {
  // Undefined for a template outside the table, whatever the Record type says, hence the check on
  // kind below.
  const kind = PICTURE_KINDS[templateId];
  const route = typeof contractId === 'string' ? specialRouteFromContractId(contractId) : null;
  return kind && route ? { routeId: route.id, kind } : null;
}

export function readAttachments(item: InboxItem): Attachments {
  const { meta } = item;
  return {
    details: holds<BriefingDetails>(meta.details, 'depIcao', 'arrIcao') ? meta.details : null,
    plan: holds<FiledPlan>(meta.ofp, 'depIcao', 'arrIcao') ? meta.ofp : null,
    crew: entries<ManifestCrewEntry>(meta.crew, 'name', 'role', 'portrait'),
    legs: entries<ScheduleMailLeg>(meta.legs, 'fl', 'dep', 'arr'),
    job: holdsOffer(meta) ? meta : null,
    picture: readPicture(item),
  };
}
