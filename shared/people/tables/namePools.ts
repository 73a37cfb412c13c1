import { CN, JP, KR, TH } from './names/eastAsia.ts';
import { GB, US, ZA } from './names/english.ts';
import type { NamePool } from './names/namePool.ts';
import { DE, NL, PL, RU, SCAN } from './names/northernEurope.ts';
import { BR, ES, FR, IT } from './names/romance.ts';
import { AR, IN, TR } from './names/southAndWestAsia.ts';

/** By country code. The order decides which pool tells the gender of a name that its own country does not know. */
export const POOLS: Readonly<Record<string, NamePool>> = {
  NL, BE: NL,
  US, CA: US,
  AU: GB, NZ: GB, GB, IE: GB,
  FR, LU: FR,
  CH: DE, DE, AT: DE,
  ES, PT: ES, AR: ES, MX: ES, CO: ES, CL: ES, PE: ES,
  IT, GR: IT,
  SE: SCAN, NO: SCAN, DK: SCAN, FI: SCAN, IS: SCAN,
  JP,
  KR,
  CN, HK: CN, TW: CN,
  IN, PK: IN, BD: IN,
  AE: AR, SA: AR, EG: AR, MA: AR, QA: AR, KW: AR, OM: AR, JO: AR, LB: AR,
  TR,
  BR, AO: BR,
  PL,
  RU, UA: RU, BY: RU, KZ: RU,
  TH, VN: TH, MY: TH, ID: TH, PH: TH,
  ZA,
};
