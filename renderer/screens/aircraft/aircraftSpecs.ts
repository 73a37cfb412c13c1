/*
 * Collects a type's encyclopaedia figures from two tables, one of specifications and one of
 * production, and merges them into one object. A code found in one table yields that table's
 * fields, and a code in neither gives null.
 */
import { PRODUCTION, PRODUCTION_STATUS_LABELS, type ProductionStatus } from './tables/production.ts';
import { SPECS } from './tables/specs.ts';

/** The encyclopaedia's figures of a type. One that is not on record is absent. */
export interface AircraftSpecs {
  firstFlightYear?: number;
  introducedYear?: number;
  serviceCeilingFt?: number;
  wingspanM?: number;
  lengthM?: number;
  heightM?: number;
  engineModel?: string;
  numberBuilt?: string;
  productionStatus?: ProductionStatus;
}

function specFields(code: string): AircraftSpecs | null {
  // The own-property test keeps a code such as "constructor" from finding an inherited member.
  const row = Object.hasOwn(SPECS, code) && SPECS[code];
  if (!row) return null;
  // Rows are read by position, so the order of these names must match the table's columns.
  const [firstFlightYear, introducedYear, serviceCeilingFt, wingspanM, lengthM, heightM, engineModel] = row;
  // Spreading false adds nothing, so a null year or ceiling leaves its key out.
  return {
    firstFlightYear,
    wingspanM,
    lengthM,
    heightM,
    engineModel,
    ...(introducedYear !== null && { introducedYear }),
    ...(serviceCeilingFt !== null && { serviceCeilingFt }),
  };
}

function productionFields(code: string): AircraftSpecs | null {
  const row = Object.hasOwn(PRODUCTION, code) && PRODUCTION[code];
  if (!row) return null;
  const [numberBuilt, productionStatus] = row;
  return { productionStatus, ...(numberBuilt !== null && { numberBuilt }) };
}

/** By exact type code. */
export function findAircraftSpecs(code: string): AircraftSpecs | null {
  const specs = specFields(code);
  const production = productionFields(code);
  return specs || production ? { ...specs, ...production } : null;
}

export function productionStatusLabel(status: ProductionStatus | undefined): string | null {
  return status ? PRODUCTION_STATUS_LABELS[status] : null;
}
