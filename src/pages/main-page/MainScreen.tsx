import { useEffect } from 'react';
import { ScrollView, View } from 'react-native';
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
import { Orders } from './Orders';

/** Where signing in leads: who is signed in, where specialists are looked for, the orders, and the way out. */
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
    <ScrollView
      contentContainerStyle={[
        styles.home,
        { paddingTop: top + spaces[6], paddingBottom: bottom + spaces[4] },
      ]}
    >
      <View style={styles.customer}>
        <Greeting name={client.name} />
        {isPlaceKnown ? (
          <TextRow size="l" leading={<Icon24Pin color={colors.g500} />} onPress={choosePlace}>
            {place ?? 'Выберите город'}
          </TextRow>
        ) : (
          <Skeleton style={styles.place} />
        )}
      </View>
      <Orders />
      <Button color="g200" onPress={() => void logout().catch(() => showFailure())}>
        Выйти
      </Button>
    </ScrollView>
  );
}

const sheet = createStyleSheet(({ theme: { colors, grids, radii, spaces } }) => ({
  page: { flex: 1, backgroundColor: colors.g100 },
  home: { flexGrow: 1, gap: spaces[6], paddingHorizontal: grids.containerHorizontalContent },
  customer: { gap: spaces[2], paddingHorizontal: spaces[2] },
  place: { width: 160, height: 24, borderRadius: radii.xs },
}));
