/**
 * Holds the sections of the aircraft detail in order, with their wording. Because the list is
 * constant, each key stays a literal type, and specCells.ts picks its builder by that key; a
 * section added here needs a builder of the same key there.
 */
export const SECTIONS = [
  {
    key: 'production',
    number: '01',
    label: 'Production',
    subtitle: 'line & history',
    descriptor: 'Build history · unit cost · assembly',
  },
  {
    key: 'dimensions',
    number: '02',
    label: 'Dimensions',
    subtitle: 'airframe size',
    descriptor: 'Length · span · cabin geometry',
  },
  {
    key: 'performance',
    number: '03',
    label: 'Performance',
    subtitle: 'speed & range',
    descriptor: 'Cruise · range · ceiling · MTOW',
  },
  { key: 'power', number: '04', label: 'Power', subtitle: 'engines & fuel', descriptor: 'Powerplant · thrust · fuel' },
  { key: 'capacity', number: '05', label: 'Capacity', subtitle: 'seats & cargo', descriptor: 'Seating · hold · crew' },
  { key: 'mfr', number: '06', label: 'Manufacturer', subtitle: 'about', descriptor: 'Company · heritage' },
] as const;

export type DetailSection = (typeof SECTIONS)[number];

/**
 * Only the mfr subtitle is unfinished without the maker: "about" gets the name appended. For the
 * other sections the maker is ignored.
 */
export function sectionSubtitle({ key, subtitle }: DetailSection, maker: string): string {
  return key === 'mfr' ? `${subtitle} ${maker}` : subtitle;
}
