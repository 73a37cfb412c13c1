import type { Sender } from '#main/inbox/templates/template.ts';
import type { MetaOf } from '#main/inbox/templates/templateMeta.ts';
import type { Airline } from '#shared/airlines/airline.ts';
import type { InboxAction } from '#shared/inbox/inboxAction.ts';
import { staffRegionForCountry } from '#shared/people/staffRegion.ts';
import { linkAction } from '../answers.ts';

type AirlineFacts = MetaOf<'mail-airline-application-reply'>;

/** An airline as the meta of its letters names it. */
export function airlineFacts({
  id,
  name,
  icao,
  country,
}: Pick<Airline, 'id' | 'name' | 'icao' | 'country'>): AirlineFacts {
  return { airlineId: id, airlineName: name, airlineIcao: icao, airlineCountry: country };
}

export function airlineNameIn(meta: Partial<AirlineFacts>): string {
  return meta.airlineName ?? 'the airline';
}

/** The recruiters of the airline that the meta names, who need not be the pilot's own. */
export function recruitmentDesk(meta: Partial<AirlineFacts>): Sender {
  return {
    senderDept: 'crew',
    senderRegion: staffRegionForCountry(meta.airlineCountry),
    senderAirlineId: meta.airlineId,
    senderOrg: `${airlineNameIn(meta)} Recruitment`,
  };
}

export function reviewContractAction(id: string, label: string, signAirlineId: number | undefined): InboxAction {
  return linkAction(id, label, 'contracts', { signAirlineId });
}
