import { type StyleProp, View, type ViewStyle } from 'react-native';
import { capitalize } from '@core/russian';
import {
  type ColorToken,
  createStyleSheet,
  DeprecatedTypography,
  Price,
  TouchableScale,
  useStyleSheet,
} from '@libs/uikit-rn';
import { getPriceValue, type PriceRowProps, type RowPrice } from './priceProps';
import { ServicePhotoCount } from './ServicePhotos';

type ServicePriceRowProps = {
  serviceName: string;
  price: RowPrice;
  topLevelService?: boolean;
  priceColor: ColorToken;
  serviceNameColor: ColorToken;
};

/** A service with its price next to it. */
export function ServicePriceRow({
  serviceName,
  price,
  topLevelService,
  priceColor,
  serviceNameColor,
}: ServicePriceRowProps) {
  const styles = useStyleSheet(sheet);
  const value = getPriceValue(price);
  return (
    <View style={styles.row}>
      <DeprecatedTypography size="m" semibold={topLevelService} color={serviceNameColor} style={styles.half}>
        {capitalize(serviceName)}
      </DeprecatedTypography>
      <View style={styles.half}>
        <Price
          {...value}
          priceColor={priceColor}
          priceValueStyle={styles.price}
          edizmStyle={value.edizm ? styles.price : styles.noUnit}
        />
      </View>
    </View>
  );
}

type ServiceFullPriceRowProps = PriceRowProps & {
  photosCount?: number;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
};

/** A row that opens the service. */
export function ServiceFullPriceRow({
  serviceName,
  price,
  inTreeLevel,
  photosCount = 0,
  onPress,
  style,
}: ServiceFullPriceRowProps) {
  const isTopLevel = inTreeLevel === 0;
  return (
    <TouchableScale scaleSize={0.99} onPress={onPress} style={style}>
      <ServicePriceRow
        serviceName={serviceName}
        price={price}
        topLevelService={isTopLevel}
        priceColor={isTopLevel ? 'g500' : 'g400'}
        serviceNameColor="g500"
      />
      {photosCount > 0 && <ServicePhotoCount count={photosCount} />}
    </TouchableScale>
  );
}

const sheet = createStyleSheet(({ theme: { spaces } }) => ({
  row: { flexDirection: 'row', gap: spaces[2] },
  half: { flex: 1 },
  price: { textAlign: 'right' },
  /** On phones, an empty text is as high as a line. */
  noUnit: { display: 'none' },
}));
