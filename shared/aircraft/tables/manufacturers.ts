/**
 * Describes the makers of the world's aircraft types, as a plain table that is read and never
 * changed at run time. `findManufacturer` indexes the rows by `name` once, when its module loads,
 * and returns null for a spelling that differs even in case. The same name is also the key to the
 * workforce table, so a maker has to be spelled alike in three places: here, there and on its
 * aircraft types. The family table's maker names are separate and may differ, as with British
 * Aerospace for the BAe 146.
 */
export interface Manufacturer {
  /** Exactly as the maker's aircraft types spell it. */
  name: string;
  /**
   * Text for display, not a country code. It can name two countries for a partnership, or the
   * European Union for Airbus, so it cannot serve as the country code that `generateRegistration`
   * expects.
   */
  country: string;
  /**
   * Free text as well. It may add a state, a province or a country, or pair two cities in the same
   * order as the two countries, as in Paris / Bristol. It need not be near the delivery airport:
   * Airbus has Toulouse here but hands over at LFPG.
   */
  city: string;
  /**
   * A calendar year. For a maker that is gone, `defunct` is the later year, as in 1977 and 1999
   * for BAe.
   */
  founded: number;
  /** Absent while the maker exists. */
  defunct?: number;
  /** Where its new aircraft are handed over. */
  deliveryIcao: string;
  /**
   * One sentence for display. It names aircraft in free text that the table tests do not compare
   * with the world's types, so it has to be kept up by hand.
   */
  description: string;
}

/**
 * The makers here must be exactly those that the world's types name. A new type from a new maker
 * needs a row here and one in the workforce table, and a maker whose last type goes must go too,
 * or the reference tests fail. Each name should appear once: the lookup map keeps the last row for
 * a repeated key, and the test compares sets, which ignore repeats. The order of the rows does not
 * affect the lookup. Defunct makers stay listed with a delivery airport, since their types are
 * still in the world.
 */
export const MANUFACTURERS: readonly Manufacturer[] = [
  { name: 'Aerospatiale/BAC', country: 'France / United Kingdom', city: 'Paris / Bristol', founded: 1962, defunct: 1976, deliveryIcao: 'LFPG',
    description: "The Anglo-French partnership that built Concorde, the West's only supersonic airliner." },
  { name: 'Airbus', country: 'European Union', city: 'Toulouse, France', founded: 1970, deliveryIcao: 'LFPG',
    description: "Europe's airliner builder, known for the fly-by-wire A320, A330, A350 and A380 families." },
  { name: 'ATR', country: 'France / Italy', city: 'Toulouse, France', founded: 1981, deliveryIcao: 'LFPG',
    description: 'A Franco-Italian specialist in regional turboprops, maker of the ATR 42 and ATR 72.' },
  { name: 'BAe', country: 'United Kingdom', city: 'Farnborough', founded: 1977, defunct: 1999, deliveryIcao: 'EGLL',
    description: 'The British aerospace group behind the four-engined 146, the Avro RJ and the Jetstream.' },
  { name: 'Beechcraft', country: 'United States', city: 'Wichita, Kansas', founded: 1932, deliveryIcao: 'KDFW',
    description: 'A general aviation mainstay, known for the Bonanza, the Baron and the King Air.' },
  { name: 'Boeing', country: 'United States', city: 'Arlington, Virginia', founded: 1916, deliveryIcao: 'KORD',
    description: 'The American airliner builder whose jets run from the 737 to the 747, 777 and 787.' },
  { name: 'Bombardier', country: 'Canada', city: 'Montréal, Québec', founded: 1942, deliveryIcao: 'KJFK',
    description: 'A Canadian maker of business and regional jets, known for the Global, Learjet and CRJ.' },
  { name: 'Britten-Norman', country: 'United Kingdom', city: 'Bembridge, Isle of Wight', founded: 1953, deliveryIcao: 'EGLL',
    description: 'A small British builder of rugged short-field commuters, the Islander and Trislander.' },
  { name: 'Cessna', country: 'United States', city: 'Wichita, Kansas', founded: 1927, deliveryIcao: 'KDFW',
    description: 'The most prolific name in light aircraft, from the 172 to the Caravan and Citation jets.' },
  { name: 'Cirrus', country: 'United States', city: 'Duluth, Minnesota', founded: 1984, deliveryIcao: 'KORD',
    description: 'A maker of composite personal aircraft with airframe parachutes: the SR22 and Vision Jet.' },
  { name: 'Daher', country: 'France', city: 'Tarbes', founded: 1863, deliveryIcao: 'LFPG',
    description: 'A family-owned French industrial group that builds the fast TBM single turboprops.' },
  { name: 'Dassault', country: 'France', city: 'Saint-Cloud', founded: 1929, deliveryIcao: 'LFPG',
    description: 'A French maker of fighters and of the long-legged Falcon line of business jets.' },
  { name: 'De Havilland Canada', country: 'Canada', city: 'Toronto, Ontario', founded: 1928, deliveryIcao: 'KJFK',
    description: 'A Canadian short-field specialist, known for the Beaver, the Twin Otter and the Dash 8.' },
  { name: 'Diamond', country: 'Austria', city: 'Wiener Neustadt', founded: 1981, deliveryIcao: 'LOWW',
    description: 'An Austrian maker of efficient composite singles and twins, from the DA40 to the DA62.' },
  { name: 'Dornier', country: 'Germany', city: 'Friedrichshafen', founded: 1914, defunct: 2002, deliveryIcao: 'EDDM',
    description: 'A German flying-boat pioneer whose last airliner line was the fast Dornier 328.' },
  { name: 'Embraer', country: 'Brazil', city: 'São José dos Campos', founded: 1969, deliveryIcao: 'KATL',
    description: "Brazil's builder of regional and business jets: the ERJ, E-Jet, Phenom and Praetor." },
  { name: 'Fokker', country: 'Netherlands', city: 'Amsterdam', founded: 1912, defunct: 1996, deliveryIcao: 'EHAM',
    description: 'The Dutch pioneer whose F28, Fokker 70 and Fokker 100 served short routes worldwide.' },
  { name: 'Grumman', country: 'United States', city: 'Bethpage, New York', founded: 1929, defunct: 1994, deliveryIcao: 'KJFK',
    description: 'A naval aircraft builder whose light aviation arm made the sliding-canopy AA-5 Tiger.' },
  { name: 'Gulfstream', country: 'United States', city: 'Savannah, Georgia', founded: 1958, deliveryIcao: 'KATL',
    description: 'A builder of large-cabin, long-range business jets such as the G600 and the G700.' },
  { name: 'Honda', country: 'Japan', city: 'Tokyo', founded: 1948, deliveryIcao: 'RJTT',
    description: 'The Japanese engine and car maker whose HondaJet carries its engines above the wing.' },
  { name: 'Ilyushin', country: 'Russia', city: 'Moscow', founded: 1933, deliveryIcao: 'EDDF',
    description: 'A Russian design bureau for transports and airliners, including the four-engined Il-96.' },
  { name: 'Lockheed', country: 'United States', city: 'Bethesda, Maryland', founded: 1912, defunct: 1995, deliveryIcao: 'KATL',
    description: 'An American aerospace pioneer whose last airliner was the three-engined L-1011 TriStar.' },
  { name: 'McDonnell Douglas', country: 'United States', city: 'St. Louis, Missouri', founded: 1967, defunct: 1997, deliveryIcao: 'KORD',
    description: 'The American maker of the DC-9 and MD-80 twinjets and the DC-10 and MD-11 trijets.' },
  { name: 'Mooney', country: 'United States', city: 'Kerrville, Texas', founded: 1929, deliveryIcao: 'KDFW',
    description: 'A Texan maker of fast, frugal M20 singles, recognised by their upright tail fin.' },
  { name: 'Pilatus', country: 'Switzerland', city: 'Stans', founded: 1939, deliveryIcao: 'EDDM',
    description: 'A Swiss maker of go-anywhere aircraft: the PC-6 Porter, the PC-12 and the PC-24 jet.' },
  { name: 'Piper', country: 'United States', city: 'Vero Beach, Florida', founded: 1937, deliveryIcao: 'KATL',
    description: 'A builder of trainers and tourers, known for the Cherokee, the Comanche and the Malibu.' },
  { name: 'Quest', country: 'United States', city: 'Sandpoint, Idaho', founded: 2001, deliveryIcao: 'KLAX',
    description: 'An Idaho maker founded to build the Kodiak, a turboprop for rough and remote strips.' },
  { name: 'Rockwell', country: 'United States', city: 'Bethany, Oklahoma', founded: 1973, defunct: 2001, deliveryIcao: 'KPWA',
    description: 'An American conglomerate whose light aircraft division built the roomy Commander 114.' },
  { name: 'Saab', country: 'Sweden', city: 'Linköping', founded: 1937, deliveryIcao: 'EDDF',
    description: 'A Swedish defence and aerospace firm that built the 340 and 2000 regional turboprops.' },
  { name: 'Short Brothers', country: 'United Kingdom', city: 'Belfast, Northern Ireland', founded: 1908, deliveryIcao: 'EIDW',
    description: 'One of the first aircraft factories, known for flying boats and the boxy Skyvan.' },
  { name: 'Socata', country: 'France', city: 'Tarbes', founded: 1966, defunct: 2009, deliveryIcao: 'LFPG',
    description: 'A French light aircraft maker, known for the TB touring singles and the first TBMs.' },
  { name: 'Ted Smith', country: 'United States', city: 'Santa Maria, California', founded: 1962, defunct: 1984, deliveryIcao: 'KLAX',
    description: "The designer's own firm, set up to build the Aerostar, among the fastest piston twins." },
];
