import { memo } from 'react';
import { IS_APP_STORE_VERSION } from '@core/app-info';
import { createGeoPages } from '@entities/geo';
import { createAuthApp } from '@features/auth';
import { createWizardStack } from '@features/wizard';
import {
  bottomSheetOptions,
  createNavigatorWithErrorBoundary,
  fadeInterpolation,
  fillingCard,
  ROOT_STACK_ID,
  rootScreenOptions,
  ScreenPortalProvider,
  SCREENS,
} from '@libs/navigation';
import { createBackInZozStack } from '@pages/back-in-zoz';
import { createComplainAboutProfileStack } from '@pages/complaint';
import { DebugScreenBottomSheet } from '@pages/debug';
import { ErrorPage } from '@pages/error-page';
import { createFeedbackAboutAppStack } from '@pages/feedback';
import { createGalleryFullscreenStack } from '@pages/gallery-fullscreen';
import { createGeoplacesStack } from '@pages/geoplaces';
import { createListingPages } from '@pages/listing';
import { MainScreen } from '@pages/main-page';
import { MarkdownScreen } from '@pages/markdown-sheet';
import { createOnboardingScreenStack } from '@pages/onboarding';
import { PermissionsFromZozScreen } from '@pages/permissions-from-zoz';
import {
  createComplainAboutReviewStack,
  createProfileAboutYourselfStack,
  createProfileGeoStack,
  createProfileInfoListStack,
  createProfileMainStack,
  createProfileMediaGalleryStack,
  createProfileMediaStack,
  createProfileReviewGalleryStack,
  createProfileReviewsListStack,
  createProfileServicePriceStack,
  createProfileServicesPriceListStack,
} from '@pages/profile';
import { TolmScreen } from '@pages/search';
import { StandSettingsScreen } from '@pages/stand-settings';
import { DownloadingCodePushScreen, SplashPage } from '@pages/start';
import { createSummaryStack } from '@pages/summary';
import { createSupportStack } from '@pages/support';
import { createUserSettingsStack } from '@pages/user-settings';
import { WebViewScreen } from '@pages/web-view';
import { createOrderApp } from './createOrderApp';

const { ROOT } = SCREENS;
const Stack = createNavigatorWithErrorBoundary();
const fullScreen = rootScreenOptions();
/** The start screens replace each other without an animation. */
const startOptions = { animation: 'none', gestureEnabled: false } as const;

/** With `getComponent`, a screen's code only runs when the screen is first opened. */
const screens = [
  { name: ROOT.SPLASH_PAGE, getComponent: () => SplashPage, options: startOptions },
  {
    name: ROOT.DOWNLOADING_CODE_PUSH_SCREEN,
    getComponent: () => DownloadingCodePushScreen,
    options: startOptions,
  },
  { name: ROOT.ERROR_SCREEN, getComponent: () => ErrorPage },
  { name: ROOT.MARKDOWN_BOTTOMSHEET, getComponent: () => MarkdownScreen, options: bottomSheetOptions },
  {
    name: ROOT.MAIN_SCREEN,
    getComponent: () => MainScreen,
    options: { cardStyleInterpolator: fadeInterpolation },
  },
  { name: ROOT.TOLM_SCREEN, getComponent: () => TolmScreen, options: fullScreen },
  { name: ROOT.STAND_SETTINGS, getComponent: () => StandSettingsScreen },
  { name: ROOT.DEBUG, getComponent: () => DebugScreenBottomSheet, options: bottomSheetOptions },
  { name: ROOT.WEBVIEW, getComponent: () => WebViewScreen, options: fullScreen },
  {
    name: ROOT.PERMISSION_FROM_ZOZ,
    getComponent: () => PermissionsFromZozScreen,
    options: rootScreenOptions({ header: () => null, gestureEnabled: false }),
  },
].map((screen) => <Stack.Screen key={screen.name} {...screen} />);

/** Each feature registers its own routes. */
const features = [
  createAuthApp,
  createBackInZozStack,
  createComplainAboutProfileStack,
  createComplainAboutReviewStack,
  createFeedbackAboutAppStack,
  createGeoPages,
  createGalleryFullscreenStack,
  createGeoplacesStack,
  createListingPages,
  createOnboardingScreenStack,
  createOrderApp,
  createProfileAboutYourselfStack,
  createProfileGeoStack,
  createProfileInfoListStack,
  createProfileMainStack,
  createProfileMediaGalleryStack,
  createProfileMediaStack,
  createProfileReviewGalleryStack,
  createProfileReviewsListStack,
  createProfileServicePriceStack,
  createProfileServicesPriceListStack,
  createSummaryStack,
  createSupportStack,
  createUserSettingsStack,
  createWizardStack,
].map((create) => create(Stack));

/**
 * The only navigator at the root. It contains every screen and sheet, including those that widgets add while
 * mounted.
 */
export const NavigationComponent = memo(function NavigationComponent() {
  return (
    <ScreenPortalProvider>
      {(portals) => (
        <Stack.Navigator
          id={ROOT_STACK_ID}
          initialRouteName={IS_APP_STORE_VERSION ? ROOT.DOWNLOADING_CODE_PUSH_SCREEN : ROOT.SPLASH_PAGE}
          detachInactiveScreens={false}
          screenOptions={{
            headerShown: false,
            detachPreviousScreen: false,
            animation: 'default',
            cardStyle: fillingCard,
          }}
        >
          {screens}
          {features}
          {portals.map((portal) => (
            <Stack.Screen key={portal.name} {...portal} />
          ))}
        </Stack.Navigator>
      )}
    </ScreenPortalProvider>
  );
});
