import { type ReactNode, useEffect, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Animated, { FadeIn, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

const SWAP = { duration: 300 };
const returning = FadeIn.duration(SWAP.duration).delay(SWAP.duration);

type MinimizedBlockProps = {
  title: ReactNode;
  /** Shown instead of the content while it is collapsed. */
  minimizedNode: ReactNode;
  minimized: boolean;
  /** Only a collapsed block can be pressed as a whole. */
  onMinimizedPress: () => void;
  children: ReactNode;
};

/**
 * A section of an order's screen that can be collapsed to its title. Its content returns once the replacement has
 * faded out.
 */
export function MinimizedBlock({
  title,
  minimizedNode,
  minimized,
  onMinimizedPress,
  children,
}: MinimizedBlockProps) {
  const [hasBeenMinimized, setHasBeenMinimized] = useState(minimized);
  if (minimized && !hasBeenMinimized) setHasBeenMinimized(true);
  return (
    <Pressable
      // Not a button: browsers would create a new element, with new content, each time it is collapsed.
      role={minimized ? 'link' : undefined}
      accessible={minimized}
      tabIndex={minimized ? 0 : -1}
      onPress={minimized ? onMinimizedPress : undefined}
      style={{ cursor: minimized ? 'pointer' : 'auto' }}
    >
      {title}
      <View>
        <StandIn isShown={minimized}>{minimizedNode}</StandIn>
        {!minimized && (
          <Animated.View entering={hasBeenMinimized ? returning : undefined}>{children}</Animated.View>
        )}
      </View>
    </Pressable>
  );
}

/**
 * Animates its own opacity. An exit animation would also run when the whole screen closes, and browsers would then
 * remove the view twice.
 */
function StandIn({ isShown, children }: { isShown: boolean; children: ReactNode }) {
  const [isThere, setIsThere] = useState(isShown);
  if (isShown && !isThere) setIsThere(true);
  const opacity = useSharedValue(isShown ? 1 : 0);
  useEffect(() => {
    if (isShown) opacity.set(1);
    else opacity.set(withTiming(0, SWAP, (isFinished) => isFinished && scheduleOnRN(setIsThere, false)));
  }, [isShown, opacity]);
  if (!isThere) return null;
  return (
    <Animated.View
      aria-hidden={!isShown}
      style={[!isShown && styles.leaving, { opacity, pointerEvents: isShown ? 'auto' : 'none' }]}
    >
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({ leaving: { position: 'absolute', top: 0, left: 0, right: 0 } });
