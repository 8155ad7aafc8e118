import { act, renderHook } from '@testing-library/react';
import type { GestureResponderEvent } from 'react-native';
import { expect, it } from 'vitest';
import { useStories } from './useStories';

const touchAt = (pageY: number) => ({ nativeEvent: { pageX: 300, pageY } }) as GestureResponderEvent;

/** Shows three stories of 7 seconds, plays the events, and records what the last one causes. */
function play(events: string) {
  let done: string[] = [];
  const note = (what: string) => () => void done.push(what);
  const noteStory = (what: string) => (index: number) => void done.push(`${what} ${index + 1}`);

  const stories = ['a', 'b', 'c'].map((title) => ({ title, description: '' }));
  const { result } = renderHook(() =>
    useStories({
      stories,
      onLoad: noteStory('shown'),
      onSkip: noteStory('skipped'),
      onClose: (index, isCompleted) => noteStory(isCompleted ? 'completed' : 'closed')(index),
    }),
  );
  result.current.player.current = { seek: (seconds) => void done.push(`film at ${seconds}`) };
  stories.forEach((_story, at) =>
    result.current.attachBar(at)({
      startAnimation: (seconds) => void done.push(`bar ${at + 1} runs ${seconds}`),
      setCompleted: note(`bar ${at + 1} full`),
      reset: note(`bar ${at + 1} empty`),
      pause: (isPaused) => void done.push(`bar ${at + 1} ${isPaused ? 'rests' : 'goes on'}`),
    }),
  );

  const press =
    (handler: 'handleNext' | 'handlePrev', way = 0) =>
    () => {
      result.current.handlePressIn(touchAt(400));
      result.current[handler](touchAt(400 + way));
    };
  const happen: Record<string, () => void> = {
    load: () => result.current.handleLoad(7),
    end: () => result.current.handleEnd(),
    right: press('handleNext'),
    left: press('handlePrev'),
    swipe: press('handleNext', 200),
    hold: () => {
      result.current.handlePressIn(touchAt(400));
      result.current.handlePauseVideo(true);
    },
    lift: () => {
      result.current.handlePauseVideo(false);
      result.current.handleNext(touchAt(400)); // a browser treats it as a press
    },
    cross: () => result.current.handleClose(),
  };
  for (const event of events.split(' ')) {
    done = [];
    act(happen[event]!);
  }
  const { index, isPaused } = result.current;
  return [`${isPaused ? 'paused' : 'playing'} ${index + 1}`, ...done].join(', ');
}

it.each([
  ['load', 'playing 1, bar 1 runs 7, shown 1'],
  ['load end', 'playing 2, bar 1 full'],
  ['load right', 'playing 2, bar 1 full, skipped 1'],
  ['load left', 'playing 1, bar 1 empty, bar 1 runs 7, film at 0'],
  ['load end load left', 'playing 1, bar 2 empty'],
  ['load end load left load', 'playing 1, bar 1 runs 7, shown 1'],
  ['load hold', 'paused 1, bar 1 rests'],
  ['load hold lift', 'playing 1, bar 1 goes on'],
  ['load hold lift right', 'playing 2, bar 1 full, skipped 1'],
  ['load hold end load', 'paused 2, bar 2 runs 7, bar 2 rests, shown 2'],
  ['right right swipe', 'playing 3'],
  ['right right load end', 'playing 3'],
  ['right right load end left', 'playing 3, bar 3 empty, bar 3 runs 7, film at 0'],
  ['right right load end left left', 'playing 2, bar 3 empty'],
  ['right right load end right', 'playing 3, bar 3 full, completed 3, skipped 3'],
  ['right right load left', 'playing 2, bar 3 empty'],
  ['right load cross', 'paused 2, bar 2 rests, closed 2'],
])('%s: %s', (events, result) => expect(play(events)).toBe(result));
