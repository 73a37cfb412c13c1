/** Legs of a roster block when the pilot asks for no other length. */
export const SCHEDULE_BLOCK_LEGS = 10;

export const HOURLY_RATE_BASE = 75;
/** Pay rise for each level above 1 that the airline asks of its pilots. */
export const SALARY_AIRLINE_LEVEL_RATE = 0.3;
/** Pay rise for each level above 1 that the pilot has reached. */
export const SALARY_PILOT_LEVEL_RATE = 0.08;
/** Turns the hourly rate into a rate per nautical mile. */
export const AIRLINE_AVG_CRUISE_KTS = 380;
export const LANDING_BONUS_BASE = 200;

/** Share of the unlock cost of the fleet's lowest tier that is owed on leaving an airline that paid for a rating. */
export const TRAINING_BOND_RATIO = 0.8;
/** Hours flown for the airline over which the bond runs down to nothing. */
export const BOND_AMORTIZATION_HOURS = 30;

/** Chance that a crew member comes from the base's (or else the airline's) own country. */
export const CREW_HOME_NATIONALITY_SHARE = 0.88;
