/** How far a row of the engineering reference can be trusted. Nothing in the game reads it. */
export interface Provenance {
  /** `mixed` rows are approximate; `variant_reference` rows follow the exact variant's certification figures. */
  quality: 'sourced' | 'mixed' | 'variant_reference';
  /** The figures still open to verification. */
  pendingChecks: readonly string[];
  /** Where the figures can be checked. */
  sources: readonly string[];
}

const SOURCES = {
  approximate: ["Approximate, not checked against a document; compare the maker's data and the type certificate"],
  certification: ['Not checked again here; compare the type certificate data sheet'],
  heritage: ['Not checked again here; compare the heritage pages of the maker\'s successor and museum collection records'],
};

const FAMILY_CABIN = 'Cabin width (family-level)';
const ESTIMATED_BURN = 'Cruise fuel burn (engineering estimate)';

const mixed = (...pendingChecks: string[]): Provenance => ({ quality: 'mixed', pendingChecks, sources: SOURCES.approximate });

const UNVERIFIED = mixed('Wing area', 'Cabin width', 'Fuselage width', 'Powerplant rating', 'Fuel capacity', ESTIMATED_BURN, 'Payload', 'Flight crew');
const UNVERIFIED_WITH_MMO = mixed(...UNVERIFIED.pendingChecks, 'MMO');

/** The rows about which more is known. List a row here as its figures are verified. */
const BY_CODE: Readonly<Record<string, Provenance>> = {
  CONC: { quality: 'sourced', pendingChecks: [], sources: SOURCES.heritage },
  BE76: { quality: 'variant_reference', pendingChecks: [], sources: SOURCES.certification },
  AT43: mixed(FAMILY_CABIN, ESTIMATED_BURN),
  B738: mixed(FAMILY_CABIN, 'Cruise fuel burn (OpenAP model)'),
  GL7T: mixed(ESTIMATED_BURN),
  PA24: mixed('Fuselage width', 'Payload (useful-load basis)'),
  A35KULR: mixed(
    FAMILY_CABIN,
    ESTIMATED_BURN,
    'Flight crew',
    'Cargo payload (ULR estimate; the rear centre tank displaces hold volume and Airbus has published no figure)',
    'Water reference (airframe tankage rather than the Project Sunrise fit)',
  ),
};

export function provenanceOf(code: string, hasMmo: boolean): Provenance {
  return BY_CODE[code] ?? (hasMmo ? UNVERIFIED_WITH_MMO : UNVERIFIED);
}
