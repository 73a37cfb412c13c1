/** One spell of employment with an airline. */
export interface Stint {
  id: number;
  airlineId: number;
  joinedAt: number;
  /** Null while the spell is open. */
  resignedAt: number | null;
  /** Written when the spell closes. */
  flightHours: number | null;
}
