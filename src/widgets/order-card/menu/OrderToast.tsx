import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Button, createStyleSheet, Typography, useStyleSheet } from '@libs/uikit-rn';

type OrderToastProps = { children: ReactNode };

/** Says what has become of an order. */
export function OrderToast({ children }: OrderToastProps) {
  const styles = useStyleSheet(sheet);
  return (
    <View style={styles.row}>
      <View style={styles.text}>
        <Typography font="BodyL" color="g500">
          {children}
        </Typography>
      </View>
    </View>
  );
}

/** Says what has failed, and offers to do it again. */
export function OrderToastWithTryAgain({ children, tryAgain }: OrderToastProps & { tryAgain: () => void }) {
  const styles = useStyleSheet(sheet);
  return (
    <View>
      <Typography font="BodyL" color="g500" style={styles.failure}>
        {children}
      </Typography>
      <Button color="g100" onPress={tryAgain}>
        Попробовать снова
      </Button>
    </View>
  );
}

const sheet = createStyleSheet(({ theme: { spaces } }) => ({
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  text: { flexShrink: 1 },
  failure: { marginBottom: spaces[4] },
}));
