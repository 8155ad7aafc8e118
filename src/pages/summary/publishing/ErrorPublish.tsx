import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedReaction,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from '@libs/navigation';
import { Button, ButtonSizes, getBottomBarBottomPadding, TOKENS, Typography } from '@libs/uikit-rn';
import { ERROR_POINT_HEIGHT } from './curtainPoints';
import type { OrderCreateStatus } from './publishStatus';

export const BUTTON_MARGIN_TOP = 8;

type ErrorPublishProps = {
  title: string;
  description: string;
  /** Hides the view until it is "error". */
  orderStatus?: SharedValue<OrderCreateStatus>;
  buttonStyle?: StyleProp<ViewStyle>;
  onGoToMainScreen: () => void;
  onGoToSupportScreen?: () => void;
};

/** Says why an order was not published, and where to go from here. */
export function ErrorPublish({
  title,
  description,
  orderStatus,
  buttonStyle,
  onGoToMainScreen,
  onGoToSupportScreen,
}: ErrorPublishProps) {
  const opacity = useSharedValue(0);
  useAnimatedReaction(
    () => !orderStatus || orderStatus.get() === 'error',
    (isShown) => opacity.set(isShown ? withTiming(1, { duration: 300 }) : 0),
  );
  return (
    <Animated.View style={[styles.view, { opacity }]}>
      <Typography font="HeadingS" style={styles.text}>
        {title}
      </Typography>
      <Typography font="BodyM" color="g450" style={styles.text}>
        {description}
      </Typography>
      <View style={buttonStyle}>
        <Button color="g200" onPress={onGoToMainScreen} style={styles.button}>
          Вернуться на главную
        </Button>
        {onGoToSupportScreen && (
          <Button color="g200" onPress={onGoToSupportScreen} style={styles.button}>
            Написать в поддержку
          </Button>
        )}
      </View>
    </Animated.View>
  );
}

type ErrorButtonPlace = {
  /** Of the whole curtain. */
  maxHeight: number;
  buttonsCount: number;
};

/** Lays the buttons at the lower edge of the screen, below the texts. */
export function useErrorButtonStyle({ maxHeight, buttonsCount }: ErrorButtonPlace) {
  const { bottom } = useSafeAreaInsets();
  const top =
    ERROR_POINT_HEIGHT * maxHeight -
    (ButtonSizes.m.height + BUTTON_MARGIN_TOP) * buttonsCount -
    TOKENS.grid.containerVerticalContent -
    getBottomBarBottomPadding(bottom);
  return { top, width: '100%', position: 'absolute' } as const;
}

const styles = StyleSheet.create({
  view: { flexGrow: 1 },
  text: { marginBottom: 8 },
  button: { marginTop: BUTTON_MARGIN_TOP },
});
