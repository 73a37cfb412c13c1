/** Related types that one type rating covers. No type belongs to two families. */
export interface AircraftFamily {
  /** Part of the rating-group keys stored in career files. */
  id: string;
  /**
   * Heads the rating group whose key is `family:` plus this id; the lead type's own name stands in
   * if the label is empty. Piston members are grouped under their tier's class instead, so a
   * family made up only of pistons never lends its label to a rating group. The Cessna 300 / 400
   * series does get one, because one member is not a piston: holding the C310 covers the 11 twin
   * pistons and that one type, 12 in all.
   */
  label: string;
  /** For display only; it need not be the maker that the member types name. */
  manufacturerName: string;
  /**
   * Shown for a `family:` rating group, and turned into null there when it is left out, as for
   * Learjet. Class groups show one fixed sentence instead, and a type without a family has no
   * tagline. The text is not derived from `codes`, so a change to the members may call for a
   * change here too.
   */
  tagline?: string;
  /**
   * Holding any one of these codes rates every member that is not a piston; the order plays no
   * part in that. Piston members need a held type of their own tier instead. Held codes are
   * compared as text, so a code listed here goes on covering its relatives even when the world's
   * type map lacks it. The tests, however, require each listed code to be a world type and to
   * appear once across all families.
   */
  codes: readonly string[];
}

/**
 * A type listed nowhere here gets a rating group of its own, keyed `single:` plus its code, as the
 * A380 does. Adding such a type to a family, or moving one between families, therefore changes its
 * group key, which career files store. A family may span tiers: holding the B772 opens both
 * wide_body and heavy, and its group stands under heavy, the higher one. A family may also hold a
 * single code. Production counts do not follow this table; they go by the `familyKey` of the
 * reference rows.
 */
export const FAMILY_MAP: readonly AircraftFamily[] = [
  { id: 'boeing-737', label: 'Boeing 737', manufacturerName: 'Boeing', tagline: "The world's best-selling jet airliner.", codes: ['B733', 'B734', 'B735', 'B736', 'B737', 'B738', 'B739', 'B37M', 'B38M', 'B39M', 'B3XM'] },
  { id: 'boeing-747', label: 'Boeing 747', manufacturerName: 'Boeing', tagline: 'The Queen of the Skies.', codes: ['B741', 'B742', 'B744', 'B748'] },
  { id: 'boeing-757', label: 'Boeing 757', manufacturerName: 'Boeing', tagline: 'Long-legged narrow-body.', codes: ['B752', 'B753'] },
  { id: 'boeing-767', label: 'Boeing 767', manufacturerName: 'Boeing', tagline: 'Mid-size twin-aisle workhorse.', codes: ['B762', 'B763', 'B764'] },
  { id: 'boeing-777', label: 'Boeing 777', manufacturerName: 'Boeing', tagline: 'Twin-engine long-haul giant.', codes: ['B772', 'B773', 'B77L', 'B77W'] },
  { id: 'boeing-787', label: 'Boeing 787 Dreamliner', manufacturerName: 'Boeing', tagline: 'Composite-fuselage long-hauler.', codes: ['B788', 'B789', 'B78X'] },
  { id: 'airbus-a220', label: 'Airbus A220', manufacturerName: 'Airbus', tagline: 'Formerly Bombardier C Series.', codes: ['A221', 'A223'] },
  { id: 'airbus-a320', label: 'Airbus A320 family', manufacturerName: 'Airbus', tagline: 'A319 / A320 / A321, ceo & neo, plus the long-range A321s.', codes: ['A19N', 'A20N', 'A21N', 'A321LR', 'A321XLR', 'A319', 'A320', 'A321'] },
  { id: 'airbus-a330', label: 'Airbus A330', manufacturerName: 'Airbus', tagline: 'Twin-aisle workhorse, ceo + neo.', codes: ['A332', 'A333', 'A338', 'A339'] },
  { id: 'airbus-a340', label: 'Airbus A340', manufacturerName: 'Airbus', tagline: 'Four-engine long-hauler (out of production).', codes: ['A342', 'A343', 'A345', 'A346'] },
  { id: 'airbus-a350', label: 'Airbus A350 XWB', manufacturerName: 'Airbus', tagline: 'Composite long-hauler, A350-900 / -1000.', codes: ['A359', 'A35K'] },
  { id: 'embraer-erj', label: 'Embraer ERJ', manufacturerName: 'Embraer', tagline: 'ERJ-135 / -140 / -145 regional jets.', codes: ['E135', 'E140', 'E145'] },
  { id: 'embraer-ejets', label: 'Embraer E-Jet', manufacturerName: 'Embraer', tagline: 'E170 / E175 / E190 / E195 (E1 generation).', codes: ['E170', 'E175', 'E190', 'E195'] },
  { id: 'embraer-e2', label: 'Embraer E-Jet E2', manufacturerName: 'Embraer', tagline: 'Re-engined E190-E2 / E195-E2.', codes: ['E290', 'E295'] },
  { id: 'embraer-praetor', label: 'Embraer Praetor / Legacy', manufacturerName: 'Embraer', tagline: 'Mid-size + super-mid biz jets.', codes: ['E545', 'E55P', 'E75S'] },
  { id: 'atr-42-72', label: 'ATR 42 / 72', manufacturerName: 'ATR', tagline: 'Regional turboprop family.', codes: ['AT43', 'AT45', 'AT46', 'AT75', 'AT76'] },
  { id: 'bombardier-crj', label: 'Bombardier CRJ', manufacturerName: 'Bombardier', tagline: 'Regional jet, CRJ-100 / -200 / -700 / -900 / -1000.', codes: ['CRJ1', 'CRJ2', 'CRJ7', 'CRJ9', 'CRJX'] },
  { id: 'bombardier-global', label: 'Bombardier Global', manufacturerName: 'Bombardier', tagline: 'Ultra-long-range biz jets.', codes: ['GL5T', 'GL7T'] },
  { id: 'dehavilland-dash8', label: 'De Havilland Dash 8', manufacturerName: 'De Havilland Canada', tagline: 'Regional turboprop, Q100 through Q400.', codes: ['DH8A', 'DH8B', 'DH8C', 'DH8D'] },
  { id: 'dehavilland-canada', label: 'De Havilland Canada', manufacturerName: 'De Havilland Canada', tagline: 'Beaver / Twin Otter bush aircraft.', codes: ['DHC2', 'DHC6'] },
  { id: 'bae-146-rj', label: 'BAe 146 / Avro RJ', manufacturerName: 'British Aerospace', tagline: 'Four-engine regional jet.', codes: ['BA41', 'BA43', 'BA46', 'RJ1H', 'RJ70', 'RJ85'] },
  { id: 'dc9-md80', label: 'McDonnell Douglas DC-9 / MD-80 / 717', manufacturerName: 'McDonnell Douglas', tagline: 'DC-9 lineage from -30 through 717.', codes: ['B712', 'DC93', 'MD82', 'MD83'] },
  { id: 'cessna-singles', label: 'Cessna single-engine', manufacturerName: 'Cessna', tagline: '152 / 172 / 182 / 210 trainers & tourers.', codes: ['C152', 'C172', 'C182', 'C210'] },
  { id: 'cessna-300-400', label: 'Cessna 300 / 400 series', manufacturerName: 'Cessna', tagline: 'Twin-piston light twins.', codes: ['C310', 'C402', 'C406', 'C414', 'C421'] },
  { id: 'cessna-citation', label: 'Cessna Citation', manufacturerName: 'Cessna', tagline: 'Light, mid, super-mid + Longitude biz jets.', codes: ['C25C', 'C510', 'C56X', 'C700'] },
  { id: 'beech-bonanza', label: 'Beechcraft Bonanza', manufacturerName: 'Beechcraft', codes: ['BE35', 'BE36', 'V35B'] },
  { id: 'beech-baron', label: 'Beechcraft Baron / Duchess', manufacturerName: 'Beechcraft', tagline: 'Twin-piston light twins.', codes: ['BE58', 'BE76'] },
  { id: 'beech-kingair', label: 'Beechcraft King Air', manufacturerName: 'Beechcraft', tagline: 'Cabin-class twin turboprop.', codes: ['B350', 'BE20', 'C90'] },
  { id: 'diamond-da', label: 'Diamond DA', manufacturerName: 'Diamond', tagline: 'DA40 / DA42 / DA50 / DA62.', codes: ['DA40', 'DA42', 'DA50', 'DA62'] },
  { id: 'fokker', label: 'Fokker', manufacturerName: 'Fokker', tagline: 'F28 Fellowship through F70 / F100.', codes: ['F28', 'F70', 'F100'] },
  { id: 'mooney-m20', label: 'Mooney M20', manufacturerName: 'Mooney', codes: ['M20P', 'M20T'] },
  { id: 'piper-pa28', label: 'Piper PA-28', manufacturerName: 'Piper', tagline: 'Cherokee / Archer / Arrow / Saratoga.', codes: ['P28A', 'P28T', 'P32R', 'PA28'] },
  { id: 'piper-pa24', label: 'Piper PA-24 Comanche', manufacturerName: 'Piper', codes: ['PA24'] },
  { id: 'pilatus-pc', label: 'Pilatus PC', manufacturerName: 'Pilatus', tagline: 'PC-6 / PC-12 / PC-24.', codes: ['PC6', 'PC12', 'PC24'] },
  { id: 'cirrus-sr', label: 'Cirrus SR', manufacturerName: 'Cirrus', codes: ['SR22', 'SR2T'] },
  { id: 'bn-islander', label: 'Britten-Norman Islander', manufacturerName: 'Britten-Norman', codes: ['BN2', 'BNT'] },
  { id: 'dassault-falcon', label: 'Dassault Falcon', manufacturerName: 'Dassault', tagline: 'Tri-jet + twin-jet biz jet line.', codes: ['F2TH', 'F8X', 'F900'] },
  { id: 'learjet', label: 'Learjet', manufacturerName: 'Bombardier', codes: ['LJ45', 'LJ75'] },
  { id: 'rockwell-commander', label: 'Rockwell Commander', manufacturerName: 'Rockwell', codes: ['AC11'] },
  { id: 'saab', label: 'Saab', manufacturerName: 'Saab', tagline: 'Saab 340 / 2000 regional turboprops.', codes: ['SF34', 'SWM'] },
  { id: 'socata-tb', label: 'Socata TB', manufacturerName: 'Socata', codes: ['TB20', 'TB21'] },
  { id: 'daher-tbm', label: 'Daher TBM', manufacturerName: 'Daher', tagline: 'High-performance single turboprop.', codes: ['TBM9', 'TBR'] },
  { id: 'bae-jetstream', label: 'BAe Jetstream', manufacturerName: 'British Aerospace', codes: ['JS32', 'JS41'] },
];
