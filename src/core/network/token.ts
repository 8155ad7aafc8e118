// The session token is kept twice, on this device and by the native host. Where they differ, the host is right.
import { secureStorage } from '@platform/secure-storage';
import { keyValue } from '@platform/storage';
import { takeTurns } from '../takeTurns';

export type NativeTokenService = {
  getNativeToken(): Promise<string | null>;
  setNativeToken(token: string): Promise<void>;
  deleteNativeToken(): void;
};

const KEY = 'STORAGE_TOKEN';

let host: NativeTokenService | undefined;

export function setNativeTokenService(service: NativeTokenService): void {
  host = service;
}

/** The result of the last sign-in, renewal or sign-out. Work that began before it must not undo it. */
let lastChange: { token: string | null } = { token: null };

/** Writes take turns, so that no token is stored after its own removal. */
const write = takeTurns();

/** Older versions stored the token unencrypted. */
const moveOldToken = () =>
  write(async () => {
    const old = await keyValue.get(KEY);
    if (old && !(await secureStorage.get(KEY))) await secureStorage.set(KEY, old);
    await keyValue.remove(KEY);
  });

async function readDevice(): Promise<string | null> {
  if (await keyValue.get(KEY)) await moveOldToken();
  return secureStorage.get(KEY);
}

export async function getToken(): Promise<string | null> {
  const begun = lastChange;
  const [ofHost, stored] = await Promise.all([host?.getNativeToken(), readDevice()]);
  if (begun === lastChange && ofHost && ofHost !== stored)
    await write(async () => {
      if (begun === lastChange) await secureStorage.set(KEY, ofHost);
    });
  return begun === lastChange ? ofHost || stored : lastChange.token;
}

export async function setToken(token: string): Promise<void> {
  lastChange = { token };
  await Promise.all([write(() => secureStorage.set(KEY, token)), host?.setNativeToken(token)]);
}

/** Removes the token from this device even if the host fails. */
export async function deleteToken(): Promise<void> {
  lastChange = { token: null };
  try {
    host?.deleteNativeToken();
  } finally {
    await write(async () => {
      await keyValue.remove(KEY);
      await secureStorage.remove(KEY);
    });
  }
}

/** For work that takes a while, like a renewal: it notices when the customer signs in or out meanwhile. */
export function openTokenStorage() {
  const begun = lastChange;
  return {
    getToken,
    setToken,
    /** Changes nothing if the customer has signed in or out since. Resolves to the token that is valid then. */
    async replaceToken(next: string | null): Promise<string | null> {
      if (begun === lastChange) await (next ? setToken(next) : deleteToken());
      return lastChange.token;
    },
  };
}
