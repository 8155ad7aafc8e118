export type Position = { coords: { latitude: number; longitude: number } };

export type PositionOptions = {
  /** To within some metres, which takes longer. */
  enableHighAccuracy: boolean;
  /** Milliseconds until it fails. */
  timeout: number;
  /** A position that was found so many milliseconds ago is good enough. */
  maximumAge: number;
};

/** Where the device is. Ask for the permission before. */
export type GetCurrentPosition = (options: PositionOptions) => Promise<Position>;
