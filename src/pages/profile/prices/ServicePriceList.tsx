import { View } from 'react-native';
import type { FullProfile } from '@entities/profile';
import { createStyleSheet, Divider, useStyleSheet } from '@libs/uikit-rn';
import { getPricePhotos, preparePriceRowProps, type ProfilePriceItem } from './priceProps';
import { ServiceFullPriceRow } from './ServicePriceRow';

type ServicePriceListProps = {
  prices: readonly ProfilePriceItem[];
  onPricePress: (serviceId: string) => void;
  pricesPhotos?: FullProfile['pricesPhotos'];
};

export function ServicePriceList({ prices, onPricePress, pricesPhotos }: ServicePriceListProps) {
  const styles = useStyleSheet(sheet);
  return (
    <View style={styles.list}>
      {prices.map((priceItem, index) => {
        const row = preparePriceRowProps(priceItem);
        if (!row) return null;
        return (
          // oxlint-disable-next-line react/no-array-index-key -- a service may have several prices
          <View key={index}>
            <ServiceFullPriceRow
              {...row}
              photosCount={getPricePhotos({ pricesPhotos, priceItem }).length}
              onPress={() => onPricePress(priceItem.price?.serviceId ?? '')}
              style={styles.row}
            />
            {index < prices.length - 1 && <Divider />}
          </View>
        );
      })}
    </View>
  );
}

const sheet = createStyleSheet(({ theme: { spaces } }) => ({
  /** Makes up for the rows' own padding next to the title above and the button below. */
  list: { marginTop: -spaces[3], marginBottom: -spaces[1] },
  row: { paddingVertical: spaces[3] },
}));
