import type { ScrollView } from 'react-native';
import type { AnimatedRef } from 'react-native-reanimated';

/** On phones, the gestures of the sheet and its list receive the same touches. */
export function useSharedTouches(_scroller: AnimatedRef<ScrollView>): void {}
