import type { BuiltMessage } from '../../template.ts';
import type { TemplateContext } from '../../templateContext.ts';
import type { TemplateId } from '../../templateIds.ts';
import type { MetaOf } from '../../templateMeta.ts';
import { mailTemplates } from '../mailTemplates.ts';

const CAREER: TemplateContext = {
  pilotId: 1,
  pilotName: 'Alex Marsh',
  level: 10,
  reputation: 60,
  money: 40_000,
  currentAirlineId: 7,
  currentAirlineName: 'Northway',
  currentAirlineIcao: 'NWY',
  region: 'europe',
  homeBaseIcao: 'EHAM',
  homeBaseCity: 'Amsterdam',
  homeBaseName: 'Schiphol',
  currentLocationIcao: 'EHAM',
  fleetAircraftCode: 'B738',
  airlineRatingChoices: [],
  now: Date.UTC(2026, 2, 7, 12),
  recruitingAirline: null,
  employerInTrouble: null,
  newsCarriers: [],
  newsHubs: [],
  recentAirports: [],
  flightCount: 30,
  weightUnit: 'kg',
  followUpMeta: {},
};

/** What a template writes to an employed pilot, and whether it would be sent. */
export function writeMail<Id extends TemplateId>(
  id: Id,
  followUpMeta: Partial<MetaOf<Id>> = {},
  career: Partial<TemplateContext> = {},
): BuiltMessage & { eligible: boolean } {
  const template = mailTemplates.find((candidate) => candidate.id === id);
  if (!template) throw new Error(`No mail template ${id}.`);
  const ctx = { ...CAREER, ...career, followUpMeta };
  return { ...template.build(ctx), eligible: template.isEligible(ctx) };
}
