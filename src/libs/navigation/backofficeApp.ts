import { Linking, Platform } from 'react-native';

/** The specialists' app. Its link scheme and store pages come from the build settings. */
const scheme = process.env.EXPO_PUBLIC_BACKOFFICE_SCHEME ?? 'rarazavi-pro';
const stores = {
  ios: process.env.EXPO_PUBLIC_BACKOFFICE_IOS_STORE,
  android: process.env.EXPO_PUBLIC_BACKOFFICE_ANDROID_STORE,
};
const source = process.env.EXPO_PUBLIC_BACKOFFICE_SOURCE ?? 'velto-x';
const appLink = `${scheme}://`;

export const getIsBackofficeInstalled = (): Promise<boolean> =>
  Linking.canOpenURL(appLink).catch(() => false);

/** Opens the specialists' app, or its store page if it isn't installed. */
export function openBackofficeApp(): void {
  const store = Platform.OS === 'ios' ? stores.ios : stores.android;
  const storeLink = store && `${store}?${new URLSearchParams({ pid: source, af_dp: appLink })}`;
  void getIsBackofficeInstalled().then((isInstalled) => {
    const link = isInstalled ? appLink : storeLink;
    return link && Linking.openURL(link);
  });
}
