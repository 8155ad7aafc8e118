import { isAbortError } from '@core/network';
import { FrontError, getFrontErrorFromException, wrapStrategyErrorInAnswer } from '../state/frontError';
import type { Notifier } from '../state/Notifier';
import type { FetchOptions } from '../strategy/fetchOptions';
import { GqlError, type Operation, type OperationAnswer } from '../strategy/gqlClient';
import type { AuthStrategyUseResult, StrategyNotifications } from '../strategy/types';

export type StrategyNotifier = Notifier<StrategyNotifications>;

type Request<Key extends Operation> = {
  key: Key;
  request: Promise<OperationAnswer<Key>>;
  notifier: StrategyNotifier;
  loginUrlFetcher: FetchOptions['loginUrlFetcher'];
  /** Aborted when nobody waits for the answer any more: it then changes nothing. */
  signal?: AbortSignal;
  notifyLoading?: boolean;
  /** An answer without a result is an error. */
  notifyRetryOnNull?: boolean;
};

/** HTTP 423: another request is working on the same sign-in. The customer can't do anything about it. */
function isLocked(failure: unknown): boolean {
  const [first] = failure instanceof GqlError && Array.isArray(failure.$original) ? failure.$original : [];
  return (first as { extensions?: { statusCode?: unknown } } | undefined)?.extensions?.statusCode === 423;
}

const getUnknownResultError = (kind: string) =>
  new FrontError({ code: 'FRONT_CATCHED', originalMessage: `Unknown result __typename = '${kind}'` });

async function tellResult({ result }: AuthStrategyUseResult, notifier: StrategyNotifier): Promise<void> {
  switch (result.__typename) {
    case 'AuthStrategyResultSuccess':
      return notifier.notify('success', result);
    case 'AuthStrategyResultRetry':
      return notifier.notify('error', result);
    case 'AuthStrategyResultError':
      return notifier.notify('fatal', result);
    default: {
      const { __typename: kind } = result as { __typename: string };
      return notifier.notify('error', wrapStrategyErrorInAnswer(getUnknownResultError(kind)));
    }
  }
}

/** Turns the answer to a request into notifications. Never fails because of the server or the network. */
export async function processStrategyRequest<Key extends Operation>({
  key,
  request,
  notifier,
  loginUrlFetcher,
  signal,
  notifyLoading = true,
  notifyRetryOnNull = true,
}: Request<Key>): Promise<AuthStrategyUseResult | null> {
  // A request may also be aborted by a limit of its transport. That is a failure like any other.
  const isAbandoned = (error?: unknown) => (signal ? signal.aborted : isAbortError(error));
  const stopLoading = async () => {
    if (notifyLoading && !isAbandoned()) await notifier.notify('stopLoading', {});
  };
  try {
    if (notifyLoading) await notifier.notify('startLoading', {});
    const answer = (await request)[key];
    if (isAbandoned()) return null;
    const loginUrl = answer?.result.auth?.loginUrl;
    if (loginUrl) await loginUrlFetcher(loginUrl);
    if (isAbandoned()) return null;

    if (answer) await tellResult(answer, notifier);
    else if (notifyRetryOnNull)
      await notifier.notify('error', wrapStrategyErrorInAnswer(new FrontError({ code: 'FRONT_NO_RESULT' })));
    await stopLoading();
    return answer;
  } catch (error) {
    if (isAbandoned(error)) return null;
    if (error instanceof Error && !isLocked(error))
      await notifier.notify('error', wrapStrategyErrorInAnswer(getFrontErrorFromException(error)));
    await stopLoading();
    return null;
  }
}
