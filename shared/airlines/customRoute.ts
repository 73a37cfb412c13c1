/** A route the player filed for an airline. It names the airline by code, so it survives a reseed. */
export interface CustomRoute {
  id: number;
  airlineIcao: string;
  flightNumber: string;
  departureIcao: string;
  arrivalIcao: string;
  /** Local time "HH:MM" at each end. */
  departureTime: string | null;
  arrivalTime: string | null;
  createdAt: number;
}

export type CustomRouteInput = Omit<CustomRoute, 'id' | 'createdAt'>;
