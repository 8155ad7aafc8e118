import { View } from 'react-native';
import { ownPages, readAddress, whereToOpen } from '@core/endpoints';
import { useMount } from '@core/hooks';
import { type ScreenProps, SCREENS, useSafeAreaInsets, useVeltoRoute } from '@libs/navigation';
import {
  createStyleSheet,
  DeprecatedHeading,
  Divider,
  openTextLink,
  TryAgain,
  useStyleSheet,
} from '@libs/uikit-rn';
import { WebPage } from '@platform/web-page';

export type WebViewScreenParams = { url: string; title?: string };

declare module '@libs/navigation/routeParams' {
  interface RouteParams {
    [SCREENS.ROOT.WEBVIEW]: WebViewScreenParams;
  }
}

/**
 * Shows one of our own web pages below a title. Since this would make any page look like ours, others open in the
 * system's browser.
 */
export function WebViewScreen({ navigation }: ScreenProps) {
  const styles = useStyleSheet(sheet);
  const { params } = useVeltoRoute<typeof SCREENS.ROOT.WEBVIEW>();
  const { url = '', title } = (params ?? {}) as Partial<WebViewScreenParams>; // an external link may lack them
  const { bottom } = useSafeAreaInsets();
  const address = readAddress(url);
  const place = whereToOpen(address);
  useMount(() => {
    if (place === 'here') return;
    if (address && place === 'browser') openTextLink(address);
    navigation.goBack();
  });

  return (
    // Pages don't know about the system's bar, so they end above it.
    <View style={[styles.screen, { paddingBottom: bottom }]}>
      <DeprecatedHeading size="xs" style={styles.title}>
        {title || 'Велто'}
      </DeprecatedHeading>
      <Divider color="g300" style={styles.line} />
      {address && place === 'here' && (
        <WebPage
          source={{ uri: address }}
          keepTo={ownPages}
          onLeave={openTextLink}
          renderError={(retry) => <TryAgain style={styles.failure} onPress={retry} />}
        />
      )}
    </View>
  );
}

const sheet = createStyleSheet(({ theme: { colors, spaces } }) => ({
  screen: { flex: 1 },
  title: { textAlign: 'center', marginVertical: spaces[3], marginHorizontal: spaces[6] },
  line: { height: 0.5 },
  failure: { backgroundColor: colors.g100 },
}));
