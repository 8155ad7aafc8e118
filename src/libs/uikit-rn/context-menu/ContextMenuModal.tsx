import {
  type ReactNode,
  type Ref,
  type RefObject,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { Modal, Pressable, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { usePersistCallback } from '@core/hooks';
import { useWayBack } from '../sheet/useWayBack';
import { createStyleSheet, useStyleSheet } from '../theme';
import { useContextMenuModalController } from './useContextMenuModalController';
import { useControllableState } from './useControllableState';

type ContextMenuModalProps = {
  /** The button that opens the menu, usually an icon. */
  children?: ReactNode;
  /** The rows of the menu. */
  options?: ReactNode;
  /** If set, only this determines whether the menu is open. */
  isOpenExternal?: boolean;
  onOpenPress?: (isOpen: boolean) => void;
  /** The edge of the screen where the menu opens. */
  horizontalPosition?: 'left' | 'right';
  /** How far from the button a touch still counts. */
  hitRadius?: number;
};

/**
 * A dark card with actions that opens below its toggle. It is created when it first opens, because lists have a menu
 * in every row.
 */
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
  const menu = useRef<MenuHandle>(null);
  const [isMade, setIsMade] = useState(false);
  const [isOpen, setIsOpen] = useControllableState({
    value: isOpenExternal,
    defaultValue: false,
    onChange: onOpenPress,
  });
  if (isOpen && !isMade) setIsMade(true);
  return (
    <>
      {isMade && (
        <Menu
          ref={menu}
          options={options}
          isOpen={isOpen}
          onChange={setIsOpen}
          toggle={toggle}
          horizontalPosition={horizontalPosition}
        />
      )}
      <View ref={toggle} collapsable={false}>
        <Pressable
          role="button"
          aria-label="Меню"
          aria-expanded={isOpen}
          hitSlop={hitRadius}
          onPress={() => (menu.current ? menu.current.press() : setIsMade(true))}
          style={({ pressed }) => pressed && styles.pressed}
        >
          {children}
        </Pressable>
      </View>
    </>
  );
}

type MenuHandle = { press: () => void };
type MenuProps = Required<Pick<ContextMenuModalProps, 'horizontalPosition'>> & {
  ref: Ref<MenuHandle>;
  options: ReactNode;
  isOpen: boolean;
  onChange: (isOpen: boolean) => void;
  toggle: RefObject<View | null>;
};

/** Opens as soon as it has been measured. */
function Menu({ ref, options, isOpen, onChange, toggle, horizontalPosition }: MenuProps) {
  const styles = useStyleSheet(sheet);
  const [contentSize, setContentSize] = useState({ width: 0, height: 0 });
  const { open, handlePress, containerStyle } = useContextMenuModalController({
    isVisible: isOpen,
    setIsVisible: onChange,
    contentSize,
    toggleButtonRef: toggle,
    horizontalPosition,
  });
  useWayBack({ isOpen, onBack: handlePress });
  useImperativeHandle(ref, () => ({ press: handlePress }));
  const openNow = usePersistCallback(open);
  const isMeasured = contentSize.height > 0;
  useEffect(() => {
    if (isMeasured) openNow();
  }, [isMeasured, openNow]);
  return (
    <>
      <Modal aria-label="Меню" transparent statusBarTranslucent visible={isOpen} onRequestClose={handlePress}>
        <Pressable
          role="button"
          aria-label="Закрыть меню"
          style={StyleSheet.absoluteFill}
          onPress={handlePress}
        />
        <Animated.View onAccessibilityEscape={handlePress} style={[styles.card, containerStyle]}>
          {options}
        </Animated.View>
      </Modal>
      {!isMeasured && (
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
