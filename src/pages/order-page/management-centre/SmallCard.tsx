import { memo } from 'react';
import { Pressable, View } from 'react-native';
import Animated, {
  FadeIn,
  FadeInDown,
  FadeOut,
  FadeOutUp,
  Keyframe,
  useAnimatedStyle,
} from 'react-native-reanimated';
import {
  createStyleSheet,
  getLayoutWidth,
  Icon24ChevronUp,
  Typography,
  useStyleSheet,
  useTheme,
} from '@libs/uikit-rn';
import { ANIMATION_DURATION, CHEVRON_UP_ICON_SIZE, EYE_SIZE } from './constants';
import type { SmallCardRecord } from './managementCenter';
import { type RunningAction, StatusIcon, useStatusChange } from './StatusIcon';
import { statusIcons } from './statusIcons';
import { ICON_GAP, type SmallCardHandlers } from './useSmallCardAnimation';
import { viewsText } from './viewsText';

type SmallCardProps = {
  card: SmallCardRecord;
  handlers: SmallCardHandlers;
  runningAction: RunningAction;
  /** The number of specialists who have viewed the order. */
  viewedCount: number;
  /** How many of them have viewed it since the last boost. */
  viewsCountDuringBoost: number | null;
  /** Whether the pill is expanded into the card. */
  isOpen: boolean;
  onTextLayout: (width: number) => void;
  onPress: () => void;
};

/** The order's current status, in a pill that floats above its screen. */
export const SmallCard = memo(function SmallCard({
  card,
  handlers,
  runningAction,
  isOpen,
  onTextLayout,
  onPress,
  ...views
}: SmallCardProps) {
  const styles = useStyleSheet(sheet);
  const { colors } = useTheme();
  const { contentWidth, iconInset, isInCenter, opacity, place, textRoom, translateX, translateY } = handlers;
  const pill = useAnimatedStyle(() => ({
    opacity: opacity.get(),
    pointerEvents: opacity.get() > 0 ? 'auto' : 'none',
    transform: [{ translateX: translateX.get() }, { translateY: translateY.get() }],
  }));
  const icon = useAnimatedStyle(() => ({ paddingLeft: iconInset.get() }));
  const strip = useAnimatedStyle(() => ({ width: contentWidth.get(), opacity: place.get() }));
  const iconType = card.iconType ?? '';
  return (
    <Animated.View style={pill}>
      <Pressable
        role="button"
        aria-expanded={isOpen}
        aria-label={isInCenter ? undefined : (card.status ?? undefined)}
        style={styles.body}
        onPress={onPress}
      >
        <Animated.View style={[styles.icon, icon]}>
          <StatusIcon iconType={iconType} runningAction={runningAction} />
        </Animated.View>
        <Animated.View testID="OrderManagementCenterSmallCardContent" style={[styles.strip, strip]}>
          <View style={[styles.texts, { width: textRoom }]}>
            <View style={styles.text} onLayout={(event) => onTextLayout(Math.round(getLayoutWidth(event)))}>
              <StatusText card={card} runningAction={runningAction} {...views} />
            </View>
          </View>
          <View style={styles.chevron}>
            <Icon24ChevronUp color={colors.g100} />
          </View>
        </Animated.View>
        <SmallCardMask iconType={iconType} runningAction={runningAction} />
      </Pressable>
    </Animated.View>
  );
});

const appearing = FadeIn.duration(ANIMATION_DURATION);
const leaving = FadeOut.duration(ANIMATION_DURATION);

type StatusTextProps = Pick<
  SmallCardProps,
  'card' | 'runningAction' | 'viewedCount' | 'viewsCountDuringBoost'
>;

function StatusText({ card, runningAction, ...views }: StatusTextProps) {
  const running = { BOOST_ORDER: 'Выделяем заказ', PUBLICATE_TO_BO: 'Публикуем заказ' };
  const title = runningAction ? running[runningAction] : card.status;
  const second = runningAction ? 'Один момент...' : card.statusDescription;
  const hasViews = !runningAction && /^VIEWS(_WITH_BOOST)?$/.test(card.statusDescriptionType ?? '');
  return (
    <Animated.View key={`${title}_${second}`} entering={appearing} exiting={leaving}>
      <Typography font="BodySSemiBold" color="g100" numberOfLines={1}>
        {title}
      </Typography>
      {hasViews ? (
        <Counter {...views} />
      ) : (
        <Typography font="BodyS" color="g300" numberOfLines={1}>
          {second}
        </Typography>
      )}
    </Animated.View>
  );
}

const rising = FadeInDown.duration(ANIMATION_DURATION);
const risen = FadeOutUp.duration(ANIMATION_DURATION);

type CounterProps = Pick<SmallCardProps, 'viewedCount' | 'viewsCountDuringBoost'>;

const Counter = memo(function Counter({ viewedCount, viewsCountDuringBoost }: CounterProps) {
  const gained = Math.max(0, viewsCountDuringBoost ?? 0); // specialists who have replied are no longer included
  return (
    <Animated.View
      key={`${viewedCount}_${gained}`}
      entering={rising}
      exiting={risen}
      style={{ minWidth: gained > 0 ? 140 : 100 }}
    >
      <Typography font="BodyS" color="g300" numberOfLines={1}>
        {`${viewsText(viewedCount)} `}
        {gained > 0 && (
          <Typography font="BodyS" color="warning500">
            {`(+${gained})`}
          </Typography>
        )}
      </Typography>
    </Animated.View>
  );
});

const flashing = new Keyframe({ 0: { opacity: 0 }, 50: { opacity: 0.25 }, 100: { opacity: 0 } })
  .delay(ANIMATION_DURATION)
  .duration(ANIMATION_DURATION);

/** Briefly tints the pill when the status changes. */
const SmallCardMask = memo(function SmallCardMask(status: {
  iconType: string;
  runningAction: RunningAction;
}) {
  const styles = useStyleSheet(sheet);
  const { colors } = useTheme();
  const isChanged = useStatusChange(status);
  const { flash } = statusIcons[status.iconType] ?? {};
  if (status.runningAction || !isChanged || !flash) return null;
  return (
    <Animated.View
      key={status.iconType}
      testID="OrderManagementCenterSmallCardMask"
      entering={flashing}
      style={[styles.mask, { backgroundColor: colors[flash] }]}
    />
  );
});

const sheet = createStyleSheet(({ theme: { colors, shadows } }) => ({
  body: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    height: EYE_SIZE,
    minWidth: EYE_SIZE,
    borderRadius: EYE_SIZE,
    overflow: 'hidden',
    backgroundColor: colors.g500,
    ...shadows.cardL,
  },
  icon: { paddingRight: ICON_GAP },
  strip: { height: EYE_SIZE, alignItems: 'flex-end', overflow: 'hidden' },
  // As wide as possible, so that the text keeps its natural width however narrow the pill is.
  texts: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 0,
    alignItems: 'flex-start',
    justifyContent: 'center',
  },
  text: { maxWidth: '100%' },
  chevron: {
    width: CHEVRON_UP_ICON_SIZE,
    height: EYE_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.g500,
  },
  mask: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, opacity: 0, pointerEvents: 'none' },
}));
