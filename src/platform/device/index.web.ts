import { makeRandomId } from '../random-id';
import { keyValue } from '../storage';
import type { AppVersion, DescribeDevice, GetCarrier, GetInstallTime, GetUniqueId } from './types';

/** Browsers reveal little about the device, so the user agent stands in for the version. */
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
  const made = makeRandomId();
  await keyValue.set(idKey, made);
  return made;
}

let id: Promise<string> | undefined;

export const getUniqueId: GetUniqueId = () => (id ??= readOrMakeId());

export const getInstallTime: GetInstallTime = async () => undefined;

export const getCarrier: GetCarrier = async () => undefined;

export const appVersion: AppVersion = { app: null, build: null };
