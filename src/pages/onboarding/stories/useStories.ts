import { useRef, useState } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { usePersistCallback } from '@core/hooks';
import type { FilmHandle } from '../films/FilmPlayer';
import type { StoriesProps } from './Stories';
import type { ProgressBarHandle } from './StoriesProgressBar';
import { useTaps } from './useTaps';

/** Determines which story is shown, and how the player, touches and buttons affect it. */
export function useStories({ stories, onClose, onSkip, onLoad }: StoriesProps) {
  const [index, setIndex] = useState(0);
  /** The duration of the film, in seconds. */
  const [duration, setDuration] = useState(0);
  const [hasLastEnded, setLastEnded] = useState(false);
  const [isPaused, setPaused] = useState(false);
  const player = useRef<FilmHandle>(null);
  const bars = useRef<(ProgressBarHandle | null)[]>([]);
  const { handlePressIn, noteHold, isTap } = useTaps();
  const isLast = index >= stories.length - 1;

  function changeToNextSlide(): void {
    bars.current[index]?.setCompleted();
    if (isLast) onClose(index, true);
    else setIndex(index + 1);
  }

  function changeToPrevSlide(): void {
    bars.current[index]?.reset();
    setLastEnded(false);
    if (index > 0 && !hasLastEnded) return setIndex(index - 1);
    bars.current[index]?.startAnimation(duration);
    player.current?.seek(0);
  }

  const handlePauseVideo = usePersistCallback((isHeld: boolean) => {
    noteHold();
    setPaused(isHeld);
    bars.current[index]?.pause(isHeld, duration);
  });

  return {
    index,
    isPaused,
    player,
    handlePauseVideo,
    attachBar: (at: number) => (bar: ProgressBarHandle | null) => {
      bars.current[at] = bar;
    },
    handleLoad: (seconds: number) => {
      setDuration(seconds);
      bars.current[index]?.startAnimation(seconds);
      if (isPaused) bars.current[index]?.pause(true, seconds); // a finger may have touched the screen just before
      onLoad?.(index);
    },
    handleEnd: () => (isLast ? setLastEnded(true) : changeToNextSlide()),
    handlePressIn,
    handleNext: (event: GestureResponderEvent) => {
      if (!isTap(event)) return;
      changeToNextSlide();
      onSkip?.(index);
    },
    handlePrev: (event: GestureResponderEvent) => {
      if (isTap(event)) changeToPrevSlide();
    },
    handleClose: () => {
      handlePauseVideo(true); // no further story starts while the screen is closing
      onClose(index);
    },
  };
}
