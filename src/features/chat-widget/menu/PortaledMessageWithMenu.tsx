import { type ReactNode, useEffect, useRef } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { useCustomHardwareBackButtonHandler } from '@libs/navigation';
import { Blur } from '@platform/blur';
import { screenReader } from '@platform/screen-reader';
import type { SafeArea } from '../ChatSafeArea';
import type { WidgetMessage } from '../core';
import { calculateMenuHeight, calculateTransformValue, getMenuSide, MENU_VERTICAL_GAP } from './geometry';
import { type HoldMenuAction, MenuList } from './MenuList';
import { useLift } from './useLift';

type PortaledMessageWithMenuProps = {
  $type: WidgetMessage['$type'];
  /** The message's position in the window. */
  place: { x: number; y: number; width: number; height: number };
  safeArea: SafeArea;
  /** The finger is still on the message. */
  isHeld: SharedValue<boolean>;
  actions: readonly HoldMenuAction[];
  /** Called when everything has returned to its place. */
  onClosed: () => void;
  /** The message. */
  children: ReactNode;
};

/** How many points a finger may move during a tap. */
const TAP = 10;
/** In points. The measured width may be rounded down, which would wrap a line earlier. More would wrap one later. */
const ROOM = 0.5;
const always = { isFocused: () => true };

/** A held message with its menu, shown above everything else on the screen. */
export function PortaledMessageWithMenu({
  $type = 'inbound',
  place,
  safeArea,
  isHeld,
  actions,
  onClosed,
  children,
}: PortaledMessageWithMenuProps) {
  const window = useWindowDimensions();
  const way = calculateTransformValue({
    safeAreaTop: safeArea.top,
    safeAreaBottom: safeArea.bottom,
    windowHeight: window.height,
    messageY: place.y,
    messageHeight: place.height,
    menuHeight: calculateMenuHeight(actions),
  });
  const { isOpen, close, scale, moved, shown, grown } = useLift({ way, isHeld, onClosed });
  useCustomHardwareBackButtonHandler(always, close);
  const firstAction = useRef<View>(null);
  useEffect(() => {
    if (isOpen) screenReader.goTo(firstAction.current!);
  }, [isOpen]);
  const message = useAnimatedStyle(() => ({
    transform: [{ translateY: moved.get() }, { scale: scale.get() }],
  }));
  const menu = useAnimatedStyle(() => ({
    opacity: shown.get(),
    transform: [{ translateY: moved.get() }, { scale: grown.get() }],
  }));
  return (
    <View
      aria-modal={isOpen}
      aria-hidden={!isOpen}
      onAccessibilityEscape={close}
      style={[StyleSheet.absoluteFill, { pointerEvents: isOpen ? 'auto' : 'none' }]}
    >
      <Blur amount={shown} />
      <Backdrop onPress={close} />
      {/* A tap on the message counts as a tap on the backdrop, because its links don't work here. */}
      <Animated.View
        aria-hidden
        style={[styles.message, { left: place.x, top: place.y, width: place.width + ROOM }, message]}
      >
        {children}
      </Animated.View>
      <Animated.View
        style={[
          styles.menu,
          { top: place.y + place.height + MENU_VERTICAL_GAP },
          getMenuSide($type, place, window.width),
          menu,
        ]}
      >
        <MenuList ref={firstAction} actions={actions} onPressed={close} />
      </Animated.View>
    </View>
  );
}

/** Closes the menu when tapped, unless the finger slips. */
function Backdrop({ onPress }: { onPress: () => void }) {
  const start = useRef({ pageX: 0, pageY: 0 });
  return (
    <Pressable
      role="button"
      aria-label="Закрыть меню"
      style={StyleSheet.absoluteFill}
      onPressIn={({ nativeEvent }) => (start.current = nativeEvent)}
      onPress={({ nativeEvent: { pageX, pageY } }) => {
        const hasSlipped = Math.hypot(pageX - start.current.pageX, pageY - start.current.pageY) >= TAP;
        if (!hasSlipped) onPress();
      }}
      onTouchCancel={onPress}
    />
  );
}

const styles = StyleSheet.create({
  message: { position: 'absolute', flexDirection: 'row', pointerEvents: 'none' },
  menu: { position: 'absolute', transformOrigin: 'top' },
});
