/**
 * Goes by wording, case included: exactly "Purser", or "Cabin" anywhere in the role, as in "Senior
 * Cabin Crew".
 */
export function isCabinRole(role: string): boolean {
  return role === 'Purser' || role.includes('Cabin');
}
