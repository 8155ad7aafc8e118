import type { WizardDomainsEnum } from '@contract/inputs.generated';
import { useMount } from '@core/hooks';
import { useReturnAfterSignIn } from '@features/auth';
import { SCREENS } from '@libs/navigation';
import { showToast } from '@libs/uikit-rn';
import type { SummaryUkRouteParams } from './UKSummary';

type Options = { route: SummaryUkRouteParams; sessionId: string; domain: WizardDomainsEnum; title: string };

/**
 * The session can end just when the customer publishes the order. They then have to sign in, which looks like a
 * part of publishing, so they return to the summary and are told that it isn't done yet. Call the returned function
 * once the order has been created.
 */
export function useReturnToSummary({ route, sessionId, domain, title }: Options): () => void {
  const stopReturning = useReturnAfterSignIn(() => {
    if (!sessionId) return undefined;
    const params: SummaryUkRouteParams = {
      ...route,
      term: title,
      sessionData: { sessionId, domain },
      isReturn: true,
    };
    return { name: SCREENS.SUMMARY.UK, params };
  });
  useMount(() => {
    if (route.isReturn) showToast('Заказ ещё не опубликован');
  });
  return stopReturning;
}
