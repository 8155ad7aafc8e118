import { FrontError, getFrontErrorFromException, wrapStrategyErrorInAnswer } from '../state/frontError';
import type { Notifier } from '../state/Notifier';
import { GqlError, type Operation, type OperationAnswer } from '../strategy/gqlClient';
import type { AuthStrategyUseResult, StrategyNotifications } from '../strategy/types';

export type StrategyNotifier = Notifier<StrategyNotifications>;

type Request<Key extends Operation> = {
  key: Key;
  request: Promise<OperationAnswer<Key>>;
  notifier: StrategyNotifier;
  loginUrlFetcher: (loginUrl: string) => Promise<unknown>;
  /** True if nobody is waiting for the response any more, which is then ignored. */
  isDropped: () => boolean;
  notifyLoading?: boolean;
  /** Treats a response without a result as an error. */
  notifyRetryOnNull?: boolean;
};

/** HTTP 423: the account is locked. Nothing is shown to the person trying to sign in. */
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

/** Converts a response into notifications. Never fails because of the server or the network. */
export async function processStrategyRequest<Key extends Operation>({
  key,
  request,
  notifier,
  loginUrlFetcher,
  isDropped,
  notifyLoading = true,
  notifyRetryOnNull = true,
}: Request<Key>): Promise<AuthStrategyUseResult | null> {
  const stopLoading = async () => {
    if (notifyLoading && !isDropped()) await notifier.notify('stopLoading', {});
  };
  try {
    if (notifyLoading) await notifier.notify('startLoading', {});
    const answer = (await request)[key];
    if (isDropped()) return null;
    const loginUrl = answer?.result.auth?.loginUrl;
    if (loginUrl) await loginUrlFetcher(loginUrl);
    if (isDropped()) return null;

    if (answer) await tellResult(answer, notifier);
    else if (notifyRetryOnNull)
      await notifier.notify('error', wrapStrategyErrorInAnswer(new FrontError({ code: 'FRONT_NO_RESULT' })));
    await stopLoading();
    return answer;
  } catch (error) {
    if (isDropped()) return null;
    if (error instanceof Error && !isLocked(error))
      await notifier.notify('error', wrapStrategyErrorInAnswer(getFrontErrorFromException(error)));
    await stopLoading();
    return null;
  }
}
