import { keyValue } from '@platform/storage';
import type { AppVersion, DescribeDevice, GetCarrier, GetInstallTime, GetUniqueId } from './types';

/** A browser tells little about its device, and what it says of itself is its version. */
export const describeDevice: DescribeDevice = () => ({
  system: 'web',
  platformVersion: navigator.userAgent,
  systemVersion: navigator.userAgent,
  brand: null,
  model: null,
  name: 'unknown',
});

const idKey = 'device_uid';

async function readOrMakeId() {
  const kept = await keyValue.get(idKey);
  if (kept) return kept;
  // Not `randomUUID`, which a page has only over https.
  const bytes = crypto.getRandomValues(new Uint8Array(16));
  const made = Array.from(bytes, (byte) => byte.toString(16).padStart(2, '0')).join('');
  await keyValue.set(idKey, made);
  return made;
}

let id: Promise<string> | undefined;

export const getUniqueId: GetUniqueId = () => (id ??= readOrMakeId());

export const getInstallTime: GetInstallTime = async () => undefined;

export const getCarrier: GetCarrier = async () => undefined;

export const appVersion: AppVersion = { app: null, build: null };
