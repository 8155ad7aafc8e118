// What this device stores about its push registration.
import { attempt } from '@core/logger';
import { keyValue } from '@platform/storage';
import type { PushType } from './types';

const TOKEN = 'notifications_token';
const TOKEN_FROM_ZOZ_OBTAINED = 'token_from_zoz_obtained';
const CUSTOMER = 'notifications_customer';
const switchKey = (type: PushType) => `notification_type_${type}`;
const registeredKey = (type: PushType) => `notification_registered_${type}`;

/** If the storage is full, what the services have confirmed still holds. */
const remember = (key: string, text: string) =>
  attempt(() => keyValue.set(key, text), { tags: ['@storage'] }, 'Failed to remember a push setting');

export const getStoredToken = () => keyValue.get(TOKEN);
export const saveToken = (token: string) => keyValue.set(TOKEN, token);
export const removeToken = () => keyValue.remove(TOKEN);

/** Undefined until the setting is saved for the first time. */
export async function getNotificationsStatusByTypeName(type: PushType): Promise<boolean | undefined> {
  const text = await keyValue.get(switchKey(type));
  return text === null ? undefined : text === 'on';
}
export const setNotificationsStatusByTypeName = (type: PushType, isOn: boolean) =>
  remember(switchKey(type), isOn ? 'on' : 'off');

const REMOVED = 'none';
/**
 * The token confirmed by the service for this type, or null once the service has confirmed its removal. Undefined if
 * neither is known, for example because an earlier version of the app registered the phone.
 */
export async function getRegisteredToken(type: PushType): Promise<string | null | undefined> {
  const token = await keyValue.get(registeredKey(type));
  return token === REMOVED ? null : (token ?? undefined);
}
export const setRegisteredToken = (type: PushType, token: string | null) =>
  remember(registeredKey(type), token ?? REMOVED);
export const forgetRegisteredToken = (type: PushType) => keyValue.remove(registeredKey(type));

/** The ID of the customer who signed in last. */
export const getKnownCustomer = () => keyValue.get(CUSTOMER);
export const setKnownCustomer = (id: string) => keyValue.set(CUSTOMER, id);

/** Whether the push token of the previous native app was taken over. */
export const getNotificationTokenObtainedFromZOZ = async () =>
  Boolean(await keyValue.get(TOKEN_FROM_ZOZ_OBTAINED));
export const setNotificationTokenObtainedFromZOZ = () => keyValue.set(TOKEN_FROM_ZOZ_OBTAINED, 'true');
