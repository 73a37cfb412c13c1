import { SAMPLE_CONTEXT } from '../../../testing/sampleContext.ts';
import type { BuiltMessage } from '../../template.ts';
import type { TemplateContext } from '../../templateContext.ts';
import type { TemplateId } from '../../templateIds.ts';
import type { MetaOf } from '../../templateMeta.ts';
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
