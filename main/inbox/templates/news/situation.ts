import type { TemplateContext } from '../templateContext.ts';

export function hasBase(ctx: TemplateContext): boolean {
  return Boolean(ctx.homeBaseIcao);
}

/** Not a field where a story of terminals and trunk routes would be absurd. */
export function hasAirlineBase(ctx: TemplateContext): boolean {
  return hasBase(ctx) && (ctx.homeBaseType === 'large' || ctx.homeBaseType === 'medium');
}

export function hasFleet(ctx: TemplateContext): boolean {
  return Boolean(ctx.fleetAircraftCode);
}

export function hasEmployer(ctx: TemplateContext): boolean {
  return Boolean(ctx.currentAirlineName);
}

/** The home base's city, else its code: the world data has airports with an empty city. */
export function homePlace(ctx: TemplateContext): string | null {
  return ctx.homeBaseCity || ctx.homeBaseIcao || null;
}

export function base(ctx: TemplateContext): string {
  return homePlace(ctx) ?? 'the region';
}

function baseIcao(ctx: TemplateContext): string {
  return ctx.homeBaseCity && ctx.homeBaseIcao ? ` (${ctx.homeBaseIcao})` : '';
}

/** "Amsterdam (EHAM)", or plain "EHAM" without a city. */
export function baseWithCode(ctx: TemplateContext): string {
  return base(ctx) + baseIcao(ctx);
}

/** Reads after "the", also in a story spawned without its eligibility being asked. */
export function fleetType(ctx: TemplateContext): string {
  return ctx.fleetAircraftCode || 'narrow-body';
}

export function employer(ctx: TemplateContext): string {
  return ctx.currentAirlineName || 'the airline';
}
