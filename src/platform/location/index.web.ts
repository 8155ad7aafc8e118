import type { GetCurrentPosition } from './types';

export type { Position, PositionOptions } from './types';

export const getCurrentPosition: GetCurrentPosition = (options) =>
  new Promise((resolve, reject) => navigator.geolocation.getCurrentPosition(resolve, reject, options));
