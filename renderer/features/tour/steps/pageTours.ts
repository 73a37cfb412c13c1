/*
 * Builds a short tour for each of several screens from a compact list of stops. `tour` expands the
 * stops into full steps and returns them paired with their screen, and the map is made from those
 * pairs. The flat list is derived from the map, so a new entry there reaches both the screen
 * lookup and the list of all steps. Everything is built once, when the module loads.
 */
import type { ViewId } from '#shared/navigation.ts';
import { type BubblePlace, type TutorialStep, tourAnchor } from './tutorialStep.ts';

/**
 * What differs from stop to stop; `tour` fills in the rest of the step.
 */
interface Stop {
  /** Ends the id of every stop but a screen's first. */
  name?: string;
  /**
   * The bare `data-tour` name, not a selector: `tour` wraps it, so `inbox-list` becomes
   * `[data-tour="inbox-list"]`.
   */
  anchor: string;
  /**
   * Passes through `fillTokens` when shown, so a known token name in braces would be replaced.
   */
  body: string;
  /**
   * Below the anchor when left out. The stops that set it ask for the right-hand side.
   */
  place?: BubblePlace;
  /**
   * On when left out. When false, the bubble still stands beside its anchor, but nothing is ringed
   * or dimmed.
   */
  spotlight?: boolean;
}

/**
 * At most one stop of a screen may go without a name, or two steps would share an id and seeing
 * one would mark both. Call it once per screen: a later pair with the same view replaces the
 * earlier one in the map.
 */
function tour(view: ViewId, label: string, stops: Stop[]): [ViewId, TutorialStep[]] {
  // The id comes from the name and the eyebrow from the position, so reordering stops changes the
  // number shown but not the stored id. The second contracts stop becomes `page.contracts.filters`
  // with the eyebrow `CONTRACTS · 2`, while the first is plain `page.contracts`. `pageTour` is
  // what `libraryTutorialSeen` goes by when it leaves these steps unseen for a first career.
  const steps = stops.map(
    ({ name, anchor, body, place = 'below', spotlight = true }, index): TutorialStep => ({
      id: name ? `page.${view}.${name}` : `page.${view}`,
      type: 'bubble',
      standalone: true,
      pageTour: true,
      silent: true,
      view,
      anchor: tourAnchor(anchor),
      place,
      spotlight,
      eyebrow: `${label} · ${index + 1}`,
      body,
    }),
  );
  // A key and value pair, the form in which the `Map` constructor takes its entries.
  return [view, steps];
}

/** The short tours behind the screens' help buttons. */
export const PAGE_TOURS: ReadonlyMap<ViewId, readonly TutorialStep[]> = new Map([
  tour('contracts', 'CONTRACTS', [
    { anchor: 'contracts-tabs', body: "These tabs narrow the world's carriers down to the ones that would hire you." },
    {
      name: 'filters',
      anchor: 'contracts-filters',
      body: 'Filter by business model, alliance or region, or by one type that you have installed.',
    },
    {
      name: 'sort',
      anchor: 'contracts-sort',
      body: 'Sort by required level, name or fleet size. A second click reverses the order.',
    },
    {
      name: 'row',
      anchor: 'contracts-list',
      spotlight: false,
      body: 'Each row shows the level and licence asked for, the fleet and the pay. Once an airline has made you an offer, its apply button takes you straight to signing.',
    },
  ]),
  tour('inbox', 'INBOX', [
    { anchor: 'inbox-filters', body: 'Show only what is unread, what came from one sender, or what needs a decision.' },
    {
      name: 'list',
      anchor: 'inbox-list',
      place: 'right',
      spotlight: false,
      body: 'A dot marks unread mail. You can pin, file or delete each message, and pinned mail stays on top.',
    },
    {
      name: 'reading',
      anchor: 'inbox-reading',
      spotlight: false,
      body: 'The buttons at the foot of a mail have consequences. What each one costs is written beside it.',
    },
  ]),
  tour('flights', 'ROSTER', [
    {
      anchor: 'schedule-list',
      place: 'right',
      spotlight: false,
      body: 'This is your block, one ticket to a leg, in the order that the carrier wants them flown.',
    },
    {
      name: 'detail',
      anchor: 'schedule-detail',
      spotlight: false,
      body: 'The selected leg, with its map and the button to accept it. Handing back the first couple of legs in a block is free; after that it costs money and standing.',
    },
    {
      name: 'regen',
      anchor: 'schedule-regen',
      body: 'Rebuild the block from your preferences here. Once a block is flown, the same button starts the next.',
    },
  ]),
  tour('charter', 'CHARTER', [
    {
      anchor: 'charter-tabs',
      body: "One tab is work in an operator's aircraft. The other is the same board, flown in an aircraft of your own.",
    },
    {
      name: 'filters',
      anchor: 'charter-filters',
      body: 'Filter by aircraft, distance or region, or keep only the jobs leaving from the field you are at.',
    },
    {
      name: 'detail',
      anchor: 'charter-detail',
      spotlight: false,
      body: 'Pick a job to see its route, deadline and payout. You owe nobody anything until you accept.',
    },
  ]),
  tour('live-flight', 'LIVE FLIGHT', [
    {
      anchor: 'live-panel',
      place: 'right',
      spotlight: false,
      body: 'This panel shows the live readings from your simulator and the checks being scored as you fly.',
    },
  ]),
  tour('logbook', 'LOGBOOK', [
    {
      anchor: 'logbook-stats',
      body: 'Once you have flown, five numbers head the logbook. They are what a carrier looks at first.',
    },
    {
      name: 'list',
      anchor: 'logbook-list',
      spotlight: false,
      body: 'Every leg you have flown is listed here. Open one to see how its score was made up.',
    },
  ]),
  tour('training', 'TRAINING', [
    {
      anchor: 'training-body',
      spotlight: false,
      body: 'The classes run from single piston to supersonic. One rating opens its class, and each class opens the carriers above it.',
    },
  ]),
  tour('fleet', 'FLEET', [
    {
      anchor: 'fleet-tabs',
      body: 'Switch between the aircraft you own, the new ones in the showroom and the used market.',
    },
    {
      name: 'body',
      anchor: 'fleet-body',
      spotlight: false,
      body: 'Owning an aircraft opens up own-aircraft charters, where the whole payout is yours.',
    },
  ]),
  tour('finance', 'FINANCE', [
    { anchor: 'finance-summary', body: 'Your money at a glance, split into earnings, training, aircraft and fees.' },
    {
      name: 'ledger',
      anchor: 'finance-ledger',
      spotlight: false,
      body: 'Every transaction, newest first. Each one names the flight or purchase behind it.',
    },
  ]),
  tour('airlines', 'AIRLINES', [
    {
      anchor: 'airlines-list',
      place: 'right',
      body: 'Every carrier is in this list. Search for one, or use the filters to thin them out.',
    },
  ]),
  tour('aircraft', 'AIRCRAFT', [
    {
      anchor: 'aircraft-list',
      place: 'right',
      body: 'This is the catalogue of types, family by family. Search it by code or name.',
    },
    {
      name: 'detail',
      anchor: 'aircraft-detail',
      spotlight: false,
      body: 'For each type you get its performance, its engines and cabin, and the level it asks of a pilot.',
    },
  ]),
  tour('airports', 'AIRPORTS', [
    {
      anchor: 'airports-search',
      place: 'right',
      body: 'Search by ICAO code, IATA code or city. With thousands of airports in the list, typing is quicker than scrolling.',
    },
    {
      name: 'sheet',
      anchor: 'airports-sheet',
      spotlight: false,
      body: "The sheet gives an airport's runways with their lengths and surfaces, its frequencies and its place on the map.",
    },
    { name: 'fly', anchor: 'airports-fly', body: 'This opens the charter board, filtered to this airport.' },
  ]),
]);

/**
 * A map keeps the order of insertion, so the steps stand screen by screen as written above, with
 * the stops of each in order.
 */
export const PAGE_TOUR_STEPS: readonly TutorialStep[] = [...PAGE_TOURS.values()].flat();

/**
 * Tells whether a screen has a tour at all, before its stops are asked for.
 */
export function hasPageTour(view: ViewId): boolean {
  return PAGE_TOURS.has(view);
}
