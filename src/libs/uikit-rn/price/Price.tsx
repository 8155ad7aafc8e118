import { type StyleProp, type TextStyle, View } from 'react-native';
import { DeprecatedHeading } from '../text/DeprecatedHeading';
import { DeprecatedTypography } from '../text/DeprecatedTypography';
import { useTheme } from '../theme';
import type { ColorToken, HeadingSize } from '../tokens';
import { getPriceText, type PriceValue } from './priceText';

type PriceProps = {
  value: PriceValue;
  /** Groups the thousands. */
  pretty?: boolean;
  /** Digits after the point of an amount that is not whole. */
  decimals?: number;
  currencySymbol?: string;
  /** What the price is for, like "за час". Shown below it. */
  edizm?: string;
  priceRenderMode?: 'typography' | 'heading';
  priceColor?: ColorToken;
  priceValueStyle?: StyleProp<TextStyle>;
  edizmStyle?: StyleProp<TextStyle>;
  priceUnknownHeadingSize?: HeadingSize;
};

/** An amount of money, a range of amounts, or a price to be agreed on. */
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
