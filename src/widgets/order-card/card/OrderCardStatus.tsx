import { StyleSheet, View } from 'react-native';
import { type ColorToken, DeprecatedTypography } from '@libs/uikit-rn';
import { useSharedAppearanceAnimation, useSharedDisappearanceStyle } from '../flights';
import { OrderPart, type OrderPartPlace } from '../OrderPart';
import { LateCopy } from './LateCopy';

type OrderCardStatusProps = OrderPartPlace & { status: string; color: ColorToken };

export function OrderCardStatus({ status, color, ...place }: OrderCardStatusProps) {
  const text = (
    <DeprecatedTypography size="m" semibold numberOfLines={1} color={color}>
      {status}
    </DeprecatedTypography>
  );
  return (
    // The copy is on top of the text, not the icon next to it.
    <View style={styles.text}>
      <OrderPart {...place} name="Status-Text-Small" isDirect transitionStyle={useSharedDisappearanceStyle()}>
        {text}
      </OrderPart>
      <LateCopy {...place} name="Status-Text" isDirect transitionStyle={useSharedAppearanceAnimation()}>
        {text}
      </LateCopy>
    </View>
  );
}

const styles = StyleSheet.create({ text: { flexShrink: 1 } });
