import { isConnectingAirport, type PilotPositionedEvent } from '#shared/flights/travel.ts';
import type { Airport } from '#shared/geo/airport.ts';

export function stopCodes(points: readonly Airport[]): string[] {
  return points.slice(1, -1).map(({ icao }) => icao);
}

export function payerLabel({ payerName, coverage }: PilotPositionedEvent): string {
  return payerName || (coverage === 'client' ? 'The client' : 'The company');
}

/** The ends of a trip that no airline serves, which are why it has stops. */
function unservedEnds(points: readonly Airport[]): Airport[] {
  return [points[0], points.at(-1)].flatMap((end) => (end && !isConnectingAirport(end) ? [end] : []));
}

/** The sentence that explains a trip's stops, with a leading space; empty for a direct trip. */
function stopsSentence(points: readonly Airport[], consequence: (stops: string) => string): string {
  const stops = stopCodes(points);
  const ends = unservedEnds(points).map(({ icao }) => icao);
  if (stops.length === 0 || ends.length === 0) return '';
  const verb = ends.length > 1 ? 'have' : 'has';
  return ` ${ends.join(' and ')} ${verb} no airline service, so ${consequence(stops.join(' and '))}.`;
}

/** Who is sending the pilot where. */
export function coverageLine(event: PilotPositionedEvent, points: readonly Airport[]): string {
  const destination = points.at(-1);
  const where = `${destination?.city || destination?.name} for ${destination?.icao}`;
  const via = stopsSentence(points, (stops) => `you connect at ${stops}`);
  if (event.coverage === 'airline') return `${payerLabel(event)} has you deadheading to ${where}.${via}`;
  if (event.coverage === 'client') return `Your seat to ${where} is part of the job.${via}`;
  return `You bought a seat to ${where}.${via}`;
}

/** Follows the reason for a fare when the trip has stops. */
export function fareHopSentence(points: readonly Airport[]): string {
  const unserved = unservedEnds(points);
  const fromOrigin = unserved[0] === points[0];
  const hop = unserved.length > 1 ? 'hops through' : fromOrigin ? 'hop out to' : 'hop in from';
  return stopsSentence(points, (stops) => `the fare covers the ${hop} ${stops} as well`);
}
