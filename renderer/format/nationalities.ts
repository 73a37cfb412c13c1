/*
 * Builds the list of nationalities once, when the module loads, and serves it as options for a
 * select and as a lookup by code. Names and flags are derived from the codes, so adding a country
 * means adding its code alone.
 */
import { countryName, flagEmoji } from './countries.ts';

/**
 * Line breaks and spacing do not matter, but the trim must precede the split: the outer line
 * breaks would otherwise yield empty codes and blank options.
 */
const COUNTRY_CODES = `
  AD AE AF AG AI AL AM AO AR AT AU AZ BA BB BD BE BF BG BH BI BJ BN BO BR BS BT BW BY BZ CA CD CF CG
  CH CI CL CM CN CO CR CU CV CY CZ DE DJ DK DM DO DZ EC EE EG ER ES ET FI FJ FM FR GA GB GD GE GH GM
  GN GQ GR GT GW GY HN HR HT HU ID IE IL IN IQ IR IS IT JM JO JP KE KG KH KI KM KN KP KR KW KZ LA LB
  LC LI LK LR LS LT LU LV LY MA MC MD ME MG MH MK ML MM MN MR MT MU MV MW MX MY MZ NA NE NG NI NL NO
  NP NR NZ OM PA PE PG PH PK PL PS PT PW PY QA RO RS RU RW SA SB SC SD SE SG SI SK SL SM SN SO SR SS
  ST SV SY SZ TD TG TH TJ TL TM TN TO TR TT TV TW TZ UA UG US UY UZ VA VC VE VN VU WS XK YE ZA ZM ZW
`
  .trim()
  .split(/\s+/);

/** The countries that a pilot can be from, sorted by English name. */
const nationalities = COUNTRY_CODES.map((code) => ({
  code,
  name: countryName(code),
  flag: flagEmoji(code),
})).sort((a, b) => a.name.localeCompare(b.name));

/** For a `Select`; the empty value stands for no nationality. */
export const NATIONALITY_OPTIONS = [
  { value: '', label: 'Select country' },
  ...nationalities.map(({ code, name, flag }) => ({ value: code, label: `${flag} ${name}` })),
];

/**
 * Matches the upper-case code exactly, so "nl" finds nothing. Null, an empty choice and an
 * unlisted code all give null.
 */
export function findNationality(code: string | null | undefined) {
  return nationalities.find((nationality) => nationality.code === code) ?? null;
}
