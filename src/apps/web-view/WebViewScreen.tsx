import { View } from 'react-native';
import { useMount } from '@core/hooks';
import { type ScreenProps, SCREENS, useVeltoRoute } from '@libs/navigation';
import { createStyleSheet, DeprecatedHeading, Divider, openTextLink, useStyleSheet } from '@libs/uikit-rn';
import { WebPage } from '@platform/web-page';
import { ownPages, readAddress, whereToOpen } from './ownPages';

export type WebViewScreenParams = { url: string; title?: string };

declare module '@libs/navigation/routeParams' {
  interface RouteParams {
    webview: WebViewScreenParams;
  }
}

function openOutside(address: string | undefined): void {
  if (address && whereToOpen(address) !== 'nowhere') openTextLink(address);
}

/** Shows one of our own web pages under a title. Any other page opens in the system's browser. */
export function WebViewScreen({ navigation }: ScreenProps) {
  const styles = useStyleSheet(sheet);
  const { params } = useVeltoRoute<typeof SCREENS.ROOT.WEBVIEW>();
  const { url = '', title } = (params ?? {}) as Partial<WebViewScreenParams>; // a link from outside may lack them
  const address = readAddress(url);
  const isOwn = whereToOpen(address) === 'here';
  useMount(() => {
    if (isOwn) return;
    openOutside(address);
    navigation.goBack();
  });

  return (
    <View style={styles.screen}>
      <DeprecatedHeading size="xs" style={styles.title}>
        {title || 'Велто'}
      </DeprecatedHeading>
      <Divider color="g300" style={styles.line} />
      {address && isOwn && <WebPage source={{ uri: address }} keepTo={ownPages} onLeave={openOutside} />}
    </View>
  );
}

const sheet = createStyleSheet(({ theme: { spaces } }) => ({
  screen: { flex: 1 },
  title: { textAlign: 'center', marginVertical: spaces[3] },
  line: { height: 0.5 },
}));
