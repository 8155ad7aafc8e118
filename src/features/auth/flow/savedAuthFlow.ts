// A sign-in goes on after the code: a photo, permissions, the profile. These records let it resume after a restart.
import { logger } from '@core/logger';
import { keyValue } from '@platform/storage';

/** How the sign-in ended. */
export type AuthEvent = 'registration' | 'login';

const TYPE_KEY = 'ABANDONED_AUTH_FLOW_TYPE_VALUE';
const SCREEN_KEY = 'ABANDONED_AUTH_FLOW_SCREEN_VALUE';

type LogEvent = { action: string; category?: string };

/** The flow goes on without its records, so a failing store is only reported. */
async function attempt<Result>(
  work: () => Promise<Result>,
  event: LogEvent,
  failure: string,
): Promise<Result | null> {
  try {
    return await work();
  } catch (error) {
    logger.error({ error, tags: ['@storage', '#auth'], event }, failure);
    return null;
  }
}

/** An empty text counts as no record. */
const read = async (key: string) => (await keyValue.get(key)) || null;

export const getAuthFlowType = () =>
  attempt(
    () => read(TYPE_KEY) as Promise<AuthEvent | null>,
    { action: 'getAuthFlowType' },
    'Failed to load auth flow type',
  );

export async function saveAuthFlowType(authEvent: AuthEvent): Promise<void> {
  const event = { action: 'setAuthFlowType' };
  await attempt(() => keyValue.set(TYPE_KEY, authEvent), event, 'Failed to save auth flow type');
}

/** The route at which the flow resumes. */
export const getAuthFlowScreen = () =>
  attempt(
    () => read(SCREEN_KEY),
    { category: 'storage', action: 'getAuthFlowScreen' },
    'Failed to load auth flow state',
  );

export async function saveAuthFlowScreen(routeName: string): Promise<void> {
  const event = { category: 'storage', action: 'saveAuthFlowScreen' };
  await attempt(() => keyValue.set(SCREEN_KEY, routeName), event, 'Failed to save auth flow state');
}

export async function clearAuthFlowState(): Promise<void> {
  const event = { category: 'storage', action: 'clearAuthFlowState' };
  const clear = () => Promise.all([TYPE_KEY, SCREEN_KEY].map((key) => keyValue.remove(key)));
  await attempt(clear, event, 'Failed to clear auth flow state');
}

export const checkHasAuthFlow = async (): Promise<boolean> => (await getAuthFlowScreen()) !== null;
