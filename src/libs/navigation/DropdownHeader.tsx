import type { ReactNode } from 'react';
import {
  type LayoutChangeEvent,
  Pressable,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import Animated, {
  Easing,
  interpolate,
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { reachable } from '@libs/uikit-rn/dropdown-header/reachable';
import { useIsDropdownOpened } from '@libs/uikit-rn/dropdown-header/useIsDropdownOpened';
import { useWindowInsets } from '@libs/uikit-rn/insets';
import { createStyleSheet, useStyleSheet } from '@libs/uikit-rn/theme';

type Props = {
  children?: ReactNode;
  leading?: ReactNode;
  title?: ReactNode;
  /** The options that slide down. */
  options: ReactNode;
  openIcon: ReactNode;
  closeIcon: ReactNode;
  onStateChange?: (open: boolean) => void;
  /** Lets the caller open and close the header. */
  isOpen?: SharedValue<boolean>;
  onContentLayout?: (event: LayoutChangeEvent) => void;
  contentStyle?: StyleProp<ViewStyle>;
  headerStyle?: StyleProp<ViewStyle>;
  rowStyle?: StyleProp<ViewStyle>;
  optionsStyle?: StyleProp<ViewStyle>;
};

const timing = { duration: 300, easing: Easing.bezier(0.33, 1, 0.68, 1) };

/** A header with a button that slides down a block of options and moves the screen down with it. */
export function DropdownHeader({ isOpen: given, onStateChange, ...props }: Props) {
  const styles = useStyleSheet(sheet);
  const { top } = useWindowInsets();
  const own = useSharedValue(false);
  const isOpen = given ?? own;
  const isShownOpen = useIsDropdownOpened(isOpen);
  const height = useSharedValue(0);
  const progress = useSharedValue(0);

  useAnimatedReaction(
    () => isOpen.get(),
    (open, before) => {
      if (open !== before && height.get() !== 0) progress.set(withTiming(open ? 1 : 0, timing));
    },
  );

  const optionsStyle = useAnimatedStyle(() => ({
    ...reachable(progress.get() > 0),
    opacity: interpolate(progress.get(), [0, 0.75, 1], isOpen.get() ? [0, 0, 1] : [0, 0.75, 1]),
    transform: [
      { translateY: interpolate(progress.get(), [0, 1], [-height.get(), 0]) },
      { scale: interpolate(progress.get(), [0, 0.75, 1], [0.99, 0.99, 1]) },
    ],
  }));
  const contentStyle = useAnimatedStyle(() => ({
    transform: [{ translateY: interpolate(progress.get(), [0, 1], [0, height.get()]) }],
  }));
  const openIconStyle = useAnimatedStyle(() => ({ opacity: 1 - progress.get() }));
  const closeIconStyle = useAnimatedStyle(() => ({ opacity: progress.get() }));

  const change = (open: boolean) => {
    onStateChange?.(open);
    isOpen.set(open);
  };

  return (
    <View style={[styles.fill, { paddingTop: top }]}>
      <View style={[styles.fill, styles.clip]}>
        <Animated.View
          style={[styles.options, props.optionsStyle, optionsStyle]}
          onLayout={({ nativeEvent }) => height.set(nativeEvent.layout.height)}
        >
          {props.options}
        </Animated.View>
        <Animated.View style={[styles.fill, contentStyle]}>
          <View style={[styles.header, props.headerStyle]}>
            <View style={[styles.row, props.rowStyle]}>
              {props.leading}
              <Pressable
                role="button"
                aria-label={isShownOpen ? 'Закрыть меню' : 'Открыть меню'}
                aria-expanded={isShownOpen}
                hitSlop={10}
                onPress={() => change(!isOpen.get())}
                style={styles.toggle}
              >
                <Animated.View style={[StyleSheet.absoluteFill, openIconStyle]}>
                  {props.openIcon}
                </Animated.View>
                <Animated.View style={[StyleSheet.absoluteFill, closeIconStyle]}>
                  {props.closeIcon}
                </Animated.View>
              </Pressable>
            </View>
            {props.title && <View style={styles.title}>{props.title}</View>}
          </View>
          <View style={[styles.fill, props.contentStyle]} onLayout={props.onContentLayout}>
            {props.children}
            {isShownOpen && (
              <Pressable
                role="button"
                aria-label="Закрыть меню"
                onPress={() => change(false)}
                style={StyleSheet.absoluteFill}
              />
            )}
          </View>
        </Animated.View>
      </View>
    </View>
  );
}

const sheet = createStyleSheet(({ theme: { spaces } }) => ({
  fill: { flex: 1 },
  clip: { overflow: 'hidden' },
  options: { position: 'absolute', width: '100%', paddingHorizontal: spaces[6], alignItems: 'flex-end' },
  header: { paddingTop: spaces[8], paddingHorizontal: spaces[6], paddingBottom: spaces[6] },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  toggle: { width: 24, height: 24 },
  title: { maxWidth: '80%', marginTop: spaces[6] },
}));
