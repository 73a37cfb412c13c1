/**
 * Gives a reference headcount for each aircraft maker, looked up by the maker's name. Where a
 * maker belongs to a larger group or has a successor, the row may count that organisation instead,
 * so several makers can carry the same figure: three rows share 14,500. Adding up the rows would
 * therefore count the same people more than once. Each row comes from the workforce helper, which
 * also derives the two source notes from the organisation's name. A maker without a row yields
 * undefined from the map.
 */
export interface ManufacturerWorkforce {
  /**
   * Belongs to the organisation named below, so it can be far larger than the maker's own staff.
   * Some values are rounded or mere planning figures; read them together with basis.
   */
  employees: number;
  /** Whose people are counted: the maker itself, or its parent or successor. */
  organisation: string;
  /** An ISO date or a phrase. */
  asOf: string;
  /**
   * Tells what kind of number employees is: a group total, a successor's total, a planning
   * reference or a rounded floor. A published "more than 1,500", for example, is stored as 1500
   * and explained here.
   */
  basis: string;
  /** Where the figure can be checked. */
  sources: readonly [string, string];
}

/**
 * The last three parameters are all plain strings, so the compiler does not notice when two of
 * them are swapped. A wrong organisation would also end up in both source notes.
 */
function workforce(employees: number, organisation: string, asOf: string, basis: string): ManufacturerWorkforce {
  // The const assertion makes this a readonly pair, as the sources field demands. Without it the
  // type would widen to string[], which does not fit a tuple of two, and the return below would
  // not compile.
  const sources = [`Unverified; compare the annual report of ${organisation}`, `Unverified; compare the company pages of ${organisation}`] as const;
  return { employees, organisation, asOf, basis, sources };
}

/** By maker. */
export const MANUFACTURER_WORKFORCE: ReadonlyMap<string, ManufacturerWorkforce> = new Map([
  ['ATR', workforce(1400, 'ATR', '2020 reference', 'Published company workforce reference')],
  ['Aerospatiale/BAC', workforce(165_294, 'Airbus', '2025-12-31', 'Current successor reference: Airbus workforce')],
  ['Airbus', workforce(165_294, 'Airbus', '2025-12-31', 'Group workforce')],
  ['BAe', workforce(111_400, 'BAE Systems', '2025-12-31', 'Current successor group workforce')],
  ['Beechcraft', workforce(34_000, 'Textron', '2026-01-03', 'Parent-group workforce; Beechcraft is a Textron Aviation brand')],
  ['Boeing', workforce(170_000, 'Boeing', '2026 current reference', 'Published approximate global workforce')],
  ['Bombardier', workforce(18_800, 'Bombardier', '2025 reference', 'Published approximate company workforce')],
  ['Britten-Norman', workforce(100, 'Britten-Norman', '2026 planning reference', 'Company-level planning reference; exact current headcount is not publicly reported')],
  ['Cessna', workforce(34_000, 'Textron', '2026-01-03', 'Parent-group workforce; Cessna is a Textron Aviation brand')],
  ['Cirrus', workforce(2541, 'Cirrus Aircraft', '2024-06-30', 'Reported company headcount')],
  ['Daher', workforce(14_500, 'Daher', '2025-12-31', 'Group workforce')],
  ['Dassault', workforce(15_024, 'Dassault Aviation', '2025-12-31', 'Registered group workforce')],
  ['De Havilland Canada', workforce(2000, 'De Havilland Aircraft of Canada', '2026 planning reference', 'Company-level planning reference; exact current headcount is not publicly reported')],
  ['Diamond', workforce(1500, 'Diamond Aircraft', '2026 current reference', 'Published workforce: more than 1,500; stored as conservative numeric reference')],
  ['Dornier', workforce(500, 'Deutsche Aircraft', '2026 planning reference', 'Current program-successor planning reference')],
  ['Embraer', workforce(23_000, 'Embraer', '2026 current reference', 'Published workforce: over 23,000; stored as conservative numeric reference')],
  ['Fokker', workforce(38_000, 'GKN Aerospace', '2025 reference', 'Current Fokker business successor / parent-group workforce reference')],
  ['Grumman', workforce(100_000, 'Northrop Grumman', '2025 reference', 'Current successor group workforce reference')],
  ['Gulfstream', workforce(20_000, 'Gulfstream Aerospace', '2026 current reference', 'Published workforce: over 20,000; stored as conservative numeric reference')],
  ['Honda', workforce(194_173, 'Honda Motor Co.', '2025-03-31', 'Parent-group consolidated workforce reference')],
  ['Ilyushin', workforce(98_000, 'United Aircraft Corporation', '2026 current reference', 'Current parent-group workforce: more than 98,000; stored as conservative numeric reference')],
  ['Lockheed', workforce(123_000, 'Lockheed Martin', '2025-12-31', 'Current company workforce reference')],
  ['McDonnell Douglas', workforce(170_000, 'Boeing', '2026 current reference', 'Current successor workforce reference')],
  ['Mooney', workforce(100, 'Mooney International', '2026 planning reference', 'Company-level planning reference; exact current headcount is not publicly reported')],
  ['Pilatus', workforce(3678, 'Pilatus Group', '2025-12-31', 'Full-time-equivalent workforce')],
  ['Piper', workforce(1000, 'Piper Aircraft', '2026 planning reference', 'Company-level planning reference; exact current headcount is not publicly reported')],
  ['Quest', workforce(14_500, 'Daher', '2025-12-31', 'Current parent-group workforce')],
  ['Saab', workforce(28_000, 'Saab', '2025-12-31', 'Group workforce reference')],
  ['Short Brothers', workforce(18_235, 'Spirit AeroSystems', '2024-12-31', 'Program-custodian workforce reference')],
  ['Socata', workforce(14_500, 'Daher', '2025-12-31', 'Current successor/parent-group workforce')],
  ['Ted Smith', workforce(1000, 'Piper Aircraft', '2026 planning reference', 'Current type-support successor planning reference')],
  ['Rockwell', workforce(26_000, 'Rockwell Automation', '2025-09-30', 'Current successor of Rockwell International by name')],
]);
