import { webSite } from '@core/endpoints';
import { DeprecatedTypography, openTextLink } from '@libs/uikit-rn';
import { inAppBrowser } from '@platform/in-app-browser';
import { termsOfUseClicked } from './trackers';

const terms = `${webSite}/documents/legal/?mobile_version=yes&mobileApp=true`;

async function openTerms(): Promise<void> {
  if (!inAppBrowser.isAvailable()) return openTextLink(terms);
  termsOfUseClicked();
  // Some Android browsers can't be shown inside other apps.
  await inAppBrowser.open(terms, { showTitle: false }).catch(() => openTextLink(terms));
}

/** The terms that a new customer agrees to. */
export const TermsOfUse = ({ isLoading }: { isLoading: boolean }) => (
  <DeprecatedTypography size="l" color="g450">
    {'Создавая аккаунт, вы принимаете '}
    <DeprecatedTypography semibold size="l" color="g500" onPress={() => !isLoading && void openTerms()}>
      условия сервиса
    </DeprecatedTypography>
  </DeprecatedTypography>
);
