// The curtain's content for each status. The views are on top of each other, and one is visible at a time.
import type { ReactNode } from 'react';
import { StyleSheet, type ViewStyle } from 'react-native';
import Animated, {
  type AnimatedStyle,
  Easing,
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { capitalize } from '@core/russian';
import {
  Avatar,
  changeRgbaAlpha,
  DeprecatedHeading,
  Icon24ArrowUp,
  Icon24Check,
  Spinner,
  TextRow,
  TOKENS,
} from '@libs/uikit-rn';
import { headerSize, PROFILES_ROW_MARGIN_TOP, TOP } from '../layout';
import { useSummaryCommonParams } from '../Provider';
import { SUMMARY_COMPONENTS_TEST_IDS } from '../testIds';
import { OrderIconButton, Row, Subtitle } from './ButtonContent';
import { useProfilesRow } from './profileAvatars';
import { ProfilesRow } from './ProfilesRow';
import type { OrderCreateStatus } from './publishStatus';

const { g100, g500 } = TOKENS.colors;
const CHECK_AND_SPINNER_DIMENSION = 40;

type StateProps = { orderStatus: SharedValue<OrderCreateStatus> };
type IdleStateProps = StateProps & { orderForChosenSpec: boolean };

/** Invites the customer to publish the order. */
export function IdleState({ orderStatus, orderForChosenSpec }: IdleStateProps) {
  const { chosenSpec } = useSummaryCommonParams();
  const appearance = useStateAppearance({
    statusStateBelongsTo: 'idle',
    firstState: true,
    currentStatus: orderStatus,
  });
  return (
    <OrderStateInfo
      {...appearance}
      title={chosenSpec ? 'Отправить' : 'Опубликовать заказ'}
      subtitle={chosenSpec ? 'И получить предложение от велто' : 'И получить предложения от велто'}
      underTextAdditional={
        chosenSpec && orderForChosenSpec ? (
          <TextRow
            size="m"
            color="g100"
            numberOfLines={1}
            leading={<Avatar size="xs" circled img={{ uri: chosenSpec.avatarUrl ?? undefined }} />}
            style={styles.specialist}
          >
            {capitalize(chosenSpec.name ?? '')}
          </TextRow>
        ) : (
          <ProfilesRow avatarStrokeColor="veltoBrand" overflowChipColor="error300" chipColor="g100" />
        )
      }
    >
      <OrderIconButton backgroundColor={changeRgbaAlpha(g500, 0.1)}>
        <Icon24ArrowUp color={g100} />
      </OrderIconButton>
    </OrderStateInfo>
  );
}

export function PublishingState({ orderStatus }: StateProps) {
  const appearance = useStateAppearance({ statusStateBelongsTo: 'loading', currentStatus: orderStatus });
  const isTurning = useSharedValue(false);
  useAnimatedReaction(
    () => orderStatus.get() === 'loading',
    (isLoading) => isTurning.set(isLoading),
  );
  return (
    <OrderStateInfo {...appearance} title="Публикуем заказ" subtitle="Скоро его увидят специалисты">
      <Spinner
        width={CHECK_AND_SPINNER_DIMENSION}
        height={CHECK_AND_SPINNER_DIMENSION}
        strokeWidth="4px"
        color={g100}
        animationEnabled={isTurning}
      />
    </OrderStateInfo>
  );
}

export function PublishCompletedState({ orderStatus }: StateProps) {
  const appearance = useStateAppearance({ statusStateBelongsTo: 'success', currentStatus: orderStatus });
  const count = useProfilesRow()?.totalCount ?? 0;
  return (
    <OrderStateInfo {...appearance} title="Заказ опубликован" subtitle={`Он стал видимым для ${count} велто`}>
      <OrderIconButton>
        <Icon24Check width={CHECK_AND_SPINNER_DIMENSION} height={CHECK_AND_SPINNER_DIMENSION} color={g100} />
      </OrderIconButton>
    </OrderStateInfo>
  );
}

type OrderStateInfoProps = {
  title: string;
  subtitle: string;
  underTextAdditional?: ReactNode;
  /** Shown at the end of the row. */
  children: ReactNode;
  contentStyle: AnimatedStyle<ViewStyle>;
  additionalStyle: AnimatedStyle<ViewStyle>;
};

const OrderStateInfo = ({
  title,
  subtitle,
  underTextAdditional,
  children,
  contentStyle,
  additionalStyle,
}: OrderStateInfoProps) => (
  <Row
    aria-hidden // the curtain has a name for each status, and after a failure all of these are only transparent
    style={styles.state}
  >
    <Animated.View style={[styles.texts, contentStyle]}>
      <DeprecatedHeading
        size={headerSize}
        color="g100"
        testID={SUMMARY_COMPONENTS_TEST_IDS.CREATE_BUTTON_TEXT}
      >
        {title}
      </DeprecatedHeading>
      <Subtitle testID={SUMMARY_COMPONENTS_TEST_IDS.CREATE_BUTTON_SUBTITLE_TEXT}>{subtitle}</Subtitle>
      {underTextAdditional}
    </Animated.View>
    <Animated.View style={[styles.accessory, additionalStyle]}>{children}</Animated.View>
  </Row>
);

const arrivalTime = 500;
const leaving = { duration: 350, easing: Easing.out(Easing.ease) };
/** How far below its final position a view enters, and how far above it leaves. */
const distance = 32;

type StateAppearance = {
  statusStateBelongsTo: OrderCreateStatus;
  /** Shown from the start, without an animation. */
  firstState?: boolean;
  currentStatus: SharedValue<OrderCreateStatus>;
};

function useStateAppearance({ statusStateBelongsTo, firstState = false, currentStatus }: StateAppearance) {
  const phase = useSharedValue<'before' | 'now' | 'after'>(firstState ? 'now' : 'before');
  useAnimatedReaction(
    () => currentStatus.get() === statusStateBelongsTo,
    (isNow) => {
      if (isNow) phase.set('now');
      else if (phase.get() === 'now') phase.set('after');
    },
  );
  const contentStyle = useAnimatedStyle(() => {
    if (phase.get() !== 'now')
      return {
        opacity: withTiming(0, leaving),
        transform: [{ translateY: phase.get() === 'after' ? withTiming(-distance, leaving) : distance }],
      };
    return {
      opacity: withTiming(1, { duration: arrivalTime, easing: Easing.out(Easing.ease) }),
      transform: [
        { translateY: withTiming(0, { duration: arrivalTime, easing: Easing.inOut(Easing.ease) }) },
      ],
    };
  });
  const additionalStyle = useAnimatedStyle(() => ({
    opacity: withTiming(phase.get() === 'now' ? 1 : 0, { duration: arrivalTime }),
  }));
  return { contentStyle, additionalStyle };
}

const styles = StyleSheet.create({
  state: {
    position: 'absolute',
    top: TOP,
    left: TOKENS.grid.containerHorizontalContent,
    right: TOKENS.grid.containerHorizontalContent,
    justifyContent: 'space-between',
  },
  texts: { flexShrink: 1 },
  accessory: { alignSelf: 'flex-start' },
  specialist: { width: '100%', paddingVertical: 0, marginTop: PROFILES_ROW_MARGIN_TOP },
});
