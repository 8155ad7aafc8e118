import { readCustomerId } from '@platform/host';
import { getToken } from './token';

/** The ID of the customer on whose behalf requests are currently sent. */
export async function getSignedInCustomer(): Promise<string | undefined> {
  const token = await getToken();
  return (token && readCustomerId(token)) || undefined;
}

/** Check this before every request that belongs to one customer: somebody else may have signed in meanwhile. */
export const isSignedIn = async (customerId?: string): Promise<boolean> =>
  (await getSignedInCustomer()) === customerId;

/** Fails like a cancelled request, because nobody is waiting for the response any more. */
export async function requireCustomer(customerId?: string): Promise<void> {
  if (await isSignedIn(customerId)) return;
  throw Object.assign(new Error('The customer has signed out'), { name: 'AbortError' });
}
