import { View } from 'react-native';
import { createStyleSheet, Typography, useStyleSheet } from '@libs/uikit-rn';
import {
  getOrderSharedId,
  OrderPart,
  useOrderScreenStatusDisappearance,
  useSharedAppearanceAnimation,
} from '@widgets/order-card';
import { useContextAtomValue } from '../store/context';
import { useStatusTitle } from './useStatusOfOrder';

/** The order's status. */
export function OrderSmallTitleOnTop() {
  const styles = useStyleSheet(sheet);
  const orderId = useContextAtomValue(({ order }) => order.orderId);
  const routeKey = useContextAtomValue(({ page }) => page.routeKey);
  const place = { sharedId: getOrderSharedId(orderId), routeKey };
  // Looks the same on the card.
  const text = (
    <Typography font="BodyMSemiBold" color="g100" numberOfLines={1} style={styles.text}>
      {useStatusTitle()}
    </Typography>
  );
  return (
    <View>
      <OrderPart
        {...place}
        name="Status-Text"
        isDirect
        transitionStyle={useOrderScreenStatusDisappearance(routeKey)}
      >
        {text}
      </OrderPart>
      <OrderPart
        {...place}
        name="Status-Text-Small"
        isCopy
        isDirect
        transitionStyle={useSharedAppearanceAnimation()}
      >
        {text}
      </OrderPart>
    </View>
  );
}

const sheet = createStyleSheet(({ theme: { fonts } }) => ({
  text: { width: '100%', minHeight: fonts.BodyM.lineHeight },
}));
