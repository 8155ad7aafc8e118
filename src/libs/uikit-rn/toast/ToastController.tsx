import { type ReactNode, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useMount } from '@core/hooks';
import { createStyleSheet, useStyleSheet } from '../theme';
import { changeRgbaAlpha } from '../tokens';
import { Toast, TOAST_ZINDEX } from './Toast';
import { setApi, type ToastDesign, type ToastOptions } from './toastApi';

type ToastState = ToastOptions & {
  /** Tells a toast from the one it replaces. */
  number: number;
  child: ReactNode;
  visible: boolean;
  design: ToastDesign;
};

/** Shows the toasts. Mount it once, after everything they have to cover. */
export function ToastController() {
  const styles = useStyleSheet(sheet);
  const [state, setState] = useState<ToastState | null>(null);
  useMount(() =>
    setApi({
      showToast(child, options = {}) {
        if (options.withBlocking) Keyboard.dismiss();
        setState((current) => ({
          ...options,
          number: (current?.number ?? 0) + 1,
          child,
          visible: true,
          design: options.design || 'default',
        }));
      },
      hideToast: () => setState((current) => current && { ...current, visible: false }),
      // Another toast may have been requested since this one left.
      destroyToast: () => setState((current) => (current?.visible ? current : null)),
    }),
  );

  if (!state) return null;
  const { child, withBlocking, ...toast } = state;
  return (
    <>
      {withBlocking && <View testID="ToastBlocking" style={styles.blocking} />}
      <Toast {...toast}>{child}</Toast>
    </>
  );
}

const sheet = createStyleSheet(({ theme: { colors } }) => ({
  blocking: {
    ...StyleSheet.absoluteFill,
    zIndex: TOAST_ZINDEX,
    backgroundColor: changeRgbaAlpha(colors.g500, 0.3),
  },
}));
