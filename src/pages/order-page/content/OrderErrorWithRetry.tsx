import { StyleSheet, View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { TryAgain } from '@libs/uikit-rn';
import { OrderEmptyBlock } from './OrderEmptyBlock';

type OrderErrorWithRetryProps = {
  /** The header covers so much of the screen. */
  topOffset: Readonly<SharedValue<number>>;
  onRetry: () => void;
};

/** In place of an order that could not be loaded. */
export const OrderErrorWithRetry = ({ topOffset, onRetry }: OrderErrorWithRetryProps) => (
  <View style={styles.screen}>
    <OrderEmptyBlock height={topOffset} />
    <TryAgain
      image="brokenVase"
      button={{ size: 's', color: 'g500' }}
      onPress={onRetry}
      style={styles.message}
    />
  </View>
);

const styles = StyleSheet.create({ screen: { height: '100%' }, message: { paddingHorizontal: 24 } });
