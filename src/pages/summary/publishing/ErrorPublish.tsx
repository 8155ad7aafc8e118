import { ScrollView, StyleSheet, View } from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { useTakesTaps } from '@core/hooks';
import { useSafeAreaInsets } from '@libs/navigation';
import { Button, getBottomBarBottomPadding, Typography, useAnnouncement } from '@libs/uikit-rn';
import { TOP } from '../layout';
import { ERROR_POINT_HEIGHT } from './curtainPoints';
import type { OrderCreateStatus } from './publishStatus';

type ErrorPublishProps = {
  title: string;
  description: string;
  /** Hides the view unless this is "error". */
  orderStatus?: SharedValue<OrderCreateStatus>;
  /** If set, the buttons are at the bottom, and long texts scroll. */
  height?: number;
  onGoToMainScreen: () => void;
  onGoToSupportScreen?: () => void;
};

/** Explains why an order wasn't published, and offers ways to continue. */
export function ErrorPublish({
  title,
  description,
  orderStatus,
  height,
  onGoToMainScreen,
  onGoToSupportScreen,
}: ErrorPublishProps) {
  const Texts = height === undefined ? View : ScrollView; // in a sheet, dragging the texts must pull it down
  const disabled = !useTakesTaps(); // the button to publish was in the same place
  const announcement = useAnnouncement(`${title}. ${description}`);
  const opacity = useSharedValue(0);
  useAnimatedReaction(
    () => !orderStatus || orderStatus.get() === 'error',
    (isShown) => opacity.set(isShown ? withTiming(1, { duration: 300 }) : 0),
  );
  // Directly in the style, browsers would forget it with the next render, and show the view too early.
  const appearance = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  return (
    <Animated.View role="alert" {...announcement} style={[{ height }, appearance]}>
      <Texts>
        <Typography font="HeadingS" role="heading" style={styles.text}>
          {title}
        </Typography>
        <Typography font="BodyM" color="g450" style={styles.text}>
          {description}
        </Typography>
      </Texts>
      <Button color="g200" disabled={disabled} onPress={onGoToMainScreen} style={styles.button}>
        Вернуться на главную
      </Button>
      {onGoToSupportScreen && (
        <Button color="g200" disabled={disabled} onPress={onGoToSupportScreen} style={styles.button}>
          Написать в поддержку
        </Button>
      )}
    </Animated.View>
  );
}

/** The height of this view in a curtain of the given full height, from its upper edge to the system's bar. */
export function useErrorPublishHeight(maxHeight: number): number {
  const { bottom } = useSafeAreaInsets();
  return Math.max(0, ERROR_POINT_HEIGHT * maxHeight - TOP - getBottomBarBottomPadding(bottom));
}

const styles = StyleSheet.create({
  text: { marginBottom: 8 },
  button: { marginTop: 8 },
});
