import { View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { NBSP } from '@core/russian';
import { Button, createStyleSheet, UnknownError, useStyleSheet } from '@libs/uikit-rn';
import { OrderEmptyBlock } from './OrderEmptyBlock';

type OrderErrorWithRetryProps = {
  /** How much of the screen the header covers. */
  topOffset: Readonly<SharedValue<number>>;
  onRetry: () => void;
};

/** Shown instead of an order that failed to load. */
export function OrderErrorWithRetry({ topOffset, onRetry }: OrderErrorWithRetryProps) {
  const styles = useStyleSheet(sheet);
  return (
    <View style={styles.screen}>
      <OrderEmptyBlock height={topOffset} />
      <UnknownError
        image="brokenVase"
        helpText={`Проверьте соединение с${NBSP}интернетом и${NBSP}попробуйте ещё раз`}
        style={styles.message}
      >
        <Button size="s" color="g500" onPress={onRetry}>
          Попробовать ещё раз
        </Button>
      </UnknownError>
    </View>
  );
}

const sheet = createStyleSheet(({ theme: { colors } }) => ({
  screen: { height: '100%', backgroundColor: colors.g100 },
  message: { paddingHorizontal: 24 },
}));
