/**
 * Describes how a registration is put together for each country: a nationality mark, an optional
 * hyphen, and a suffix bounded in length and character set. Three small builders fill in this
 * shape, so a table row states little more than its mark and length. FALLBACK has the shape of a
 * row but sits outside the table, and a lookup with an unlisted country code yields undefined
 * rather than FALLBACK.
 */
export interface RegFormat {
  /** The nationality mark. */
  prefix: string;
  hyphen: boolean;
  /**
   * Equal bounds mean a fixed length; of the rows below, just US has a range, from 3 to 5.
   */
  suffix: { minLen: number; maxLen: number; chars: 'letters' | 'digits' | 'mixed' };
}

const letters = (prefix: string, length = 3): RegFormat => ({ prefix, hyphen: true, suffix: { minLen: length, maxLen: length, chars: 'letters' } });
const digits = (prefix: string, length: number): RegFormat => ({ prefix, hyphen: true, suffix: { minLen: length, maxLen: length, chars: 'digits' } });
/**
 * Unlike the other two builders, this one sets no hyphen. Leaving out maxLen fixes the length, so
 * mixed('JA', 4) asks for exactly four characters.
 */
const mixed = (prefix: string, minLen: number, maxLen = minLen): RegFormat => ({ prefix, hyphen: false, suffix: { minLen, maxLen, chars: 'mixed' } });

export const FALLBACK = letters('XX');

/** By ISO 3166-1 alpha-2 code. */
export const REG_FORMATS: Readonly<Record<string, RegFormat>> = {
  AE: letters('A6'),
  AR: letters('LV'),
  AT: letters('OE'),
  AU: letters('VH'),
  BE: letters('OO'),
  BG: letters('LZ'),
  BR: letters('PP'),
  CA: letters('C', 4),
  CH: letters('HB'),
  CL: letters('CC'),
  CN: mixed('B', 4),
  CO: digits('HK', 4),
  CZ: letters('OK'),
  DE: letters('D', 4),
  DK: letters('OY'),
  EG: letters('SU'),
  ES: letters('EC'),
  ET: letters('ET'),
  FI: letters('OH'),
  FR: letters('F', 4),
  GB: letters('G', 4),
  GR: letters('SX'),
  HR: letters('9A'),
  HU: letters('HA'),
  ID: letters('PK'),
  IE: letters('EI'),
  IL: letters('4X'),
  IN: letters('VT'),
  IT: letters('I', 4),
  JP: mixed('JA', 4),
  KE: letters('5Y'),
  KR: mixed('HL', 4),
  LU: letters('LX'),
  MA: letters('CN'),
  MX: letters('XA'),
  MY: letters('9M'),
  NL: letters('PH'),
  NO: letters('LN'),
  NZ: letters('ZK'),
  PH: letters('RP'),
  PL: letters('SP'),
  PT: letters('CS'),
  QA: letters('A7'),
  RO: letters('YR'),
  RU: digits('RA', 5),
  SA: letters('HZ'),
  SE: letters('SE'),
  SG: letters('9V'),
  TH: letters('HS'),
  TR: letters('TC'),
  UA: digits('UR', 5),
  US: mixed('N', 3, 5),
  VN: letters('VN'),
  ZA: letters('ZS'),
};
