/** One scheduled flight of an airline's network. */
export interface RouteEntry {
  /** Flight number as published, usually with the airline's IATA code in front. */
  fl: string;
  /** IATA code of the departure airport. */
  dep: string;
  /** IATA code of the arrival airport. */
  arr: string;
  /** "HH:MM". Both times are read on one clock, so their difference is the block time. */
  depT: string | null;
  arrT: string | null;
}

/** An airline's network, as shipped in `resources/routes/<IATA>.json`. */
export interface RouteFile {
  iata: string;
  icao: string;
  routes: RouteEntry[];
}
