import { memo } from 'react';
import { View } from 'react-native';
import { createStyleSheet, useStyleSheet } from '@libs/uikit-rn';
import type { AdviceRecord } from '../managementCenter';
import { DefaultCard, type DefaultCardProps } from './DefaultCard';

type CardProps = DefaultCardProps & Pick<AdviceRecord, 'type'> & { isFirst: boolean; isLast: boolean };

/** A piece of the server's advice. Other types are for later versions of the app. */
export const Card = memo(function Card({ type, isFirst, isLast, ...props }: CardProps) {
  const styles = useStyleSheet(sheet);
  if (type !== 'DEFAULT') return null;
  return (
    <View style={[styles.card, !isFirst && styles.roundAbove, !isLast && styles.roundBelow]}>
      <DefaultCard {...props} />
    </View>
  );
});

const sheet = createStyleSheet(({ theme: { colors, radii } }) => ({
  // The outer corners are cut off around all cards.
  card: { backgroundColor: colors.g500 },
  roundAbove: { borderTopLeftRadius: radii.xxl, borderTopRightRadius: radii.xxl },
  roundBelow: { borderBottomLeftRadius: radii.xxl, borderBottomRightRadius: radii.xxl },
}));
