import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Button } from '../button/Button';
import { ButtonSizes } from '../button/ButtonSizes';
import { Divider } from '../divider/Divider';
import { Icon24ChevronDown, Icon24ChevronUp } from '../icons';
import { createStyleSheet, useStyleSheet } from '../theme';

const padding = { top: 7, horizontal: 16, bottom: 8 };

/** The height of the divider, the buttons and the space around them. */
export const keyboardBarHeight = 1 + padding.top + ButtonSizes.s.height + padding.bottom;

type Direction = 'up' | 'down';

export type KeyboardBarProps = {
  withNavigationButtons?: boolean;
  navigationButtonUpActive?: boolean;
  navigationButtonDownActive?: boolean;
  onPressNavigation?: (direction: Direction) => void;
  onSubmitingEnd?: () => void;
  readyButtonTestID?: string;
  style?: StyleProp<ViewStyle>;
};

/** A bar above the keyboard, with a button that closes it. */
export function KeyboardBar({
  withNavigationButtons = false,
  navigationButtonUpActive = false,
  navigationButtonDownActive = false,
  onPressNavigation,
  onSubmitingEnd,
  readyButtonTestID,
  style,
}: KeyboardBarProps) {
  const styles = useStyleSheet(sheet);
  return (
    <View>
      <Divider />
      <View style={[styles.buttons, style]}>
        {withNavigationButtons && (
          <>
            <Button
              iconOnly
              color="g100"
              size="s"
              aria-label="К предыдущему полю"
              disabled={!navigationButtonUpActive}
              onPress={() => onPressNavigation?.('up')}
            >
              <Icon24ChevronUp />
            </Button>
            <Button
              iconOnly
              color="g100"
              size="s"
              aria-label="К следующему полю"
              disabled={!navigationButtonDownActive}
              onPress={() => onPressNavigation?.('down')}
            >
              <Icon24ChevronDown />
            </Button>
          </>
        )}
        <Button
          color="g100"
          size="s"
          testID={readyButtonTestID}
          onPress={() => onSubmitingEnd?.()}
          style={styles.ready}
        >
          Готово
        </Button>
      </View>
    </View>
  );
}

const sheet = createStyleSheet(({ theme }) => ({
  buttons: {
    flexDirection: 'row',
    gap: 8,
    backgroundColor: theme.colors.g100,
    paddingTop: padding.top,
    paddingHorizontal: padding.horizontal,
    paddingBottom: padding.bottom,
  },
  ready: { marginLeft: 'auto' },
}));
