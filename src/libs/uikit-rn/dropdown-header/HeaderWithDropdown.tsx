import type { ComponentProps, ReactNode } from 'react';
import { Pressable, type ViewStyle } from 'react-native';
import Animated, { type AnimatedStyle, type SharedValue } from 'react-native-reanimated';
import { createStyleSheet, useStyleSheet } from '../theme';
import { TitleContainer } from './TitleContainer';
import { useIsDropdownOpened } from './useIsDropdownOpened';

export const HEADER_WITH_DROPDOWN_TOGGLE_WIDTH = 24;
export const HEADER_TOGGLE_TEST_ID = 'toggleDropdown';

type ToggleProps = {
  /** Pass the same value to `DropdownOverlay` and `useToggleDropdownAnimation`. */
  dropdownIsOpened: SharedValue<boolean>;
  /** The menu button is only shown if both icons are set. */
  openIcon?: ReactNode;
  closeIcon?: ReactNode;
  openIconStyle?: AnimatedStyle<ViewStyle>;
  closeIconStyle?: AnimatedStyle<ViewStyle>;
};
type HeaderWithDropdownProps = ToggleProps &
  Pick<ComponentProps<typeof Animated.View>, 'style' | 'onLayout' | 'entering'> & {
    status?: ReactNode;
    title?: ReactNode;
    /** Lets touches through to the content behind the header, except on the status and the menu button. */
    disablePointerEvents?: boolean;
    noTitleWrap?: boolean;
  };

/** A screen's status and title, with a menu button. */
export function HeaderWithDropdown({
  status,
  title,
  disablePointerEvents = false,
  noTitleWrap = false,
  style,
  onLayout,
  entering,
  ...toggle
}: HeaderWithDropdownProps) {
  const styles = useStyleSheet(sheet);
  return (
    <Animated.View
      pointerEvents={disablePointerEvents ? 'box-none' : 'auto'}
      {...{ style, onLayout, entering }}
    >
      <Animated.View style={styles.topRow}>{status}</Animated.View>
      {toggle.openIcon && toggle.closeIcon && <Toggle {...toggle} />}
      {noTitleWrap ? (
        title
      ) : (
        <TitleContainer pointerEvents={disablePointerEvents ? 'none' : 'auto'}>{title}</TitleContainer>
      )}
    </Animated.View>
  );
}

function Toggle({ dropdownIsOpened, openIcon, closeIcon, openIconStyle, closeIconStyle }: ToggleProps) {
  const styles = useStyleSheet(sheet);
  const isOpened = useIsDropdownOpened(dropdownIsOpened);
  return (
    <Pressable
      role="button"
      aria-label={isOpened ? 'Закрыть меню' : 'Открыть меню'}
      aria-expanded={isOpened}
      testID={HEADER_TOGGLE_TEST_ID}
      hitSlop={16}
      onPress={() => dropdownIsOpened.set((isOpenedNow) => !isOpenedNow)}
      style={styles.toggle}
    >
      <Animated.View style={[styles.icon, closeIconStyle]}>{closeIcon}</Animated.View>
      <Animated.View style={[styles.icon, openIconStyle]}>{openIcon}</Animated.View>
    </Pressable>
  );
}

const sheet = createStyleSheet(({ theme: { grids } }) => ({
  topRow: {
    height: HEADER_WITH_DROPDOWN_TOGGLE_WIDTH,
    flexDirection: 'row',
    paddingHorizontal: grids.containerHorizontalContent,
    overflow: 'hidden',
  },
  /** On top of the row. Inside it, the touch area around the button would be cut off. */
  toggle: {
    alignSelf: 'flex-end',
    marginTop: -HEADER_WITH_DROPDOWN_TOGGLE_WIDTH,
    marginRight: grids.containerHorizontalContent,
    width: HEADER_WITH_DROPDOWN_TOGGLE_WIDTH,
    height: HEADER_WITH_DROPDOWN_TOGGLE_WIDTH,
  },
  icon: { position: 'absolute', top: 0 },
}));
