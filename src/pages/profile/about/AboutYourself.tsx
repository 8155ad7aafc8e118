import { View } from 'react-native';
import { useUserGeo } from '@entities/geo';
import { useFullProfile } from '@entities/profile';
import { SCREENS, useScreenRemoval, useVeltoRoute } from '@libs/navigation';
import {
  Avatar,
  BOTTOM_SHEET_BORDER_RADIUS,
  BottomSheetScrollView,
  BottomSheetWrapper,
  createStyleSheet,
  DeprecatedHeading,
  Divider,
  Icon24Quote,
  NavigationBarPlaceholder,
  useBottomPadding,
  useFullScreenBottomSheetHeightWithWindowInsets,
  useStyleSheet,
  useTheme,
} from '@libs/uikit-rn';
import { useLeaveWithout } from '../useLeaveWithout';
import { AboutText } from './AboutText';

const { ABOUT_YOURSELF } = SCREENS.PROFILE;

type ProfileAboutYourselfParams = { profileId: string };

declare module '@libs/navigation/routeParams' {
  interface RouteParams {
    [ABOUT_YOURSELF]: ProfileAboutYourselfParams;
  }
}

/** The specialist's full description. */
export function AboutYourself() {
  const styles = useStyleSheet(sheet);
  const { colors } = useTheme();
  const bottom = useBottomPadding();
  const height = useFullScreenBottomSheetHeightWithWindowInsets();
  const { profileId } = useVeltoRoute<typeof ABOUT_YOURSELF>().params;
  const geoCityId = useUserGeo(({ geoCity }) => geoCity?.id);
  const { data: profile, isError } = useFullProfile({ profileId, geoCityId });
  const removeScreen = useScreenRemoval();

  useLeaveWithout(profile, isError);
  if (!profile) return null;

  const { avatar, firstName, lastName, aboutYourself } = profile;
  return (
    <>
      <BottomSheetWrapper
        label="О себе"
        snapPoints={[height]}
        keyboardBehavior="extend"
        style={styles.sheet}
        onClosed={removeScreen}
      >
        <BottomSheetScrollView contentContainerStyle={[styles.content, { paddingBottom: bottom }]}>
          <View style={styles.head}>
            <Avatar size="s" img={avatar ? { uri: avatar } : null} />
            <DeprecatedHeading size="xs" color="g500" style={styles.name}>
              {firstName} {lastName}
            </DeprecatedHeading>
          </View>
          <Divider style={styles.line} />
          <Icon24Quote color={colors.g400} style={styles.quote} />
          <AboutText>{aboutYourself}</AboutText>
        </BottomSheetScrollView>
      </BottomSheetWrapper>
      <NavigationBarPlaceholder />
    </>
  );
}

const sheet = createStyleSheet(({ theme: { grids, spaces } }) => ({
  sheet: {
    borderTopLeftRadius: BOTTOM_SHEET_BORDER_RADIUS,
    borderTopRightRadius: BOTTOM_SHEET_BORDER_RADIUS,
    borderCurve: 'continuous',
    overflow: 'hidden',
  },
  content: { paddingHorizontal: grids.containerHorizontalContent },
  head: { flexDirection: 'row', alignItems: 'center', gap: spaces[2] },
  name: { flexShrink: 1 },
  quote: { marginBottom: spaces[2] },
  line: { marginVertical: spaces[4] },
}));
