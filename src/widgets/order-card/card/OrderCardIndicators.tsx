import type { Ref } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { DeprecatedTypography } from '@libs/uikit-rn';
import type { Counts } from '../titleHeading';
import { IconEyeOpen, IconPersonRoundedFilled } from './cardIcons';

type OrderCardIndicatorsProps = Counts & ViewProps & { ref?: Ref<View> };

/** How many specialists have seen an order, and how many have replied. */
export function OrderCardIndicators({ viewsCount, repliesCount, style, ...props }: OrderCardIndicatorsProps) {
  const count = (value: number | undefined, testID: string) => (
    <DeprecatedTypography semibold size="s" color="g400" style={styles.count} testID={testID}>
      {value || 0}
    </DeprecatedTypography>
  );
  return (
    <View testID="uiCardOrderBottomInfoView" style={[styles.row, style]} {...props}>
      <IconEyeOpen testID="uiCardOrderViewsIcon" />
      {count(viewsCount, 'uiCardOrderViews')}
      <IconPersonRoundedFilled testID="uiCardOrderRepliesIcon" />
      {count(repliesCount, 'uiCardOrderReplies')}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { height: 28, flexDirection: 'row', alignItems: 'center', flexShrink: 0, paddingLeft: 6 },
  count: { marginHorizontal: 4 },
});
