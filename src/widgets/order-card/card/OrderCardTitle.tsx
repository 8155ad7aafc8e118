import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { type ColorToken, DeprecatedHeading } from '@libs/uikit-rn';
import { useSharedAppearanceAnimation, useSharedDisappearanceStyle } from '../flights';
import { OrderPart, type OrderPartPlace } from '../OrderPart';
import { type Counts, useOrderCardTitleHeading, useOrderScreenTitleHeading } from '../titleHeading';
import { LateCopy } from './LateCopy';

export type OrderCardTitleProps = OrderPartPlace & Counts & { title: string; color: ColorToken };

export function OrderCardTitle({ title, color, viewsCount, repliesCount, ...place }: OrderCardTitleProps) {
  const heading = useOrderCardTitleHeading({ title, viewsCount, repliesCount });
  return (
    <View style={styles.title}>
      <OrderPart {...place} name="Title-Small" isDirect transitionStyle={useSharedDisappearanceStyle()}>
        <DeprecatedHeading {...heading} color={color}>
          {title}
        </DeprecatedHeading>
      </OrderPart>
      <LateCopy {...place} name="Title" isDirect transitionStyle={useSharedAppearanceAnimation()}>
        <TitleOfScreen title={title} color={color} />
      </LateCopy>
    </View>
  );
}

type TitleOfScreenProps = ComponentProps<typeof DeprecatedHeading> & { title: string };

const TitleOfScreen = ({ title, ...props }: TitleOfScreenProps) => (
  <DeprecatedHeading {...props} size={useOrderScreenTitleHeading(title).size}>
    {title}
  </DeprecatedHeading>
);

const styles = StyleSheet.create({ title: { flex: 1 } });
