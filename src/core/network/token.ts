// The session token is kept twice, on this device and by the native host. Where they differ, the host is right.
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
 * Each sign-in, renewal and sign-out begins a new one, and work that began before must not undo it. It remembers its
 * token, because a phone's keychain takes a while for each read.
 */
let session: { token: string | null } = { token: null };

/** What is done to the device's copy takes turns, so that no token is stored or found behind its own removal. */
const inTurn = takeTurns();

/** No header takes anything else, so with such a text every request would fail. */
const asToken = (text: string | null | undefined): string | null =>
  text && /^[\x21-\x7e]+$/.test(text) ? text : null;

/** A token that the host has failed to delete: the customer has signed out all the same. */
let leftInHost: string | null = null;

async function readHost(): Promise<string | null> {
  const token = asToken(await host?.getNativeToken());
  return token === leftInHost ? null : token;
}

/**
 * Some phones' keychains fail for good. Customers can still sign in there, for as long as the app runs. Nothing is read
 * from such a keychain until it has stored something again.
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
    if (secureStorage.isLocked(error)) throw error; // the session is still there, and found once the phone is unlocked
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

/** Removes the token from this device even if the host fails. */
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

/** For work that takes a while, like a renewal: it notices when the customer signs in or out meanwhile. */
export function openTokenStorage() {
  const begun = session;
  return {
    getToken,
    setToken,
    /** Changes nothing if the customer has signed in or out since. Resolves to the token that is valid then. */
    async replaceToken(next: string | null): Promise<string | null> {
      if (begun === session) await (next ? setToken(next) : deleteToken());
      return session.token;
    },
  };
}
