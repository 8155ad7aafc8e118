import { createContext } from 'react';
import type { SharedValue } from 'react-native-reanimated';
import { useRequired } from '@core/requiredContext';

type Stage = {
  /** Seconds since the film started. */
  time: SharedValue<number>;
  /** How many points on screen correspond to one of the film's units. */
  scale: number;
};

export const StageContext = createContext<Stage | null>(null);

export const useStage = () => useRequired(StageContext, 'A film is drawn by its player');

/** The films are drawn for this area. There is only background above and below the objects. */
const film = { width: 390, height: 520, heightOfObjects: 424 };

/**
 * Fits a film into an area with different proportions. It is as large as its objects allow, and its background
 * fills the rest.
 */
export function placeFilm({ width, height }: { width: number; height: number }) {
  const scale = Math.min(width / film.width, height / film.heightOfObjects);
  return { scale, left: (width - film.width * scale) / 2, top: (height - film.height * scale) / 2 };
}
