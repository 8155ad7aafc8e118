import { type ReactNode, useRef, useState } from 'react';
import { Modal, Pressable, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { createStyleSheet, useStyleSheet } from '../theme';
import { useContextMenuModalController } from './useContextMenuModalController';

type ContextMenuModalProps = {
  /** The toggle that opens the menu, usually an icon. */
  children?: ReactNode;
  /** The rows of the menu. */
  options?: ReactNode;
  /** If it is given, only this decides whether the menu is open. */
  isOpenExternal?: boolean;
  onOpenPress?: (isOpen: boolean) => void;
  /** The edge of the screen next to which the menu opens. */
  horizontalPosition?: 'left' | 'right';
  /** How far around the toggle a touch still counts. */
  hitRadius?: number;
};

const unmeasured = { width: 0, height: 0 };

/** A dark card with actions, below its toggle. */
export function ContextMenuModal({
  children,
  options,
  isOpenExternal,
  onOpenPress,
  horizontalPosition = 'right',
  hitRadius,
}: ContextMenuModalProps) {
  const styles = useStyleSheet(sheet);
  const toggle = useRef<View>(null);
  const [contentSize, setContentSize] = useState(unmeasured);
  const { isVisible, handlePress, containerStyle } = useContextMenuModalController({
    isOpenExternal,
    contentSize,
    toggleButtonRef: toggle,
    onOpenPress,
    horizontalPosition,
  });
  return (
    <>
      <Modal transparent statusBarTranslucent visible={isVisible} onRequestClose={handlePress}>
        <Pressable
          role="button"
          aria-label="Закрыть меню"
          style={StyleSheet.absoluteFill}
          onPress={handlePress}
        />
        <Animated.View style={[styles.card, containerStyle]}>{options}</Animated.View>
      </Modal>
      <View ref={toggle} collapsable={false}>
        <Pressable
          role="button"
          aria-label="Меню"
          aria-expanded={isVisible}
          hitSlop={hitRadius}
          onPress={handlePress}
          style={({ pressed }) => pressed && styles.pressed}
        >
          {children}
        </Pressable>
      </View>
      {contentSize.height === 0 && (
        <View
          aria-hidden
          pointerEvents="none"
          style={[styles.card, styles.measured]}
          onLayout={({ nativeEvent }) => setContentSize(nativeEvent.layout)}
        >
          {options}
        </View>
      )}
    </>
  );
}

const sheet = createStyleSheet(({ theme: { colors, radii, shadows } }) => ({
  card: {
    position: 'absolute',
    zIndex: 100,
    borderRadius: radii.m,
    borderCurve: 'continuous',
    backgroundColor: colors.g500,
    boxShadow: shadows.cardLL,
  },
  measured: { zIndex: -1, opacity: 0 },
  pressed: { opacity: 0.2 },
}));
