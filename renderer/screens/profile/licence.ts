/*
 * Derives the licence class from the pilot's level, and the printed numbers from the id,
 * nationality and airline.
 */
import { buildMrz, mrzLicencePayload } from '#renderer/format/buildMrz.ts';
import type { Pilot } from '#shared/pilot/pilot.ts';

export function licenceClassForLevel(level: number): string {
  if (level >= 20) return 'ATPL(A)';
  if (level >= 10) return 'CPL(A)';
  return level >= 5 ? 'PPL(A)' : 'STUDENT';
}

/** The numbers printed on the licence card. */
export function licenceNumbers(pilot: Pick<Pilot, 'id' | 'name' | 'nationality'>, airlineIcao: string | null) {
  const natCode = pilot.nationality?.toUpperCase() ?? 'INT';
  // Pads but never cuts: id 7 gives 000007 and 0007, while 12345 gives 012345 in the licence
  // number and 12345 in the contract reference.
  const serial = (digits: number) => String(pilot.id).padStart(digits, '0');
  const licenceNo = `VL-${natCode}-${serial(6)}`;
  return {
    licenceNo,
    contractRef: airlineIcao ? `CTR-${airlineIcao}-${serial(4)}` : '-',
    mrz: buildMrz(pilot.name, natCode, mrzLicencePayload(licenceNo, natCode)),
  };
}
