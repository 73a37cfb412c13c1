/** The career events that wake the inbox. */
export type GameEvent =
  | 'flightCompleted'
  | 'licenseEarned'
  | 'aircraftPurchased'
  | 'scheduleChanged'
  | 'airlineSigned'
  | 'airlineChanged'
  | 'airlineResigned';
