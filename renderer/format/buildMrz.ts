const MRZ_WIDTH = 44;
const FILLER = '<';

function pad(text: string): string {
  return text.padEnd(MRZ_WIDTH, FILLER).slice(0, MRZ_WIDTH);
}

/** The two machine-readable lines at the foot of a licence card. They are for show: no check digits, no dates. */
export function buildMrz(name: string, natCode: string, line2Payload: string): { line1: string; line2: string } {
  const words = name.toUpperCase().match(/\S+/g) ?? [];
  const surname = words.at(-1) ?? 'PILOT';
  const givenNames = words.slice(0, -1).join(FILLER);
  return { line1: pad(`P${FILLER}${natCode}${surname}${FILLER}${FILLER}${givenNames}`), line2: pad(line2Payload) };
}

export function mrzPendingPayload(natCode: string): string {
  return `VL${natCode}PENDING`;
}

export function mrzLicencePayload(licenceNo: string, natCode: string): string {
  return licenceNo.replace(/[^A-Z0-9]/g, '') + natCode;
}
