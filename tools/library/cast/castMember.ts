import type { Sitter } from '#renderer/ui/art/people/inventTraits.ts';
import type { Traits } from '#renderer/ui/art/people/traits.ts';
import type { ScheduleLength } from '#shared/airlines/schedulePrefs.ts';
import type { CatalogEntry } from '#shared/careers/careerLibrary.ts';

/** Everything that is written by hand about one ready-made career. The engine works out the rest. */
export interface CastMember extends Pick<CatalogEntry, 'id' | 'title' | 'tagline' | 'story' | 'bio' | 'homeBaseIcao'> {
  name: string;
  nationality: string;
  callsign: string | null;
  /** A trait that is not named is invented. */
  face: Omit<Sitter, 'ages'> & Pick<Traits, 'age'> & Partial<Traits>;
  past: Past;
  aircraft: { code: string; cruiseFt: number; fuelKgPerHour: number };
  work: AirlineWork | FreelanceWork;
  /** A typical touchdown, and the number of flights from one lapse to the next. */
  handling: { touchdownFpm: number; slipEvery: number };
}

/** The career up to the first page of the logbook. */
interface Past {
  years: number;
  /** Since signing with the airline, buying the aircraft or gaining the last rating. */
  monthsInPost: number;
  hours: number;
  flights: number;
  level: number;
  reputation: number;
  savings: number;
  /** One type of each rating earned after the first single and before the present aircraft's, in order. */
  ratings: string[];
}

export interface AirlineWork {
  kind: 'airline';
  icao: string;
  length: ScheduleLength;
  /** Even, so that the briefed flight leaves from the base. */
  legsFlown: number;
}

export interface FreelanceWork {
  kind: 'freelance';
  /** The airports called at, in order. The last leg is the briefed flight. */
  itinerary: string[];
  own?: { name: string; registration: string; ageYears: number; totalHours: number; price: number };
}
