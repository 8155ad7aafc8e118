// The only place where the app talks to its native host.
import { jwtDecode } from 'jwt-decode';
import { appModule, isHostLinked, tokenModule } from './modules';

export { isHostLinked };

type Switches = { marketing: boolean; transactional: boolean };
type SessionToken = { roles?: { customer?: string | number } };

export const getNativeToken = async (): Promise<string | null> => tokenModule.obtainToken();

function decodeCustomerId(token: string): string | null {
  const customer = jwtDecode<SessionToken>(token).roles?.customer;
  return customer ? String(customer) : null;
}

/** The customer's ID from the token. Null if the token is a visitor's or names no customer. */
export function readCustomerId(token: string): string | null {
  try {
    return decodeCustomerId(token);
  } catch {
    return null;
  }
}

/** The host also needs to know which customer the token belongs to. */
export const setNativeToken = (token: string): void => tokenModule.saveToken(token, decodeCustomerId(token));

export function deleteNativeToken(): void {
  tokenModule.deleteToken();
}

/** Server addresses the host wants the app to use. They can be anything, so the caller must validate them. */
export async function getEndpoints(): Promise<unknown> {
  const text = await tokenModule.getEndpoints();
  return text ? JSON.parse(text) : null;
}

export function setEndpoints(endpoints: object): void {
  tokenModule.setEndpoints(JSON.stringify(endpoints));
}

/** The push token, as the host knows it. */
export const getNotificationsToken = async (): Promise<string | null> => tokenModule.getNotificationsToken();

export async function getNotificationsStatus(): Promise<Switches | null> {
  const statuses = await tokenModule.getNotificationsStatuses();
  if (statuses?.length !== 2) return null;
  return { marketing: Boolean(statuses[0]), transactional: Boolean(statuses[1]) };
}

export function setNotificationsStatus({ marketing, transactional }: Switches): void {
  tokenModule.setNotificationsStatuses(marketing, transactional);
}

/** Whether the previous native app has handed the customer over to this one. */
export const isForcedTransitionFromZOZ = async (): Promise<boolean> =>
  tokenModule.isForcedTransitionFromZOZ();

export const setFinishedForcedTransitionFromZOZ = (): void =>
  tokenModule.setFinishedForcedTransitionFromZOZ();

export const reloadAppBundle = (): void => appModule.reloadAppBundle();
