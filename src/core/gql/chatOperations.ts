// The chat widget's generated modules import this. The widget uses only their documents, and sends them itself.
import { operationHooks } from './operationHooks';

/** Stands where other operations have a request. Running it is a mistake, which it names. */
export const gqlNoop = (_document?: string, _variables?: unknown, _options?: unknown) => (): never => {
  throw 'Используй chatClient.fetchGql в этом проекте!';
};

/** The same for subscriptions. */
export const rtpNoop = {
  gqlSubscribe: (_document?: string, _variables?: unknown) => (): never => {
    throw 'Используй chatClient.gqlSubscribe в этом проекте!';
  },
};

export const { queryHook, pagedQueryHook, mutationHook } = operationHooks(gqlNoop);

export const subscription = (name: string, document: string, digest: string) =>
  Object.assign((variables?: unknown) => rtpNoop.gqlSubscribe(document, variables), {
    key: `subscribe${name}Subscription__${digest}`,
  });
