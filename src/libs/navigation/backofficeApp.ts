import { Linking, Platform } from 'react-native';

/** The specialists' own app: its link scheme and its pages in the stores are settings of the build. */
const scheme = process.env.EXPO_PUBLIC_BACKOFFICE_SCHEME ?? 'rarazavi-pro';
const stores = {
  ios: process.env.EXPO_PUBLIC_BACKOFFICE_IOS_STORE,
  android: process.env.EXPO_PUBLIC_BACKOFFICE_ANDROID_STORE,
};
const source = process.env.EXPO_PUBLIC_BACKOFFICE_SOURCE ?? 'velto-x';
const appLink = `${scheme}://`;

export const getIsBackofficeInstalled = (): Promise<boolean> =>
  Linking.canOpenURL(appLink).catch(() => false);

/** Opens the specialists' app, or its page in the store. */
export function openBackofficeApp(): void {
  const store = Platform.OS === 'ios' ? stores.ios : stores.android;
  const storeLink = store && `${store}?${new URLSearchParams({ pid: source, af_dp: appLink })}`;
  void getIsBackofficeInstalled().then((isInstalled) => {
    const link = isInstalled ? appLink : storeLink;
    return link && Linking.openURL(link);
  });
}
