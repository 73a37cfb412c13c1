import type { BuiltMessage } from '#main/inbox/templates/template.ts';
import type { TemplateContext } from '#main/inbox/templates/templateContext.ts';
import type { TemplateId } from '#main/inbox/templates/templateIds.ts';
import type { MetaOf } from '#main/inbox/templates/templateMeta.ts';
import { SAMPLE_CONTEXT } from '#main/inbox/testing/sampleContext.ts';
import { mailTemplates } from '../mailTemplates.ts';

/** What a template writes to an employed pilot, and whether it would be sent. */
export function writeMail<Id extends TemplateId>(
  id: Id,
  followUpMeta: Partial<MetaOf<Id>> = {},
  career: Partial<TemplateContext> = {},
): BuiltMessage & { eligible: boolean } {
  const template = mailTemplates.find((candidate) => candidate.id === id);
  if (!template) throw new Error(`No mail template ${id}.`);
  const ctx = { ...SAMPLE_CONTEXT, ...career, followUpMeta };
  return { ...template.build(ctx), eligible: template.isEligible(ctx) };
}
