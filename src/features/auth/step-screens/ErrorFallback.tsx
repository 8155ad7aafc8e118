import { View } from 'react-native';
import {
  Button,
  createStyleSheet,
  DeprecatedTypography,
  useBottomPadding,
  useStyleSheet,
} from '@libs/uikit-rn';
import type { UiElementProps } from '../widget/types';

/** Shown when the sign-in has crashed. Its button restarts it. */
export function ErrorFallback({ resetErrorBoundary }: UiElementProps['ErrorFallback']) {
  const styles = useStyleSheet(sheet);
  const paddingBottom = useBottomPadding(30);
  return (
    <View style={[styles.screen, { paddingBottom }]}>
      <View style={styles.message}>
        <DeprecatedTypography size="l">Что-то пошло не так</DeprecatedTypography>
      </View>
      <Button color="error500" onPress={resetErrorBoundary}>
        Попробуйте еще раз
      </Button>
    </View>
  );
}

const sheet = createStyleSheet(({ theme: { spaces } }) => ({
  screen: { flex: 1, paddingHorizontal: spaces[6] },
  message: { flex: 1, alignItems: 'center', justifyContent: 'center' },
}));
