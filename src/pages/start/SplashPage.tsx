import { StackActions } from '@react-navigation/native';
import { useQueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { whenLoadedAhead } from '@core/gql/loadAhead';
import { useDeferredTrue } from '@core/hooks';
import { giveUpAfter } from '@core/waiting';
import { useAuthAppContext } from '@features/auth';
import { type ScreenProps, SCREENS } from '@libs/navigation';
import { createStyleSheet, LoaderText, Logo, useStyleSheet } from '@libs/uikit-rn';
import { isForcedTransitionFromZOZ, isHostLinked } from '@platform/host';
import { launchScreen } from '@platform/launch-screen';
import { useTrackCodePushPassed } from './trackCodePush';
import { useAppData } from './useAppData';

const { AUTH, ROOT } = SCREENS;
const HIDE_DELAY = 250;
/** How many milliseconds the main screen waits for its content, to avoid briefly showing a loading state. */
const CONTENT_GRACE = 250;
/** The screens where an interrupted sign-in can resume. The saved name may come from an older version. */
const authScreens = [AUTH.HOME, AUTH.ADD_PHOTO, AUTH.MICRO_PROFILE, AUTH.PERMISSIONS_REQUEST];

const hideLaunchScreen = () => setTimeout(() => void launchScreen.hide(), HIDE_DELAY);

/** Shows the logo until we know which screen comes next. */
export function SplashPage({ navigation }: ScreenProps) {
  const styles = useStyleSheet(sheet);
  const cache = useQueryClient();
  const { isLoading, isError, needAuthFlow, reset } = useAppData();
  const savedAuthScreen = useAuthAppContext(({ initialRoute }) => initialRoute);
  const { height } = useWindowDimensions();
  const isSlow = useDeferredTrue(true, { ms: 300 });
  useTrackCodePushPassed();

  const hasFailed = Boolean(isError);
  useEffect(() => {
    if (!hasFailed) return;
    hideLaunchScreen();
    navigation.replace(ROOT.ERROR_SCREEN, {
      errorHandler() {
        reset();
        navigation.dispatch(StackActions.replace(ROOT.SPLASH_PAGE)); // by then, the error page is on top
      },
    });
  }, [hasFailed, reset, navigation]);

  useEffect(() => {
    if (isLoading || hasFailed) return undefined;
    hideLaunchScreen();
    let isOver = false;
    const leave = async () => {
      const isSigningIn = await needAuthFlow;
      if (!isSigningIn) await giveUpAfter(CONTENT_GRACE, whenLoadedAhead(cache));
      if (isOver) return;
      if (isSigningIn) {
        navigation.replace(authScreens.find((name) => name === savedAuthScreen) ?? AUTH.HOME);
        return;
      }
      navigation.replace(ROOT.MAIN_SCREEN);
      if (isHostLinked && (await isForcedTransitionFromZOZ()))
        navigation.navigate(ROOT.ONBOARDING_BOTTOM_SHEET);
    };
    void leave();
    return () => {
      isOver = true;
    };
  }, [isLoading, hasFailed, needAuthFlow, savedAuthScreen, navigation, cache]);

  return (
    <View style={[styles.page, { height }]}>
      <Logo width="190" height="38" />
      {isSlow && <LoaderText style={styles.apology} />}
    </View>
  );
}

const sheet = createStyleSheet(({ theme: { colors } }) => ({
  page: { alignItems: 'center', justifyContent: 'center', backgroundColor: colors.g100 },
  apology: { position: 'absolute', bottom: '10%' },
}));
