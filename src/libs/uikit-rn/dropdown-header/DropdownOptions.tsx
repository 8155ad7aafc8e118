import { type ComponentProps, type ReactNode, useRef } from 'react';
import { Platform, View } from 'react-native';
import Animated, { type SharedValue } from 'react-native-reanimated';
import { useTakesTaps } from '@core/hooks';
import { browserFocus } from '../sheet/SheetLayer';
import { useDialog } from '../sheet/useDialog';
import { createStyleSheet, useStyleSheet } from '../theme';
import { useIsDropdownOpened } from './useIsDropdownOpened';

type AnimatedViewProps = ComponentProps<typeof Animated.View>;
type DropdownOptionsProps = Pick<AnimatedViewProps, 'entering' | 'onLayout'> & {
  children?: ReactNode;
  /** With this, the rest of the screen can't be reached while the menu is open, and going back closes it. */
  dropdownIsOpened?: SharedValue<boolean>;
  /** If false, going back leaves the screen even while the menu is open. */
  closesOnBack?: boolean;
  optionsStyle?: AnimatedViewProps['style'];
  containerStyle?: AnimatedViewProps['style'];
};

/** The rows of a header's menu. */
export function DropdownOptions({
  dropdownIsOpened,
  closesOnBack = true,
  optionsStyle,
  containerStyle,
  children,
  ...props
}: DropdownOptionsProps) {
  const styles = useStyleSheet(sheet);
  const isOpened = useIsDropdownOpened(dropdownIsOpened);
  const menu = useRef<View>(null);
  const goBack = () => {
    if (closesOnBack) dropdownIsOpened?.set(false);
    return closesOnBack;
  };
  const takesTaps = useTakesTaps(isOpened);
  const isCovered = useDialog(menu, { isOpen: isOpened, onBack: goBack });
  return (
    <Animated.View
      ref={menu}
      role={isOpened ? 'dialog' : undefined}
      aria-modal={isOpened && !isCovered}
      // Android would read a view with a name as a single element, without its rows.
      aria-label={Platform.OS === 'web' && isOpened ? 'Меню' : undefined}
      tabIndex={-1}
      pointerEvents="box-none"
      style={[browserFocus, containerStyle]}
    >
      <Animated.View {...props} pointerEvents="box-none" style={[styles.options, optionsStyle]}>
        {children}
        {isOpened && !takesTaps && <View collapsable={false} style={styles.secondTap} />}
      </Animated.View>
    </Animated.View>
  );
}

const sheet = createStyleSheet(({ theme: { grids } }) => ({
  options: {
    position: 'absolute',
    width: '100%',
    alignItems: 'flex-end',
    paddingHorizontal: grids.containerHorizontalContent,
  },
  /**
   * Catches a second tap on the button that has opened the menu: the first row comes up in its place. On phones, no
   * tap would reach it without `collapsable={false}`.
   */
  secondTap: { position: 'absolute', top: 0, right: 0, width: 64, height: 40 },
}));
