import { memo, useEffect } from 'react';
import { Pressable, View } from 'react-native';
import { useClient } from '@entities/client';
import { useUserGeo } from '@entities/geo';
import { AvatarWithSupportUnreadMessages } from '@entities/support';
import { SCREENS, useVeltoNavigation } from '@libs/navigation';
import {
  createStyleSheet,
  DeprecatedHeading,
  Icon16Pin,
  TOKENS,
  useStyleSheet,
  useTheme,
} from '@libs/uikit-rn';
import { useReturnToPlace } from '../links/useReturnToPlace';
import { HEADER_ROW_HEIGHT } from '../mainScreenSizes';
import { GreetingWithStandSettingsNavigation } from './GreetingWithStandSettingsNavigation';
import { HeaderSkeleton } from './HeaderSkeleton';

/** The customer's city and the button that opens their account. */
export const MainScreenHeader = memo(function MainScreenHeader() {
  const styles = useStyleSheet(sheet);
  const { colors } = useTheme();
  const { navigate, reset } = useVeltoNavigation();
  const { data: client, isLoading, isSuccess } = useClient();
  const knownPlace = useUserGeo(({ geoplace, geoCity }) => geoplace?.name || geoCity?.name);
  const isPlaceNamed = useUserGeo(({ cityId, geoCity }) => !cityId || Boolean(geoCity));
  const isPlaceKnown = useUserGeo(({ isReady }) => isReady);
  const isSignedOut = isSuccess && !client;
  // Without a city there must be a way to choose one.
  const place = knownPlace || (client && isPlaceNamed ? 'Где искать специалистов' : undefined);
  useEffect(() => {
    if (isSignedOut) reset({ index: 0, routes: [{ name: SCREENS.AUTH.HOME }] });
  }, [isSignedOut, reset]);
  useReturnToPlace(client?.id);

  if (isLoading || !isPlaceKnown)
    return (
      <View style={[styles.row, styles.loading]}>
        <HeaderSkeleton />
      </View>
    );
  const choosePlace = () => navigate(SCREENS.GEO.SELECTOR_BOTTOM_SHEET, { clientId: client?.id ?? '' });
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        {!!place && (
          <Pressable
            testID="geoSelector"
            role="button"
            hitSlop={HIT_SLOP}
            style={styles.place}
            onPress={choosePlace}
          >
            <Icon16Pin color={colors.g400} />
            <DeprecatedHeading size="xs" color="g400" numberOfLines={1} style={styles.placeName}>
              {place}
            </DeprecatedHeading>
          </Pressable>
        )}
        {!isPlaceNamed && <View style={styles.unnamedPlace} />}
        <GreetingWithStandSettingsNavigation clientName={client?.name} />
      </View>
      <AvatarWithSupportUnreadMessages
        img={client?.avatar ? { uri: client.avatar } : undefined}
        onPress={() => navigate(SCREENS.USER_SETTINGS.STACK)}
      />
    </View>
  );
});

/** The greeting below also responds to touches. */
const HIT_SLOP = { top: 20, left: 24, right: 24 };

const sheet = createStyleSheet(({ theme: { spaces } }) => ({
  row: {
    height: HEADER_ROW_HEIGHT,
    paddingHorizontal: spaces[6],
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spaces[4],
  },
  loading: { alignItems: 'flex-end', paddingBottom: 14 },
  texts: { flexShrink: 1, alignItems: 'flex-start' },
  place: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center', gap: spaces[1] },
  placeName: { flexShrink: 1 },
  // Otherwise, the greeting would move when the name loads.
  unnamedPlace: { height: TOKENS.deprecatedFonts.heading.xs.lineHeight },
}));
