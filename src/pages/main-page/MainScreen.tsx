import { useEffect } from 'react';
import { View } from 'react-native';
import { type ClientInfo, useClient, useLogout } from '@entities/client';
import { useUserGeo } from '@entities/geo';
import { clearIntercomChatData } from '@entities/support';
import { type ScreenProps, SCREENS, useVeltoNavigation } from '@libs/navigation';
import {
  Button,
  createStyleSheet,
  Icon24Pin,
  showFailure,
  Skeleton,
  TextRow,
  useStyleSheet,
  useTheme,
  useWindowInsets,
  WhenLoaded,
} from '@libs/uikit-rn';
import { Greeting } from './Greeting';
import { useDeeplinkEffect } from './links/useDeeplinkEffect';

/** Where signing in leads: who is signed in, where specialists are looked for, and the way out. */
export function MainScreen({ navigation }: ScreenProps) {
  const customer = useClient();
  useDeeplinkEffect();
  const isSignedOut = customer.isSuccess && !customer.data;
  useEffect(() => {
    if (isSignedOut) navigation.reset({ index: 0, routes: [{ name: SCREENS.AUTH.HOME }] });
  }, [isSignedOut, navigation]);
  return (
    <View style={useStyleSheet(sheet).page}>
      <WhenLoaded query={customer}>{(client) => <Home client={client} />}</WhenLoaded>
    </View>
  );
}

function Home({ client }: { client: ClientInfo }) {
  const styles = useStyleSheet(sheet);
  const { colors, spaces } = useTheme();
  const { top, bottom } = useWindowInsets();
  const { navigate } = useVeltoNavigation();
  const place = useUserGeo(({ geoplace, geoCity }) => geoplace?.name ?? geoCity?.name);
  const isPlaceKnown = useUserGeo(({ isReady }) => isReady);
  const logout = useLogout(clearIntercomChatData);
  const choosePlace = () => navigate(SCREENS.GEO.SELECTOR_BOTTOM_SHEET, { clientId: client.id });
  return (
    <View style={[styles.home, { paddingTop: top + spaces[6], paddingBottom: bottom + spaces[4] }]}>
      <View style={styles.middle}>
        <Greeting name={client.name} />
        {isPlaceKnown ? (
          <TextRow size="l" leading={<Icon24Pin color={colors.g500} />} onPress={choosePlace}>
            {place ?? 'Выберите город'}
          </TextRow>
        ) : (
          <Skeleton style={styles.place} />
        )}
      </View>
      <Button color="g200" onPress={() => void logout().catch(() => showFailure())}>
        Выйти
      </Button>
    </View>
  );
}

const sheet = createStyleSheet(({ theme: { colors, grids, radii, spaces } }) => ({
  page: { flex: 1, backgroundColor: colors.g100 },
  home: { flex: 1, paddingHorizontal: grids.containerHorizontalText },
  middle: { flex: 1, justifyContent: 'center', gap: spaces[4] },
  place: { width: 160, height: 24, borderRadius: radii.xs },
}));
