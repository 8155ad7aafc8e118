import { type RefObject, useEffect } from 'react';
import { useIsFocused, useNavigationCommonContext } from '@libs/navigation';
import type { SummaryBlock } from './data/summary';
import type { useOpenWizard } from './useOpenWizard';

const OPENS_AFTER = 250;

type Options = {
  pserviceId?: string | number;
  blocks: readonly SummaryBlock[];
  openPlayer: boolean;
  isSummaryUpdating: boolean;
  /** Whether the questionnaire has already opened, even if the customer opened it. */
  wasOpenedRef: RefObject<boolean>;
  openWizard: ReturnType<typeof useOpenWizard>;
};

/** Opens the questionnaire once, at its first slide. Without a service, nothing else is possible before that. */
export function useAutoOpenWizard({
  pserviceId,
  blocks,
  openPlayer,
  isSummaryUpdating,
  wasOpenedRef,
  openWizard,
}: Options): void {
  const { ignoreNavigatingRef } = useNavigationCommonContext();
  // When the customer leaves the summary, it is still mounted while it closes.
  const isFocused = useIsFocused();

  useEffect(() => {
    if (!isFocused || wasOpenedRef.current || isSummaryUpdating || (pserviceId && !openPlayer)) return;
    const { slideId, actionMethod } = blocks[0]?.contents?.[0] ?? {};
    if (!slideId) return;
    const timer = setTimeout(() => {
      wasOpenedRef.current = true;
      // The summary itself may still be opening.
      ignoreNavigatingRef.current = true;
      openWizard(slideId, actionMethod);
    }, OPENS_AFTER);
    return () => clearTimeout(timer);
  }, [
    isFocused,
    pserviceId,
    blocks,
    openPlayer,
    isSummaryUpdating,
    wasOpenedRef,
    openWizard,
    ignoreNavigatingRef,
  ]);
}
