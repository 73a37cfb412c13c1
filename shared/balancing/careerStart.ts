export const STARTING_MONEY_ZERO_PATH = 25_000;
export const STARTING_LEVEL_ZERO_PATH = 1;
/** The airline path starts in debt for its first jet rating. */
export const STARTING_MONEY_AIRLINE_PATH = -50_000;
export const STARTING_LEVEL_AIRLINE_PATH = 12;
export const STARTING_REPUTATION = 60;

/** Paid once, when the starter checklist is complete. */
export const OBJECTIVES_BONUS_ZERO_PATH = 5_000;
export const OBJECTIVES_BONUS_AIRLINE_PATH = 10_000;
export const OBJECTIVES_FIRST_EARNINGS = 5_000;
export const OBJECTIVES_BLOCK_LEGS = 3;

/** The first, the second and every later rung of a goal ladder. */
export const GOAL_REWARD_SMALL = 2_000;
export const GOAL_REWARD_MEDIUM = 6_000;
export const GOAL_REWARD_LARGE = 18_000;
/** Standing goals on offer at one time. */
export const GOAL_SLOTS = 3;
