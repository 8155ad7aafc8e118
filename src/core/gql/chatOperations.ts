// The chat widget's generated modules import this. The widget uses only their documents, and sends them itself.
import { operationHooks } from './operationHooks';

function refuse(): never {
  throw new Error('This operation belongs to the chat widget: send its document with the chat client');
}

export const { queryHook, pagedQueryHook, mutationHook } = operationHooks(() => async () => refuse());

export const subscription = (name: string, _document: string, digest: string) =>
  Object.assign(async () => refuse(), { key: `subscribe${name}Subscription__${digest}` });
