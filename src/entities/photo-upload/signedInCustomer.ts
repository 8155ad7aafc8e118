import { getToken } from '@core/network';
import { readCustomerId } from '@platform/host';

/** In whose name requests are sent now. */
export async function getSignedInCustomer(): Promise<string | undefined> {
  const token = await getToken();
  return (token && readCustomerId(token)) || undefined;
}

/** Ask before each request that is one customer's own: they may have signed out meanwhile, and somebody else in. */
export const isSignedIn = async (customerId?: string): Promise<boolean> =>
  (await getSignedInCustomer()) === customerId;

export async function requireCustomer(customerId?: string): Promise<void> {
  if (!(await isSignedIn(customerId))) throw new Error('The customer has signed out');
}
