// The session token is stored twice: on this device and by the native host. If they differ, the host is right.
import { secureStorage } from '@platform/secure-storage';
import { keyValue } from '@platform/storage';
import { takeTurns } from '../takeTurns';
import { wait } from '../waiting';
import { coreLogger } from './coreLogger';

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

/**
 * Each sign-in, renewal and sign-out starts a new session, which work that started earlier must not undo. It
 * remembers its token, because a phone's keychain is slow to read.
 */
let session: { token: string | null } = { token: null };

/** Access to the device's copy is sequential, so that no token is stored or read after it was deleted. */
const inTurn = takeTurns();

/** Headers accept nothing else, so every request would fail with such a token. */
const asToken = (text: string | null | undefined): string | null =>
  text && /^[\x21-\x7e]+$/.test(text) ? text : null;

/** A token that the host failed to delete. The customer has signed out all the same. */
let leftInHost: string | null = null;

async function readHost(): Promise<string | null> {
  const token = asToken(await host?.getNativeToken());
  return token === leftInHost ? null : token;
}

/**
 * On some phones the keychain never works. Customers can still sign in there until the app closes. Nothing is read
 * from the keychain until it has stored something successfully.
 */
let isKeychainBroken = false;

function goWithoutKeychain(error: unknown): null {
  isKeychainBroken = true;
  coreLogger.warn(
    { error, tags: ['@storage', '#auth'], event: { action: 'keychain' } },
    'The keychain fails',
  );
  return null;
}

async function store(token: string): Promise<void> {
  try {
    await secureStorage.set(KEY, token);
    isKeychainBroken = false;
  } catch (error) {
    goWithoutKeychain(error);
  }
}

async function readDevice(): Promise<string | null> {
  const old = await keyValue.get(KEY); // older versions stored the token unencrypted
  if (old) {
    if (!(await secureStorage.get(KEY))) await secureStorage.set(KEY, old);
    await keyValue.remove(KEY);
  }
  return secureStorage.get(KEY);
}

async function readPatiently(tries = 4): Promise<string | null> {
  if (isKeychainBroken) return null;
  try {
    return asToken(await readDevice());
  } catch (error) {
    if (secureStorage.isLocked(error)) throw error; // the session still exists, and is found once the phone is unlocked
    if (tries === 1) return goWithoutKeychain(error);
    await wait(300);
    return readPatiently(tries - 1);
  }
}

export async function getToken(): Promise<string | null> {
  const begun = session;
  const [ofHost, stored] = await Promise.all([
    readHost(),
    begun.token ?? inTurn(async () => (begun.token ??= await readPatiently())),
  ]);
  if (ofHost && ofHost !== stored)
    await inTurn(async () => {
      if (begun !== session) return;
      await store(ofHost);
      begun.token = ofHost;
    });
  return begun === session ? ofHost || stored : session.token;
}

export async function setToken(token: string): Promise<void> {
  session = { token };
  await Promise.all([inTurn(() => store(token)), host?.setNativeToken(token)]);
}

/** Deletes the token from this device even if the host fails. */
export async function deleteToken(): Promise<void> {
  leftInHost = session.token ?? leftInHost;
  session = { token: null };
  try {
    host?.deleteNativeToken();
    leftInHost = null;
  } finally {
    await inTurn(() =>
      Promise.all([keyValue.remove(KEY), secureStorage.remove(KEY).catch(goWithoutKeychain)]),
    );
  }
}

/** For slow work such as a renewal: notices when the customer signs in or out in the meantime. */
export function openTokenStorage() {
  const begun = session;
  return {
    getToken,
    setToken,
    /** Does nothing if the customer has signed in or out since. Resolves to the token that is valid now. */
    async replaceToken(next: string | null): Promise<string | null> {
      if (begun === session) await (next ? setToken(next) : deleteToken());
      return session.token;
    },
  };
}
