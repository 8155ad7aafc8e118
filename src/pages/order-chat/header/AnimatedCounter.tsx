import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { Counter } from '@libs/uikit-rn';

/**
 * The number of unread messages in other chats. It takes up no space while there are none. Screen readers hear it with
 * the back button.
 */
export function AnimatedCounter({ count }: { count: number }) {
  const progress = useSharedValue(0);
  useEffect(() => {
    progress.set(withTiming(count === 0 ? 0 : 1, { duration: 300 }));
  }, [count, progress]);
  const growing = useAnimatedStyle(() => {
    const shown = progress.get();
    return { transform: [{ scale: shown }], marginRight: 8 * shown, maxWidth: 50 * shown };
  });
  return (
    <Animated.View aria-hidden style={[styles.frame, growing]}>
      <Counter isNew isInvert style={styles.counter}>
        {count}
      </Counter>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  counter: { borderWidth: 1, borderColor: 'red' },
});
