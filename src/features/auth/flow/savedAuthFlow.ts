// After the code, a sign-in continues with a photo, permissions and the profile. These records let it resume after
// a restart.
import { attempt, type LogData } from '@core/logger';
import { keyValue } from '@platform/storage';

/** Whether the customer registered or signed in. */
export type AuthEvent = 'registration' | 'login';

const TYPE_KEY = 'ABANDONED_AUTH_FLOW_TYPE_VALUE';
const SCREEN_KEY = 'ABANDONED_AUTH_FLOW_SCREEN_VALUE';

/** The sign-in can continue without its records. */
const tryStorage = <Result>(work: () => Promise<Result>, event: LogData['event'], failure: string) =>
  attempt(work, { tags: ['@storage', '#auth'], event }, failure);

/** An empty string counts as no record. */
const read = async (key: string) => (await keyValue.get(key)) || null;

export const getAuthFlowType = () =>
  tryStorage(
    () => read(TYPE_KEY) as Promise<AuthEvent | null>,
    { action: 'getAuthFlowType' },
    'Failed to load auth flow type',
  );

export async function saveAuthFlowType(authEvent: AuthEvent): Promise<void> {
  const event = { action: 'setAuthFlowType' };
  await tryStorage(() => keyValue.set(TYPE_KEY, authEvent), event, 'Failed to save auth flow type');
}

/** The route from which to resume. */
export const getAuthFlowScreen = () =>
  tryStorage(
    () => read(SCREEN_KEY),
    { category: 'storage', action: 'getAuthFlowScreen' },
    'Failed to load auth flow state',
  );

export async function saveAuthFlowScreen(routeName: string): Promise<void> {
  const event = { category: 'storage', action: 'saveAuthFlowScreen' };
  await tryStorage(() => keyValue.set(SCREEN_KEY, routeName), event, 'Failed to save auth flow state');
}

export async function clearAuthFlowState(): Promise<void> {
  const event = { category: 'storage', action: 'clearAuthFlowState' };
  const clear = () => Promise.all([TYPE_KEY, SCREEN_KEY].map((key) => keyValue.remove(key)));
  await tryStorage(clear, event, 'Failed to clear auth flow state');
}

export const checkHasAuthFlow = async (): Promise<boolean> => (await getAuthFlowScreen()) !== null;
