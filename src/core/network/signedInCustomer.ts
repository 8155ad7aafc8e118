import { readCustomerId } from '@platform/host';
import { getToken } from './token';

/** The id of the customer in whose name requests are sent now. */
export async function getSignedInCustomer(): Promise<string | undefined> {
  const token = await getToken();
  return (token && readCustomerId(token)) || undefined;
}

/** Check it before each request that belongs to one customer: somebody else may have signed in meanwhile. */
export const isSignedIn = async (customerId?: string): Promise<boolean> =>
  (await getSignedInCustomer()) === customerId;

/** Fails like a request that was called off, because nobody waits for its answer any more. */
export async function requireCustomer(customerId?: string): Promise<void> {
  if (await isSignedIn(customerId)) return;
  throw Object.assign(new Error('The customer has signed out'), { name: 'AbortError' });
}
