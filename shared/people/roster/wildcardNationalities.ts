/** Where people come from when they are not from a country that the flight has to do with. */
export const WILDCARD_NATIONALITIES = ['GB', 'DE', 'FR', 'ES', 'IT', 'JP', 'IN', 'BR', 'AE', 'SE'] as const;
