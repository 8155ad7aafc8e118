import { StyleSheet, View } from 'react-native';
import { TryAgain } from '@libs/uikit-rn';

type OrderErrorWithRetryProps = {
  /** The header covers so much of the screen. */
  topOffset: number;
  onRetry: () => void;
};

/** In place of an order that could not be loaded. */
export const OrderErrorWithRetry = ({ topOffset, onRetry }: OrderErrorWithRetryProps) => (
  <View style={[styles.screen, { paddingTop: topOffset }]}>
    <TryAgain
      image="brokenVase"
      button={{ size: 's', color: 'g500' }}
      onPress={onRetry}
      style={styles.column}
    />
  </View>
);

const styles = StyleSheet.create({
  screen: { height: '100%', flexDirection: 'row', alignItems: 'center' },
  column: { flex: 1, paddingHorizontal: 24 },
});
