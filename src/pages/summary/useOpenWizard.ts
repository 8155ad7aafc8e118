import type { WizardDomainsEnum } from '@contract/inputs.generated';
import { usePersistCallback } from '@core/hooks';
import { SCREENS, useVeltoNavigation } from '@libs/navigation';

type WizardOfSummary = {
  sessionId: string;
  domain: WizardDomainsEnum;
  onWizardOpened: () => void;
  onAllDataSaved: () => void;
};

/** Opens the questionnaire on top of a summary, at a given slide. */
export function useOpenWizard({ sessionId, domain, onWizardOpened, onAllDataSaved }: WizardOfSummary) {
  const { navigate, isFocused } = useVeltoNavigation();
  return usePersistCallback((slideId: number, method: string | null | undefined) => {
    navigate(SCREENS.WIZARD.PLAYER, {
      nodeId: slideId,
      sessionId,
      domain,
      method: method ?? undefined,
      onDataSavedAtClose: onAllDataSaved,
      additionalAnalyticsData: { from_section: 'summary' },
    });
    // A press soon after a change of screen opens nothing, and the summary would wait for answers forever.
    if (!isFocused()) onWizardOpened();
  });
}
