/** The words for a reputation. Each band begins where a letter grade does, so the two change together. */
export function reputationStanding(reputation: number): string {
  if (reputation >= 82) return 'Excellent standing';
  if (reputation >= 70) return 'Trusted';
  if (reputation >= 45) return 'Fair standing';
  if (reputation >= 25) return 'On notice';
  return 'Poor standing';
}
