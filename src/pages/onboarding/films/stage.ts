import { createContext, useContext } from 'react';
import type { SharedValue } from 'react-native-reanimated';

type Stage = {
  /** Seconds since the film began. */
  time: SharedValue<number>;
  /** Points on the screen for each of the film's own. */
  scale: number;
};

export const StageContext = createContext<Stage | null>(null);

export function useStage(): Stage {
  const stage = useContext(StageContext);
  if (!stage) throw new Error('A film is drawn by its player');
  return stage;
}

/** The films are drawn for this area. Above and below the objects there is nothing but the ground. */
const film = { width: 390, height: 520, heightOfObjects: 424 };

/** Where a film lies in an area of another form: as large as its objects allow, while its ground fills the rest. */
export function placeFilm({ width, height }: { width: number; height: number }) {
  const scale = Math.min(width / film.width, height / film.heightOfObjects);
  return { scale, left: (width - film.width * scale) / 2, top: (height - film.height * scale) / 2 };
}
