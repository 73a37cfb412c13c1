/**
 * The ICAO designators that simulators report, where they differ from our type codes, which saved careers hold.
 * `E75S` is both: to ICAO an Embraer 175, and our code for the Praetor 600.
 */
const DESIGNATORS_BY_CODE: Readonly<Record<string, readonly string[]>> = {
  A221: ['BCS1'],
  A223: ['BCS3'],
  A380: ['A388'],
  AA5B: ['AA5'],
  AS60: ['AEST'],
  B1900: ['B190'],
  BA41: ['B461'],
  BA43: ['B463'],
  BA46: ['B462'],
  BN2: ['BN2P', 'BN2T'],
  BNT: ['TRIS'],
  C406: ['F406'],
  C90: ['BE9L'],
  E145: ['E145', 'E45X'],
  E175: ['E75L', 'E75S'],
  E75S: ['E550'],
  F8X: ['FA8X'],
  GLF6: ['GA7C'],
  KODIAK: ['KODI'],
  P28T: ['P28T', 'P28R'],
  PC6: ['PC6T', 'PC6P'],
  SR2T: ['S22T'],
  SWM: ['SB20'],
  TB20: ['TRIN'],
};

const CODE_BY_DESIGNATOR = new Map(
  Object.entries(DESIGNATORS_BY_CODE).flatMap(([code, designators]) =>
    designators.map((designator) => [designator, code] as const),
  ),
);

/** Our code for the designator that a simulator reports. It need not be the code of any type. */
export function codeForDesignator(reported: string): string {
  const designator = reported.trim().toUpperCase();
  return CODE_BY_DESIGNATOR.get(designator) ?? designator;
}

/** What a simulator reports for one of our types. */
export function designatorForCode(code: string): string {
  return DESIGNATORS_BY_CODE[code]?.[0] ?? code;
}
