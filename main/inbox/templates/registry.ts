/*
 * Joins mail and news templates into one ordered list with a map by id, and answers which may
 * arrive unprompted and which react to a trigger event. The lists are built once on import, and
 * the functions only read them.
 */
import { mailTemplates } from './mail/mailTemplates.ts';
import { eventNewsTemplates, flavorNewsTemplates, libraryNewsTemplates } from './news/newsTemplates.ts';
import type { InboxTemplate, TriggerEvent } from './template.ts';
import { HAND_WRITTEN_IDS, type TemplateId } from './templateIds.ts';

const HAND_WRITTEN: readonly InboxTemplate[] = [...mailTemplates, ...eventNewsTemplates];

/** Flavour news, then the article library. */
const BACKGROUND_NEWS: readonly InboxTemplate[] = [...flavorNewsTemplates, ...libraryNewsTemplates];

/**
 * Hand-written templates are ambient only if named here. Background news is ambient as a whole, so
 * a new article needs no entry.
 */
const AMBIENT_HAND_WRITTEN: readonly TemplateId[] = [
  'news-recruiting',
  'news-employer-trouble',
  'news-route-update',
  'news-fleet-delivery',
  'news-human-interest',
  'news-weather',
  'news-market',
  'news-type-demand',
  'mail-safety',
  'mail-scam',
];

/**
 * `HAND_WRITTEN_IDS` sets both order and membership: a hand-written template whose id is not in it
 * is left out.
 */
export const INBOX_TEMPLATES: readonly InboxTemplate[] = [
  ...HAND_WRITTEN_IDS.flatMap((id) => HAND_WRITTEN.filter((template) => template.id === id)),
  ...BACKGROUND_NEWS,
];

export const INBOX_TEMPLATES_BY_ID: ReadonlyMap<string, InboxTemplate> = new Map(
  INBOX_TEMPLATES.map((template) => [template.id, template]),
);

const AMBIENT_IDS = new Set([...AMBIENT_HAND_WRITTEN, ...BACKGROUND_NEWS.map(({ id }) => id)]);

export function isAmbientTemplate(templateId: string): boolean {
  return AMBIENT_IDS.has(templateId);
}

/** The templates that may land unprompted. */
export function ambientTemplates(): InboxTemplate[] {
  return INBOX_TEMPLATES.filter(({ id }) => isAmbientTemplate(id));
}

export function triggeredTemplates(event: TriggerEvent): InboxTemplate[] {
  // One trigger for the event is enough, and a template without `triggers` is left out.
  return INBOX_TEMPLATES.filter(({ triggers }) => triggers?.some((trigger) => trigger.event === event));
}
