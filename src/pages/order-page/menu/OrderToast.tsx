import { View } from 'react-native';
import { Button, createStyleSheet, Typography, useAnnouncement, useStyleSheet } from '@libs/uikit-rn';

type OrderToastProps = { children: string };

/** Tells the customer the result of an action on an order. */
export function OrderToast({ children }: OrderToastProps) {
  const styles = useStyleSheet(sheet);
  useAnnouncement(children);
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

const TRY_AGAIN = 'Попробовать снова';

/** Tells the customer what has failed, with a button to try again. */
export function OrderToastWithTryAgain({ children, tryAgain }: OrderToastProps & { tryAgain: () => void }) {
  const styles = useStyleSheet(sheet);
  useAnnouncement(`${children}. ${TRY_AGAIN}`);
  return (
    <View>
      <Typography font="BodyL" color="g500" style={styles.failure}>
        {children}
      </Typography>
      <Button color="g100" onPress={tryAgain}>
        {TRY_AGAIN}
      </Button>
    </View>
  );
}

const sheet = createStyleSheet(({ theme: { spaces } }) => ({
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  text: { flexShrink: 1 },
  failure: { marginBottom: spaces[4] },
}));
