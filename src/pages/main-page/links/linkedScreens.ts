import { SCREENS } from '@libs/navigation/screens';

const { ORDER, ROOT, USER_SETTINGS } = SCREENS;

/** A path opens the first of these that it matches, unless `linkRoutes.ts` has a stack of screens for it. */
export const linkedScreens = {
  [ORDER.DETAIL_NO_SHARED_ELEMENT]: '*/chatlistForOrder',
  [ROOT.WEBVIEW]: '*/webview',
  [USER_SETTINGS.STACK]: '*/settings',
  [ROOT.MAIN_SCREEN]: '*',
};
