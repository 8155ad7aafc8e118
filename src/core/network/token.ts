// The session token is kept twice, on this device and by the native host. Where they differ, the host is right.
import { secureStorage } from '@platform/secure-storage';
import { keyValue } from '@platform/storage';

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

/** What the last sign-in, renewal or sign-out left. Whatever began before it must not undo it. */
let lastChange: { token: string | null } = { token: null };

/** Writes follow each other, so that no token is stored behind its own removal. */
let lastWrite: Promise<unknown> = Promise.resolve();
function write(work: () => Promise<void>): Promise<void> {
  const written = lastWrite.then(work, work);
  lastWrite = written;
  return written;
}

/** Older versions kept the token in the clear. */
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

/** Whatever the host says, the token leaves this device. */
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

/** The token as a piece of work sees it that takes a while, like a renewal. */
export function openTokenStorage() {
  const begun = lastChange;
  return {
    getToken,
    setToken,
    /** Does nothing if the customer has signed in or out since. Gives the token that is in force then. */
    async replaceToken(next: string | null): Promise<string | null> {
      if (begun === lastChange) await (next ? setToken(next) : deleteToken());
      return lastChange.token;
    },
  };
}
