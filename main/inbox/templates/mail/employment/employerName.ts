import type { TemplateContext } from '#main/inbox/templates/templateContext.ts';

/** The airline the rule named, which for delayed mail may no longer be the current one. */
export function employerName(ctx: TemplateContext<{ airlineName: string | null }>, fallback: string): string {
  return ctx.followUpMeta.airlineName ?? ctx.currentAirlineName ?? fallback;
}
