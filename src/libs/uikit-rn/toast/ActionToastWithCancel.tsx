import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAnnouncement } from '../announcement/useAnnouncement';
import { DeprecatedTypography } from '../text/DeprecatedTypography';
import { hideToast } from './toastApi';

type ActionToastWithCancelProps = { children: string; cancel?: () => void; label?: string };

/** Reports an action and offers to undo it. */
export function ActionToastWithCancel({ children, cancel, label = 'Отменить' }: ActionToastWithCancelProps) {
  useAnnouncement(cancel ? `${children}. ${label}` : children);
  const isCancelled = useRef(false);
  const press = () => {
    if (isCancelled.current) return; // a second tap, while the toast is disappearing
    isCancelled.current = true;
    hideToast(); // first, because cancelling may show another toast
    cancel?.();
  };
  return (
    <View style={styles.row}>
      <DeprecatedTypography size="l" style={styles.message}>
        {children}
      </DeprecatedTypography>
      {cancel && (
        <DeprecatedTypography
          size="l"
          color="g400"
          numberOfLines={1}
          suppressHighlighting
          onPress={press}
          style={styles.link}
        >
          {label}
        </DeprecatedTypography>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  message: { flexShrink: 1 },
  // One line is too small a touch target.
  link: { flexShrink: 0, marginLeft: 16, marginVertical: -12, paddingVertical: 12, alignSelf: 'center' },
});
