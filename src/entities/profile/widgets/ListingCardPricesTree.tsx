import { Fragment } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { capitalize } from '@core/russian';
import { createStyleSheet, DeprecatedTypography, useStyleSheet } from '@libs/uikit-rn';
import type { ListingPriceList } from '../listingProfiles';
import { priceText } from './specialistTexts';

type ListingCardPricesTreeProps = {
  prices: ListingPriceList['prices'] | undefined;
  titleSize?: 'm' | 'l';
  style?: StyleProp<ViewStyle>;
};

/** Services with their prices. */
export function ListingCardPricesTree({ prices, titleSize = 'l', style }: ListingCardPricesTreeProps) {
  const styles = useStyleSheet(sheet);
  const known = prices?.flatMap((entry) => entry?.price ?? []);
  if (!known?.length) return null;
  return (
    <View style={style}>
      {known.map((price, index) => (
        // oxlint-disable-next-line react/no-array-index-key -- a service may have several prices
        <Fragment key={index}>
          <DeprecatedTypography size={titleSize} color="g500" style={index > 0 && styles.next}>
            {capitalize(price.service?.name ?? '')}
          </DeprecatedTypography>
          <DeprecatedTypography size="m" color="g450">
            {priceText(price)}
          </DeprecatedTypography>
        </Fragment>
      ))}
    </View>
  );
}

const sheet = createStyleSheet(({ theme: { spaces } }) => ({
  next: { marginTop: spaces[3] },
}));
