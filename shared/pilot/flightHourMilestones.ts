const FLIGHT_HOURS_MILESTONES: readonly number[] = [
  100, 250, 500, 1_000, 2_500, 5_000, 7_500, 10_000, 15_000, 20_000, 25_000,
];

/** The milestones passed on the way from one total of lifetime hours to another, in rising order. */
export function crossedFlightHourMilestones(beforeHours: number, afterHours: number): number[] {
  return FLIGHT_HOURS_MILESTONES.filter((hours) => beforeHours < hours && hours <= afterHours);
}
