import { View } from 'react-native';
import { useClient, useLogout } from '@entities/client';
import { clearIntercomChatData } from '@entities/support';
import {
  Button,
  createStyleSheet,
  DeprecatedHeading,
  DeprecatedTypography,
  showFailure,
  useStyleSheet,
  useWindowInsets,
} from '@libs/uikit-rn';

/** Who is signed in, and the way out. */
export function UserSettingsScreen() {
  const styles = useStyleSheet(sheet);
  const { bottom } = useWindowInsets();
  const { data: client } = useClient();
  const logout = useLogout(clearIntercomChatData);
  return (
    <View style={[styles.page, { paddingBottom: bottom }]}>
      <View>
        <DeprecatedHeading>{client?.name || 'Профиль'}</DeprecatedHeading>
        <DeprecatedTypography size="l" color="g450">
          {client?.phonePretty}
        </DeprecatedTypography>
      </View>
      <Button color="g200" onPress={() => void logout().catch(() => showFailure())}>
        Выйти
      </Button>
    </View>
  );
}

const sheet = createStyleSheet(({ theme: { colors, grids, spaces } }) => ({
  page: {
    flex: 1,
    justifyContent: 'space-between',
    paddingTop: spaces[8],
    paddingHorizontal: grids.containerHorizontalText,
    backgroundColor: colors.g100,
  },
}));
