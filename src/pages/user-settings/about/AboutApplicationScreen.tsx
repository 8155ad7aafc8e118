import dayjs from 'dayjs';
import { useState } from 'react';
import { Image, View } from 'react-native';
import { ScrollView } from 'react-native-gesture-handler';
import { APP_VER } from '@core/app-info';
import { mapSite, webSite } from '@core/endpoints';
import { useMount } from '@core/hooks';
import { logger } from '@core/logger';
import { useUserGeo } from '@entities/geo';
import { SCREENS } from '@libs/navigation';
import {
  createStyleSheet,
  DeprecatedTypography,
  Divider,
  openTextLink,
  useStyleSheet,
  useWindowInsets,
} from '@libs/uikit-rn';
import { type RunningUpdate, updates } from '@platform/updates';
import { BackButton, DefaultItem } from '../components';
import about from '../pictures/about.png';
import { useUserSettingsNavigation } from '../useUserSettingsNavigation';

const pageOptions = '?mobile_version=yes&mobileApp=true';

/** The running update. Null if there is none, or until it is known. */
function useCodepushMetadata(): RunningUpdate | null {
  const [update, setUpdate] = useState<RunningUpdate | null>(null);
  useMount(() => {
    updates.getRunning().then(setUpdate, (error: unknown) => {
      logger.info(
        { error },
        'CodePush: Failed to obtain LocalPackage data into the UpdateState.Running state',
      );
    });
  });
  return update;
}

/** The legal documents on the website of the customer's city. */
function usePolicyUrls() {
  const host = useUserGeo(({ geoCity }) => geoCity?.hostname);
  // City websites are only unencrypted if the main website is, as in development.
  const site = host ? `${webSite.startsWith('http:') ? 'http' : 'https'}://${host}` : webSite;
  return {
    TERMS_OF_USE: `${site}/documents/legal/${pageOptions}`,
    PRIVACY_POLICY: `${site}/documents/privacy-policy/${pageOptions}`,
  };
}

const describeUpdate = ({ label, appVersion, description = '' }: RunningUpdate) =>
  `, сборка ${label} (${appVersion}). ${description}`;

/** The app's legal documents and version. */
export function AboutApplicationScreen() {
  const styles = useStyleSheet(sheet);
  const { bottom } = useWindowInsets();
  const { navigate } = useUserSettingsNavigation();
  const { PRIVACY_POLICY, TERMS_OF_USE } = usePolicyUrls();
  const update = useCodepushMetadata();
  const openPolicy = (title: string, url: string) => () => navigate(SCREENS.ROOT.WEBVIEW, { title, url });
  const privacy = 'Политика конфиденциальности';
  const terms = 'Условия использования';
  return (
    <View style={styles.screen}>
      <BackButton />
      <ScrollView contentContainerStyle={[styles.content, { paddingBottom: Math.max(bottom, 16) }]}>
        <View>
          <Image source={about} style={styles.picture} />
          <DefaultItem onPress={openPolicy(privacy, PRIVACY_POLICY)}>{privacy}</DefaultItem>
          <Divider />
          <DefaultItem onPress={openPolicy(terms, TERMS_OF_USE)}>{terms}</DefaultItem>
          <Divider />
          <DefaultItem onPress={() => openTextLink(`${mapSite}/legal/maps_termsofuse`)}>
            Условия использования Яндекс Карт
          </DefaultItem>
        </View>
        <View>
          <DeprecatedTypography size="m" color="g450">
            {`© Велто, ${dayjs().year()}`}
          </DeprecatedTypography>
          <DeprecatedTypography size="m" color="g450" selectable>
            {`Версия ${APP_VER}${update ? describeUpdate(update) : ''}`}
          </DeprecatedTypography>
        </View>
      </ScrollView>
    </View>
  );
}

const sheet = createStyleSheet(({ theme: { colors, spaces } }) => ({
  screen: { flex: 1, paddingHorizontal: spaces[6], backgroundColor: colors.g100 },
  content: { flexGrow: 1, justifyContent: 'space-between' },
  picture: { alignSelf: 'center', width: 182, height: 154, marginBottom: spaces[6] },
}));
