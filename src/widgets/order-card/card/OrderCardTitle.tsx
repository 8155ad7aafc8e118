import { StyleSheet, View } from 'react-native';
import { type ColorToken, DeprecatedHeading } from '@libs/uikit-rn';
import { useSharedAppearanceAnimation, useSharedDisappearanceStyle } from '../flights';
import { OrderPart, type OrderPartPlace } from '../OrderPart';
import { type Counts, useOrderCardTitleHeading, useOrderScreenTitleHeading } from '../titleHeading';

export type OrderCardTitleProps = OrderPartPlace & Counts & { title: string; color: ColorToken };

export function OrderCardTitle({ title, color, viewsCount, repliesCount, ...place }: OrderCardTitleProps) {
  const heading = useOrderCardTitleHeading({ title, viewsCount, repliesCount });
  const { size: sizeOnScreen } = useOrderScreenTitleHeading(title);
  return (
    <View style={styles.title}>
      <OrderPart {...place} name="Title-Small" isDirect transitionStyle={useSharedDisappearanceStyle()}>
        <DeprecatedHeading {...heading} color={color}>
          {title}
        </DeprecatedHeading>
      </OrderPart>
      <OrderPart {...place} name="Title" isCopy isDirect transitionStyle={useSharedAppearanceAnimation()}>
        <DeprecatedHeading size={sizeOnScreen} color={color}>
          {title}
        </DeprecatedHeading>
      </OrderPart>
    </View>
  );
}

const styles = StyleSheet.create({ title: { flex: 1 } });
