import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Button, Divider, Icon24Close } from '@libs/uikit-rn';
import { SafeHeader } from './ModalHeader';
import { useVeltoNavigation } from './useVeltoNavigation';

/** A titled row for screens that close with a cross. */
export function CloseableHeader({ children }: { children?: ReactNode }) {
  const { goBack } = useVeltoNavigation();
  return (
    <View>
      <SafeHeader />
      <View style={{ height: 40, marginBottom: 12, alignItems: 'center', justifyContent: 'center' }}>
        {children}
        <View style={{ position: 'absolute', right: 16 }}>
          <Button color="g100" size="s" iconOnly accessibilityLabel="Закрыть" onPress={() => goBack()}>
            <Icon24Close width={24} height={24} color="black" />
          </Button>
        </View>
      </View>
      <Divider />
    </View>
  );
}
