/** A point on the earth, in degrees. */
export interface Coordinates {
  latitude: number;
  longitude: number;
}

export interface Position {
  /** Where the phone is. Rejects without the location permission, and when the phone can't tell in time. */
  current(): Promise<Coordinates>;
}
