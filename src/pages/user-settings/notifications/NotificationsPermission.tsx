import { View } from 'react-native';
import { attempt } from '@core/logger';
import { useVeltoNavigation } from '@libs/navigation';
import { Button, createStyleSheet, DeprecatedHeading, useStyleSheet, useWindowInsets } from '@libs/uikit-rn';
import { permissions } from '@platform/permissions';
import { Description } from './Description';

/** Notifications can only be allowed again in the phone's settings. */
export function NotificationsPermission() {
  const styles = useStyleSheet(sheet);
  const { bottom } = useWindowInsets();
  const { goBack } = useVeltoNavigation();
  const openSettings = () => {
    goBack();
    void attempt(() => permissions.openSettings(), {}, 'openSettings');
  };
  return (
    <View style={[styles.screen, { paddingBottom: Math.max(bottom, 16) }]}>
      <View>
        <DeprecatedHeading size="s">Push-уведомления</DeprecatedHeading>
        <Description>
          {'Чтобы получать push-уведомления, разрешите их\u00A0в\u00A0настройках устройства.'}
        </Description>
      </View>
      <Button size="m" color="veltoBrand" onPress={openSettings}>
        Перейти в настройки
      </Button>
    </View>
  );
}

const sheet = createStyleSheet(({ theme: { colors, spaces } }) => ({
  screen: {
    flex: 1,
    justifyContent: 'space-between',
    paddingHorizontal: spaces[6],
    backgroundColor: colors.g100,
  },
}));
