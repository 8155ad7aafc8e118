import { Pressable, StyleSheet, TouchableOpacity, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { scheduleOnRN } from 'react-native-worklets';
import {
  createStyleSheet,
  DeprecatedHeading,
  DeprecatedTypography,
  Gradient,
  Icon24Close,
  useStyleSheet,
  useTheme,
} from '@libs/uikit-rn';
import { FilmPlayer } from '../films/FilmPlayer';
import type { FilmName } from '../films/films';
import { STORIES_BACKGROUND_COLOR } from './colors';
import { StoriesProgressBar } from './StoriesProgressBar';
import { useStories } from './useStories';

export type Story = { source?: FilmName; title: string; description: string };

export type StoriesProps = {
  stories: Story[];
  /** `isCompleted` is true if the customer continued after the last story. */
  onClose: (index: number, isCompleted?: boolean) => void;
  /** Called if the customer doesn't wait for the end of a story. */
  onSkip?: (index: number) => void;
  onLoad?: (index: number) => void;
};

/**
 * Films with texts, one after another. Holding a finger on them pauses them, and tapping moves to the next or
 * previous one.
 */
export function Stories(props: StoriesProps) {
  const styles = useStyleSheet(sheet);
  const { colors } = useTheme();
  const { index, isPaused, player, handlePauseVideo, attachBar, ...on } = useStories(props);
  const { source, title, description } = props.stories[index]!;

  const hold = Gesture.LongPress()
    .maxDistance(Number.MAX_SAFE_INTEGER) // a resting finger still moves slightly
    .onStart(() => scheduleOnRN(handlePauseVideo, true))
    .onEnd(() => scheduleOnRN(handlePauseVideo, false));

  return (
    <GestureDetector gesture={hold}>
      <View style={styles.stories} collapsable={false}>
        <View style={styles.film}>
          {source && (
            <FilmPlayer
              key={index}
              ref={player}
              source={source}
              isPaused={isPaused}
              onLoad={on.handleLoad}
              onEnd={on.handleEnd}
            />
          )}
        </View>
        <View style={styles.panel}>
          <DeprecatedHeading size="m" color="g100" style={styles.title}>
            {title}
          </DeprecatedHeading>
          <DeprecatedTypography size="l" color="g300">
            {description}
          </DeprecatedTypography>
        </View>
        <View style={styles.halves}>
          <Pressable
            role="button"
            aria-label="Предыдущая история"
            style={styles.half}
            onPressIn={on.handlePressIn}
            onPress={on.handlePrev}
          />
          <Pressable
            role="button"
            aria-label="Следующая история"
            style={styles.half}
            onPressIn={on.handlePressIn}
            onPress={on.handleNext}
          />
        </View>
        <View style={styles.band}>
          <Gradient {...shade} style={StyleSheet.absoluteFill} />
          {props.stories.map((story, at) => (
            <StoriesProgressBar key={story.title} ref={attachBar(at)} />
          ))}
          <TouchableOpacity
            role="button"
            aria-label="Закрыть"
            hitSlop={10}
            style={styles.cross}
            onPress={on.handleClose}
          >
            <Icon24Close color={colors.g100} />
          </TouchableOpacity>
        </View>
      </View>
    </GestureDetector>
  );
}

/** Darkens the top, so that the progress bars and the close button are visible on every film. */
const shade = {
  colors: Array.from({ length: 5 }, () => '#25272D'),
  opacityColors: [0, 0.1, 0.71, 0.93, 1],
  locations: [0, 10, 71, 93, 100],
  start: [0, 100],
  end: [0, 0],
} as const;

const sheet = createStyleSheet(({ theme: { spaces } }) => ({
  stories: { flex: 1 },
  film: { flex: 1 },
  panel: { padding: spaces[6], backgroundColor: STORIES_BACKGROUND_COLOR },
  title: { marginBottom: spaces[2] },
  halves: { ...StyleSheet.absoluteFill, flexDirection: 'row' },
  half: { flex: 1 },
  band: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: 104,
    paddingHorizontal: spaces[3],
    flexDirection: 'row',
  },
  cross: { position: 'absolute', top: 27, right: spaces[3] },
}));
