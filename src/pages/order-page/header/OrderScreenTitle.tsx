import { Platform, View } from 'react-native';
import { bindShortWords } from '@core/russian';
import { emptyStyle } from '@libs/navigation';
import {
  createStyleSheet,
  DeprecatedHeading,
  getLayoutHeight,
  Skeleton,
  useStyleSheet,
} from '@libs/uikit-rn';
import {
  getOrderIdSharedElement,
  getOrderSharedId,
  OrderCardIndicators,
  OrderPart,
  TITLE_MAX_NUMBER_OF_LINES,
  useOrderCardIndicatorsSharedStyle,
  useOrderCardTitleHeading,
  useOrderScreenTitleDisappearance,
  useOrderScreenTitleHeading,
  useSharedAppearanceAnimation,
} from '@widgets/order-card';
import { useOrderScreenContext } from '../stage/orderScreenContext';
import { useContextAtomValue } from '../store/context';

/** The order's title. It appears immediately if the screen was opened from a card. */
export function OrderScreenTitle() {
  const styles = useStyleSheet(sheet);
  const orderId = useContextAtomValue(({ order }) => order.orderId);
  const routeKey = useContextAtomValue(({ page }) => page.routeKey);
  const orderTitle = useContextAtomValue(({ order }) => order.title);
  const isFetched = useContextAtomValue(({ order }) => order.isFetched);
  const error = useContextAtomValue(({ order }) => order.error);
  const { initTitle, ...counts } = useOrderScreenContext(({ shared }) => shared);
  const mainTitleHeight = useOrderScreenContext(({ render }) => render.mainTitleHeight);

  const title = bindShortWords(orderTitle || initTitle || (error ? 'Ошибка' : ''));
  const { size, numberOfLines } = useOrderScreenTitleHeading(title);
  const { size: cardSize } = useOrderCardTitleHeading({ title, ...counts });
  const titleStyle = useOrderScreenTitleDisappearance(routeKey);
  const copyStyle = useSharedAppearanceAnimation();
  const indicatorsStyle = useOrderCardIndicatorsSharedStyle();
  const place = { sharedId: getOrderSharedId(orderId), routeKey };
  const hasTitle = isFetched || Boolean(initTitle);

  return (
    <View style={styles.wide}>
      <OrderPart {...place} name="Title-Small" isCopy isDirect transitionStyle={copyStyle}>
        <DeprecatedHeading size={cardSize} color="g100">
          {title}
        </DeprecatedHeading>
      </OrderPart>
      {/* Measured on the outer view, because the title's layout changes during the animation. */}
      <View onLayout={hasTitle ? (event) => mainTitleHeight.set(getLayoutHeight(event)) : undefined}>
        <OrderPart
          {...place}
          name="Title"
          tag={getOrderIdSharedElement('OrderScreen-OrderScreenTitle', orderId)}
          isDirect
          transitionStyle={titleStyle}
        >
          <View style={styles.wide}>
            {hasTitle ? (
              <DeprecatedHeading
                role="heading"
                size={size}
                color="g100"
                numberOfLines={Platform.OS === 'android' ? numberOfLines : TITLE_MAX_NUMBER_OF_LINES}
              >
                {title}
              </DeprecatedHeading>
            ) : (
              <View style={styles.skeleton}>
                <Skeleton style={styles.bar} />
                <Skeleton style={styles.bar} />
              </View>
            )}
          </View>
        </OrderPart>
      </View>
      {Boolean(counts.viewsCount || counts.repliesCount) && (
        <OrderPart
          {...place}
          name="Indicators"
          isCopy
          isDirect
          transitionStyle={indicatorsStyle}
          style={styles.indicators}
        >
          <OrderCardIndicators {...counts} />
        </OrderPart>
      )}
      <OrderPart {...place} name="RateStars" transitionStyle={emptyStyle}>
        <View style={styles.point} />
      </OrderPart>
    </View>
  );
}

const sheet = createStyleSheet(({ theme: { colors, fonts, radii } }) => ({
  wide: { width: '100%' },
  skeleton: { height: 2 * fonts.HeadingL.lineHeight, justifyContent: 'space-between' },
  bar: {
    width: '100%',
    height: fonts.HeadingL.lineHeight - 4,
    borderRadius: radii.xs,
    backgroundColor: colors.g450,
  },
  indicators: { bottom: 0, right: 0 },
  point: { width: 1, height: 1 },
}));
