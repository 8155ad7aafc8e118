import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Button, Divider, Icon24Close } from '@libs/uikit-rn';
import { createStyleSheet, useStyleSheet } from '@libs/uikit-rn/theme';
import { SafeHeader } from './ModalHeader';
import { useVeltoNavigation } from './useVeltoNavigation';

/** A header with a title and a close button. */
export function CloseableHeader({ children }: { children?: ReactNode }) {
  const styles = useStyleSheet(sheet);
  const { goBack } = useVeltoNavigation();
  return (
    <View>
      <SafeHeader />
      <View style={styles.title}>
        {children}
        <View style={styles.cross}>
          <Button color="g100" size="s" iconOnly aria-label="Закрыть" onPress={() => goBack()}>
            <Icon24Close />
          </Button>
        </View>
      </View>
      <Divider />
    </View>
  );
}

const sheet = createStyleSheet(({ theme: { spaces } }) => ({
  title: { height: 40, marginBottom: spaces[3], alignItems: 'center', justifyContent: 'center' },
  cross: { position: 'absolute', right: spaces[4] },
}));
