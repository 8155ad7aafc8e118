import { View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { createStyleSheet, TryAgain, useStyleSheet } from '@libs/uikit-rn';
import { OrderEmptyBlock } from './OrderEmptyBlock';

type OrderErrorWithRetryProps = {
  /** The header covers so much of the screen. */
  topOffset: Readonly<SharedValue<number>>;
  onRetry: () => void;
};

/** In place of an order that could not be loaded. */
export function OrderErrorWithRetry({ topOffset, onRetry }: OrderErrorWithRetryProps) {
  const styles = useStyleSheet(sheet);
  return (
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
}

const sheet = createStyleSheet(({ theme: { colors } }) => ({
  screen: { height: '100%', backgroundColor: colors.g100 },
  message: { paddingHorizontal: 24 },
}));
