import { buildMrz, mrzLicencePayload } from '#renderer/format/buildMrz.ts';
import { contractNumber } from '#renderer/format/contractNumber.ts';
import type { Airline } from '#shared/airlines/airline.ts';
import type { Pilot } from '#shared/pilot/pilot.ts';

export function licenceClassForLevel(level: number): string {
  if (level >= 20) return 'ATPL(A)';
  if (level >= 10) return 'CPL(A)';
  return level >= 5 ? 'PPL(A)' : 'STUDENT';
}

/** The numbers printed on the licence card. */
export function licenceNumbers(
  pilot: Pick<Pilot, 'id' | 'name' | 'nationality'>,
  airline: Pick<Airline, 'id' | 'icao'> | null,
) {
  const natCode = pilot.nationality?.toUpperCase() ?? 'INT';
  const licenceNo = `VL-${natCode}-${String(pilot.id).padStart(6, '0')}`;
  return {
    licenceNo,
    contractRef: airline ? contractNumber(airline) : '-',
    mrz: buildMrz(pilot.name, natCode, mrzLicencePayload(licenceNo, natCode)),
  };
}
