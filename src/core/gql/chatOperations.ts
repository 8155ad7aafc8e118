// Imported by the chat widget's generated modules. The widget only uses their documents and sends them itself.
import { operationHooks } from './operationHooks';

/** Takes the place of the request function. Calling it is a mistake, and the error says so. */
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
