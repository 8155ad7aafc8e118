import { type ReactNode, useState } from 'react';
import { type ImageSourcePropType, Pressable, type StyleProp, View, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { useMount } from '@core/hooks';
import { bindShortWords } from '@core/russian';
import { moveStyle } from '@libs/navigation';
import {
  changeRgbaAlpha,
  createStyleSheet,
  DeprecatedTypography,
  type RateMark,
  TOKENS,
  useStyleSheet,
} from '@libs/uikit-rn';
import { MARGIN_ORDER_CARD, PADDING_ORDER_CARD } from '../layout';
import { OrderPart } from '../OrderPart';
import { CardControls } from './CardControls';
import { IconDraft, IconTrash } from './cardIcons';
import { OrderCardBackground } from './OrderCardBackground';
import { OrderCardCounter } from './OrderCardCounter';
import { OrderCardStatus } from './OrderCardStatus';
import { RateStarsContainer } from './RateStarsContainer';
import { spokenCard } from './spokenCard';
import { TitleWithIcons } from './TitleWithIcons';
import {
  type CardGestureOptions,
  type CardMovementOptions,
  SLIDE_OFFSET,
  useCardMovement,
} from './useCardMovement';

const CARD_HEIGHT = 174;
/** Including the stars. */
const CARD_FULL_HEIGHT = 233;

const moveIcon = moveStyle();
const { g300, tempDark } = TOKENS.colors;
const orderPalette = { background: tempDark, text: 'g200' } as const;
const draftPalette = { background: changeRgbaAlpha(g300, 0.5), text: 'g500' } as const;

export type OrderCardProps = CardGestureOptions &
  Pick<CardMovementOptions, 'onPress' | 'onArchivePress'> & {
    title: string;
    status?: string;
    icon?: ReactNode;
    views?: number;
    replies?: number;
    /** The number of unread messages. */
    updates?: number;
    isRatingVisible?: boolean;
    reviewRating?: RateMark;
    /** Without this, the stars only show the rating. */
    onRatingChange?: (mark: RateMark) => void;
    /** A draft has no status or counts, and can always be removed. */
    isDraft?: boolean;
    /** Lets the customer remove the card by swiping it to the left. */
    isSwipable?: boolean;
    /** Shown below the bin. */
    toArchiveTitle?: ReactNode;
    backgroundImage?: ImageSourcePropType;
    backgroundImageOpacity?: number;
    orderId?: string;
    /** If set, the card's elements move to the order's screen when it opens. */
    sharedId?: string;
    /** The screen that contains the card. */
    routeKey?: string;
    testID?: string;
    style?: StyleProp<ViewStyle>;
  };

/** An order or a draft in a list. */
export function OrderCard({
  isDraft = false,
  isSwipable = false,
  isRatingVisible = false,
  toArchiveTitle,
  backgroundImage,
  backgroundImageOpacity,
  orderId,
  sharedId = '',
  routeKey = '',
  onPressWorklet,
  waitForTap,
  testID,
  style,
  ...card
}: OrderCardProps) {
  const styles = useStyleSheet(sheet);
  /**
   * Set right after the first render, before anything that waits for `useIsDrawn`: a visible card should respond to
   * a press.
   */
  const [isTouchable, setIsTouchable] = useState(false);
  useMount(() => setIsTouchable(true));
  const canLeave = isSwipable || isDraft;
  const height = isRatingVisible ? CARD_FULL_HEIGHT : CARD_HEIGHT;
  const { movement, isTouched, leave, faceStyle, placeStyle } = useCardMovement({
    ...card,
    itemId: orderId ?? sharedId,
    height,
    canLeave,
  });
  const palette = isDraft ? draftPalette : orderPalette;
  const place = { sharedId, routeKey };
  const title = bindShortWords(card.title);
  const status = isDraft ? 'Черновик' : (card.status ?? '');
  const { views, replies, updates } = isDraft ? {} : card;
  const archiveName = typeof toArchiveTitle === 'string' ? toArchiveTitle : 'Убрать';

  return (
    <Animated.View testID="uiOrderCard" style={[styles.place, { height }, placeStyle]}>
      <View style={[styles.rounded, style]}>
        {isTouched && canLeave && (
          <Pressable
            role="button"
            testID="uiCardOrderArchivePressable"
            style={styles.archive}
            onPress={leave}
          >
            <IconTrash />
            <DeprecatedTypography size="s" color="g400" style={styles.archiveTitle}>
              {toArchiveTitle}
            </DeprecatedTypography>
          </Pressable>
        )}
        <Animated.View style={[styles.rounded, styles.face, style, faceStyle]}>
          <OrderCardBackground
            {...place}
            backgroundColor={palette.background}
            backgroundImage={backgroundImage}
            backgroundImageOpacity={backgroundImageOpacity}
          />
          <View testID={testID} style={styles.content}>
            <View aria-hidden style={styles.texts}>
              <View style={styles.statusBar}>
                <View style={styles.status}>
                  <OrderPart {...place} name="Status-Icon" transitionStyle={moveIcon}>
                    <View style={styles.icon}>
                      {isDraft ? <IconDraft testID="uiOrderCardDraftIcon" /> : card.icon}
                    </View>
                  </OrderPart>
                  <OrderCardStatus {...place} status={status} color={palette.text} />
                </View>
                <OrderCardCounter {...place} updates={updates} />
              </View>
              <TitleWithIcons
                {...place}
                title={title}
                color={palette.text}
                viewsCount={views}
                repliesCount={replies}
              />
            </View>
            {isTouchable && (
              <CardControls
                movement={movement}
                {...{ onPressWorklet, waitForTap }}
                label={spokenCard({ status, title, updates, views, replies })}
                archiveName={canLeave ? archiveName : undefined}
                mark={card.reviewRating}
                onMark={isRatingVisible ? card.onRatingChange : undefined}
              />
            )}
            {isRatingVisible && (
              <RateStarsContainer
                {...place}
                reviewRating={card.reviewRating}
                canChange={Boolean(card.onRatingChange)}
              />
            )}
          </View>
        </Animated.View>
      </View>
    </Animated.View>
  );
}

const sheet = createStyleSheet(({ theme: { colors, radii } }) => ({
  place: { width: '100%', marginVertical: MARGIN_ORDER_CARD },
  rounded: {
    width: '100%',
    height: '100%',
    overflow: 'hidden',
    borderRadius: radii.xl,
    borderCurve: 'continuous',
  },
  archive: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    width: SLIDE_OFFSET,
    alignItems: 'center',
    justifyContent: 'center',
  },
  archiveTitle: { textAlign: 'center', marginTop: 5 },
  face: { backgroundColor: colors.g100 },
  content: { flex: 1, padding: PADDING_ORDER_CARD },
  texts: { flex: 1 },
  statusBar: {
    width: '100%',
    minHeight: 24,
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
  },
  status: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', marginRight: 36 },
  icon: { marginRight: 8 },
}));
