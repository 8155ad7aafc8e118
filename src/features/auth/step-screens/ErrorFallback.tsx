import { StyleSheet, View } from 'react-native';
import { Button, DeprecatedTypography } from '@libs/uikit-rn';
import type { UiElementProps } from '../widget/types';

/** Shown when the sign-in has crashed. Its button starts it again. */
export const ErrorFallback = ({ resetErrorBoundary }: UiElementProps['ErrorFallback']) => (
  <View style={styles.screen}>
    <View style={styles.message}>
      <DeprecatedTypography size="l">Что-то пошло не так</DeprecatedTypography>
    </View>
    <Button color="error500" onPress={resetErrorBoundary}>
      Попробуйте еще раз
    </Button>
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1, paddingHorizontal: 24, paddingBottom: 30 },
  message: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
