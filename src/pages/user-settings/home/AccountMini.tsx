import { Pressable, View } from 'react-native';
import { useClient } from '@entities/client';
import {
  Avatar,
  createStyleSheet,
  DeprecatedHeading,
  DeprecatedTypography,
  Icon24ChevronRight,
  useStyleSheet,
  useTheme,
} from '@libs/uikit-rn';
import { markSensitive } from '@platform/monitoring';

/** Who is signed in. */
export function AccountMini({ onPress }: { onPress: () => void }) {
  const styles = useStyleSheet(sheet);
  const { g400 } = useTheme().colors;
  const { data: client } = useClient();
  return (
    <Pressable
      ref={markSensitive}
      testID="account_info_container"
      role="button"
      style={styles.account}
      onPress={onPress}
    >
      <Avatar size="s" img={{ uri: client?.avatar }} />
      <View style={styles.names}>
        <DeprecatedHeading size="s" numberOfLines={1} testID="client_name">
          {client?.name}
        </DeprecatedHeading>
        <DeprecatedTypography size="m" color="g450" testID="client_phone_number">
          {client?.phonePretty}
        </DeprecatedTypography>
      </View>
      <Icon24ChevronRight color={g400} />
    </Pressable>
  );
}

const sheet = createStyleSheet(({ theme: { spaces } }) => ({
  account: { flexDirection: 'row', alignItems: 'center', gap: spaces[4], marginBottom: spaces[4] },
  names: { flex: 1 },
}));
