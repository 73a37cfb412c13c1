import type { InboxAction } from '#shared/inbox/inboxAction.ts';
import { staffRegionForCountry } from '#shared/people/staffRegion.ts';
import type { MetaOf } from '../../templateMeta.ts';
import { linkAction } from '../answers.ts';
import type { Sender } from '../desks.ts';

type Airline = Partial<MetaOf<'mail-airline-application-reply'>>;

export function airlineNameIn(meta: Airline): string {
  return meta.airlineName ?? 'the airline';
}

/** The recruiters of the airline that the meta names, who need not be the pilot's own. */
export function recruitmentDesk(meta: Airline): Sender {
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
