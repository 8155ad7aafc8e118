import { type StyleProp, type TextStyle, View } from 'react-native';
import { DeprecatedHeading } from '../text/DeprecatedHeading';
import { DeprecatedTypography } from '../text/DeprecatedTypography';
import { useTheme } from '../theme';
import type { ColorToken, HeadingSize } from '../tokens';
import { getPriceText, type PriceValue } from './priceText';

type PriceProps = {
  value: PriceValue;
  /** Separates thousands. */
  pretty?: boolean;
  /** The number of decimals, if the amount isn't whole. */
  decimals?: number;
  currencySymbol?: string;
  /** The unit, such as "за час", shown below the price. */
  edizm?: string;
  priceRenderMode?: 'typography' | 'heading';
  priceColor?: ColorToken;
  priceValueStyle?: StyleProp<TextStyle>;
  edizmStyle?: StyleProp<TextStyle>;
  priceUnknownHeadingSize?: HeadingSize;
};

/** An amount, a range of amounts, or a note that the price is negotiable. */
export function Price({
  value,
  pretty = false,
  decimals = 2,
  currencySymbol,
  edizm,
  priceRenderMode = 'typography',
  priceColor = 'g500',
  priceValueStyle,
  edizmStyle,
  priceUnknownHeadingSize = 'm',
}: PriceProps) {
  const { lineHeight } = useTheme().fonts.HeadingXL;
  const price = getPriceText(value, { decimals, pretty, currencySymbol });
  if (!price) return null;

  const size = price.headingSize ?? priceUnknownHeadingSize;
  return (
    <View>
      {priceRenderMode === 'heading' ? (
        <DeprecatedHeading
          size={size}
          color={priceColor}
          style={[{ lineHeight: size === 'xl' ? lineHeight + 6 : lineHeight }, priceValueStyle]}
        >
          {price.text}
        </DeprecatedHeading>
      ) : (
        <DeprecatedTypography color={priceColor} style={priceValueStyle}>
          {price.text}
        </DeprecatedTypography>
      )}
      <DeprecatedTypography color={priceColor} style={edizmStyle}>
        {edizm}
      </DeprecatedTypography>
    </View>
  );
}
