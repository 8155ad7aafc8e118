import { openBrowserAsync, WebBrowserPresentationStyle } from 'expo-web-browser';
import { hasExpoModule } from '../host/hasExpoModule';
import type { InAppBrowser } from './types';

export const inAppBrowser: InAppBrowser = {
  isAvailable: () => hasExpoModule('ExpoWebBrowser'),
  open: (address, { showTitle }) =>
    openBrowserAsync(address, {
      showTitle,
      enableBarCollapsing: true,
      presentationStyle: WebBrowserPresentationStyle.PAGE_SHEET,
    }),
};
