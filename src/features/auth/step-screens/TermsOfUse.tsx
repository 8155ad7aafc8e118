import { Linking } from 'react-native';
import { webSite } from '@core/endpoints';
import { DeprecatedTypography } from '@libs/uikit-rn';
import { inAppBrowser } from '@platform/in-app-browser';
import { termsOfUseClicked } from './trackers';

const terms = `${webSite}/documents/legal/?mobile_version=yes&mobileApp=true`;

async function openTerms(): Promise<void> {
  if (!inAppBrowser.isAvailable()) {
    await Linking.openURL(terms);
    return;
  }
  termsOfUseClicked();
  await inAppBrowser.open(terms, { showTitle: false });
}

/** What a new customer agrees to. */
export const TermsOfUse = ({ isLoading }: { isLoading: boolean }) => (
  <DeprecatedTypography size="l" color="g450">
    {'Создавая аккаунт, вы принимаете '}
    <DeprecatedTypography size="l" color="g500" onPress={() => !isLoading && void openTerms()}>
      условия сервиса
    </DeprecatedTypography>
  </DeprecatedTypography>
);
