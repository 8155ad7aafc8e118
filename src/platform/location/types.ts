export type Position = { coords: { latitude: number; longitude: number } };

export type PositionOptions = {
  /** Accurate to within a few metres, but slower. */
  enableHighAccuracy: boolean;
  /** Fails after this many milliseconds. */
  timeout: number;
  /** Accepts a known position that is at most this many milliseconds old. */
  maximumAge: number;
};

/** The device's position. Ask for permission first. */
export type GetCurrentPosition = (options: PositionOptions) => Promise<Position>;
