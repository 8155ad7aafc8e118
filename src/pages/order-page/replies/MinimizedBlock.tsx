import { type ReactNode, useEffect } from 'react';
import { Pressable } from 'react-native';
import Animated, { FadeOut, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';

const SWAP = { duration: 300 };
const leaving = FadeOut.duration(SWAP.duration);

type MinimizedBlockProps = {
  title: ReactNode;
  /** Stands for the content while that is folded away. */
  minimizedNode: ReactNode;
  minimized: boolean;
  /** Only a folded block can be pressed as a whole. */
  onMinimizedPress: () => void;
  children: ReactNode;
};

/** A part of an order's screen that can be folded up to its title. Its content comes back when the stand-in has left. */
export function MinimizedBlock({
  title,
  minimizedNode,
  minimized,
  onMinimizedPress,
  children,
}: MinimizedBlockProps) {
  const opacity = useSharedValue(minimized ? 0 : 1);
  useEffect(
    () => opacity.set(minimized ? 0 : withDelay(SWAP.duration, withTiming(1, SWAP))),
    [opacity, minimized],
  );
  return (
    <Pressable
      // Not a button: browsers would make a new element of it, with new content, whenever it is folded.
      role={minimized ? 'link' : undefined}
      accessible={minimized}
      tabIndex={minimized ? 0 : -1}
      onPress={minimized ? onMinimizedPress : undefined}
      style={{ cursor: minimized ? 'pointer' : 'auto' }}
    >
      {title}
      {minimized ? (
        <Animated.View key="minimized" exiting={leaving}>
          {minimizedNode}
        </Animated.View>
      ) : (
        <Animated.View key="expanded" style={{ opacity }}>
          {children}
        </Animated.View>
      )}
    </Pressable>
  );
}
