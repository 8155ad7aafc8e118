import { StyleSheet } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedReaction, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { usePersistCallback } from '@core/hooks';
import { ORDER_PUBLISH_ERROR_TYPES } from '@features/wizard';
import { SpokenText, useWindowInsets } from '@libs/uikit-rn';
import { DEFAULT_ACTIVE_CREATE_BUTTON_HEIGHT, stackingContextConfig } from '../layout';
import { useSummaryCommonParams, useSummaryOrderTransitionData } from '../Provider';
import { SUMMARY_COMPONENTS_TEST_IDS } from '../testIds';
import { ButtonContent } from './ButtonContent';
import { CurtainPattern } from './CurtainPattern';
import { ErrorPublish, useErrorPublishHeight } from './ErrorPublish';
import { IdleState, PublishCompletedState, PublishingState } from './OrderStates';
import type { OrderCreateStatus, PublishFailureInfo } from './publishStatus';
import { useAnimatedCurtain } from './useAnimatedCurtain';
import { useAnimationManager } from './useAnimationManager';
import { useOverlayStyle } from './useOverlayStyle';

const TITLE_PROGRESS_DURATION = 700;
const dimmedAt = ['loading', 'error'] as const;

const spokenTitles: Record<OrderCreateStatus, string | undefined> = {
  idle: 'Опубликовать заказ',
  loading: 'Публикуем заказ',
  success: 'Заказ опубликован',
  error: undefined,
};

type ActiveCreateButtonProps = {
  status: OrderCreateStatus;
  /** The full height of the curtain. */
  screenHeight: number;
  validationError?: PublishFailureInfo;
  orderForChosenSpec: boolean;
  /** Takes no taps. It can still be pulled up. */
  disabled?: boolean;
  onPress: () => void;
  /** Called when the error appears. */
  onError: () => void;
  /** Called when the success message has been shown. */
  onAnimationComplete: () => void;
  onGoToMainScreen: () => void;
  onGoToSupportScreen: () => void;
};

/** A curtain at the bottom of a new order's summary. Tapping it or pulling it up publishes the order. */
export function ActiveCreateButton({
  status,
  screenHeight,
  validationError,
  orderForChosenSpec,
  disabled,
  onGoToMainScreen,
  onGoToSupportScreen,
  ...handlers
}: ActiveCreateButtonProps) {
  const { bottom } = useWindowInsets();
  const { chosenSpec } = useSummaryCommonParams();
  const { titleProgress } = useSummaryOrderTransitionData();
  const { sharedStatus, reachedThreshold } = useAnimationManager(status);
  const onPress = usePersistCallback(handlers.onPress);
  const onError = usePersistCallback(handlers.onError);
  const onAnimationComplete = usePersistCallback(handlers.onAnimationComplete);

  useAnimatedReaction(
    () => sharedStatus.get(),
    (shown) => {
      if (shown === 'error') scheduleOnRN(onError);
      if (shown !== 'success') return;
      titleProgress.set(
        withTiming(1, { duration: TITLE_PROGRESS_DURATION }, (isFinished) => {
          if (isFinished) scheduleOnRN(onAnimationComplete);
        }),
      );
    },
  );

  const { style, gesture } = useAnimatedCurtain({
    status,
    sharedStatus,
    gestureEnabled: status === 'idle',
    maxHeight: screenHeight,
    restingHeight: DEFAULT_ACTIVE_CREATE_BUTTON_HEIGHT + bottom,
    onReachedThreshold: reachedThreshold,
    onPulled: onPress,
  });
  const overlayStyle = useOverlayStyle({
    sharedStatus,
    visibleAtStatuses: dimmedAt,
    exitingDuration: TITLE_PROGRESS_DURATION,
  });
  const isForbidden = validationError?.type === ORDER_PUBLISH_ERROR_TYPES.FORBIDDEN;
  const errorHeight = useErrorPublishHeight(screenHeight);
  const hasFailed = status === 'error';

  return (
    <>
      <Animated.View style={[styles.overlay, overlayStyle]} />
      <SpokenText>{status === 'idle' ? undefined : spokenTitles[status]}</SpokenText>
      <GestureDetector gesture={gesture}>
        <ButtonContent
          testID={SUMMARY_COMPONENTS_TEST_IDS.ACTIVE_CREATE_BUTTON}
          background={<CurtainPattern />}
          label={status === 'idle' && chosenSpec ? 'Отправить' : spokenTitles[status]}
          interceptPress={!hasFailed}
          disabled={disabled}
          onPress={() => {
            if (sharedStatus.get() === 'idle') onPress();
          }}
          style={[styles.curtain, { height: screenHeight }, style]}
        >
          <IdleState orderStatus={sharedStatus} orderForChosenSpec={orderForChosenSpec} />
          <PublishingState orderStatus={sharedStatus} />
          <PublishCompletedState orderStatus={sharedStatus} />
          {hasFailed && (
            <ErrorPublish
              title={validationError?.header ?? ''}
              description={validationError?.text ?? ''}
              orderStatus={sharedStatus}
              height={errorHeight}
              onGoToMainScreen={onGoToMainScreen}
              onGoToSupportScreen={isForbidden ? onGoToSupportScreen : undefined}
            />
          )}
        </ButtonContent>
      </GestureDetector>
    </>
  );
}

const styles = StyleSheet.create({
  overlay: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(4, 4, 15, 0.5)' },
  curtain: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    zIndex: stackingContextConfig.publishButton,
  },
});
