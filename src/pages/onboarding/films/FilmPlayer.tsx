import { type Ref, useEffect, useImperativeHandle, useState } from 'react';
import { type LayoutChangeEvent, View } from 'react-native';
import { cancelAnimation, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { usePersistCallback } from '@core/hooks';
import { clock } from './clock';
import { type FilmName, films } from './films';
import { placeFilm, StageContext } from './stage';

export type FilmHandle = { seek: (seconds: number) => void };

type FilmPlayerProps = {
  ref?: Ref<FilmHandle>;
  source: FilmName;
  isPaused: boolean;
  /** Called when the film starts. `seconds` is its duration. */
  onLoad: (seconds: number) => void;
  onEnd: () => void;
};

/** Plays a film that is drawn live: everything in it depends on the elapsed time. */
export function FilmPlayer({ ref, source, isPaused, onLoad, onEnd }: FilmPlayerProps) {
  const { duration, ground, Picture } = films[source];
  const [place, setPlace] = useState<ReturnType<typeof placeFilm>>();
  const time = useSharedValue(0);
  const end = usePersistCallback(onEnd);

  const play = usePersistCallback(() => {
    const rest = { ...clock, duration: (duration - time.get()) * 1000 };
    const run = withTiming(duration, rest, (isOver) => {
      'worklet';
      if (isOver) scheduleOnRN(end);
    });
    time.set(run);
  });

  const isPlaying = place !== undefined && !isPaused;
  useEffect(() => {
    if (!isPlaying) return undefined;
    play();
    return () => cancelAnimation(time);
  }, [isPlaying, play, time]);

  useImperativeHandle(
    ref,
    () => ({
      seek(seconds) {
        cancelAnimation(time);
        time.set(seconds);
        if (isPlaying) play();
      },
    }),
    [isPlaying, play, time],
  );

  function handleLayout({ nativeEvent }: LayoutChangeEvent): void {
    setPlace(placeFilm(nativeEvent.layout));
    if (!place) onLoad(duration);
  }

  return (
    <View
      aria-hidden
      style={{ flex: 1, overflow: 'hidden', backgroundColor: ground }}
      onLayout={handleLayout}
    >
      {place && (
        <View style={{ position: 'absolute', left: place.left, top: place.top }}>
          <StageContext value={{ time, scale: place.scale }}>
            <Picture />
          </StageContext>
        </View>
      )}
    </View>
  );
}
