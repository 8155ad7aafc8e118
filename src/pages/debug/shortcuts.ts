import { CommonActions } from '@react-navigation/native';
import { type GivenParams, type Navigation, type RouteName, SCREENS } from '@libs/navigation';
import { clientId, orderId, profileId, reviewLink, siteAddress } from './samples';

const { AUTH, GEO, ORDER, PROFILE, ROOT, USER_SETTINGS, WIZARD } = SCREENS;

type Shortcut = [title: string, go: (navigation: Navigation) => void];

const to =
  <Name extends RouteName>(screen: Name, ...[params]: GivenParams<Name>) =>
  (navigation: Navigation): void =>
    navigation.dispatch(CommonActions.navigate(screen, params));

const toSupport = (fromSection: string) =>
  to(ROOT.SUPPORT_ROOT_SCREEN, { intercomOrderId: null, isChatStackable: false, fromSection });

const toCityChoice =
  (screen: typeof GEO.SELECTOR_BOTTOM_SHEET | typeof GEO.SELECTOR_FULL_SCREEN) =>
  (navigation: Navigation): void =>
    navigation.push(screen, { clientId, onFinish: () => navigation.goBack() });

export const shortcutsAboveElement: Shortcut[] = [
  ['Go to listing', to(ROOT.LISTING, { projectId: 'krst', serviceId: '22100', fromSection: 'debug' })],
  ['Go to Main screen', to(ROOT.MAIN_SCREEN)],
  ['Go to complain about review', to(PROFILE.COMPLAIN_ABOUT_REVIEW, { authorId: '1', profileId: 'TestId' })],
  ['Go to Feedback about app', to(ROOT.FEEDBACK_ABOUT_APP, { fromSection: 'main_screen' })],
  ['Go to wizard screen', to(WIZARD.PLAYER, { nodeId: 10, sessionId: '', domain: 'UK' })],
  ['Go to order screen', to(ORDER.DETAIL, { orderId })],
  [
    'Go to order review screen',
    (navigation) => navigation.push(ORDER.REVIEW, { url: reviewLink, fromSection: 'main_screen' }),
  ],
];

export const shortcutsBelowElement: Shortcut[] = [
  ['Go to settings screen', (navigation) => navigation.replace(USER_SETTINGS.STACK)],
  ['Go to Support Screen (fromSection = main)', toSupport('side_menu')],
  ['Go to Support Screen (fromSection = order_support)', toSupport('nazn_prep')],
  ['Go to Support Screen', toSupport('side_menu')],
  ['Go to auth screen', to(AUTH.HOME)],
  ['Show geo selector', toCityChoice(GEO.SELECTOR_BOTTOM_SHEET)],
  ['Go on screen with geo selector', toCityChoice(GEO.SELECTOR_FULL_SCREEN)],
];

export const shortcutsBelowLogout: Shortcut[] = [
  ['Go to profile', to(PROFILE.MAIN, { profileId, orderId, fromSection: 'order' })],
  ['Go to webview', to(ROOT.WEBVIEW, { url: siteAddress })],
];
