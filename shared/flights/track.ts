/** One sample of the aircraft's path as it is stored: compact, because a long flight keeps thousands. */
export type TrackTuple = [
  ts: number,
  lat: number,
  lon: number,
  altFt: number,
  iasKt: number,
  gsKt: number,
  hdgDeg: number,
  vsFpm: number,
];

export interface TrackPoint {
  ts: number;
  lat: number;
  lon: number;
  /** True altitude above sea level. */
  altFt: number;
  iasKt: number;
  gsKt: number;
  /** True heading. */
  hdgDeg: number;
  vsFpm: number;
}

export function tupleToTrackPoint([ts, lat, lon, altFt, iasKt, gsKt, hdgDeg, vsFpm]: TrackTuple): TrackPoint {
  return { ts, lat, lon, altFt, iasKt, gsKt, hdgDeg, vsFpm };
}

export function trackPointToTuple({ ts, lat, lon, altFt, iasKt, gsKt, hdgDeg, vsFpm }: TrackPoint): TrackTuple {
  return [ts, lat, lon, altFt, iasKt, gsKt, hdgDeg, vsFpm];
}
