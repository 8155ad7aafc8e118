import { useEffect, useRef } from 'react';
import type { WizardDomainsEnum } from '@contract/inputs.generated';
import { SCREENS, useNavigationCommonContext, useVeltoNavigation } from '@libs/navigation';
import type { SummaryBlock } from './data/summary';

const OPENS_AFTER = 250;

type Options = {
  pserviceId?: string | number;
  sessionId: string;
  blocks: readonly SummaryBlock[];
  domain: WizardDomainsEnum;
  openPlayer: boolean;
  isSummaryUpdating: boolean;
  onWizardOpened: () => void;
  onAllDataSaved: () => void;
};

/** Opens the questionnaire at its first slide, once. Without a service nothing can be done before that. */
export function useAutoOpenWizard({
  pserviceId,
  sessionId,
  blocks,
  domain,
  openPlayer,
  isSummaryUpdating,
  onWizardOpened,
  onAllDataSaved,
}: Options): void {
  const { navigate } = useVeltoNavigation();
  const { ignoreNavigatingRef } = useNavigationCommonContext();
  const wasOpened = useRef(false);

  useEffect(() => {
    if (wasOpened.current || isSummaryUpdating || (pserviceId && !openPlayer)) return;
    const { slideId, actionMethod } = blocks[0]?.contents?.[0] ?? {};
    if (!slideId) return;
    const timer = setTimeout(() => {
      wasOpened.current = true;
      onWizardOpened();
      // The summary itself may still be opening.
      ignoreNavigatingRef.current = true;
      navigate(SCREENS.WIZARD.PLAYER, {
        nodeId: slideId,
        sessionId,
        domain,
        method: actionMethod ?? undefined,
        onDataSavedAtClose: onAllDataSaved,
        additionalAnalyticsData: { from_section: 'summary' },
      });
    }, OPENS_AFTER);
    return () => clearTimeout(timer);
  }, [
    pserviceId,
    sessionId,
    blocks,
    domain,
    openPlayer,
    isSummaryUpdating,
    onWizardOpened,
    onAllDataSaved,
    navigate,
    ignoreNavigatingRef,
  ]);
}
