import { getToken } from '@core/network';
import { readCustomerId } from '@platform/host';

/** The id of the customer in whose name requests are sent now. */
export async function getSignedInCustomer(): Promise<string | undefined> {
  const token = await getToken();
  return (token && readCustomerId(token)) || undefined;
}

/** Check it before each request that belongs to one customer: somebody else may have signed in meanwhile. */
export const isSignedIn = async (customerId?: string): Promise<boolean> =>
  (await getSignedInCustomer()) === customerId;

export async function requireCustomer(customerId?: string): Promise<void> {
  if (!(await isSignedIn(customerId))) throw new Error('The customer has signed out');
}
