import { beforeEach, expect, it, vi } from 'vitest';
import { secureStorage } from '@platform/secure-storage';
import { keyValue } from '@platform/storage';
import { init } from './init';
import { deleteToken, getToken, setToken } from './token';

const KEY = 'STORAGE_TOKEN';
const logger = { debug() {}, info() {}, warn() {}, error() {} };
const host = {
  getNativeToken: vi.fn<() => Promise<string | null>>(),
  setNativeToken: vi.fn<(token: string) => Promise<void>>(),
  deleteNativeToken: vi.fn<() => void>(),
};
function waiting<Value = void>() {
  let finish!: (value: Value) => void;
  return [new Promise<Value>((resolve) => (finish = resolve)), finish] as const;
}
const hostHas = (token: string | null) => host.getNativeToken.mockResolvedValue(token);

beforeEach(async () => {
  init({ logger });
  await deleteToken();
  hostHas(null);
  host.setNativeToken.mockResolvedValue();
  init({ logger, nativeTokenService: host });
  return () => init({ logger });
});

it.each([
  { ofHost: null, ofDevice: null, token: null },
  { ofHost: null, ofDevice: 'a', token: 'a' },
  { ofHost: '', ofDevice: 'a', token: 'a' },
  { ofHost: 'a', ofDevice: 'a', token: 'a' },
  { ofHost: 'b', ofDevice: 'a', token: 'b' },
  { ofHost: 'b', ofDevice: null, token: 'b' },
])('host $ofHost, device $ofDevice: $token', async ({ ofHost, ofDevice, token }) => {
  hostHas(ofHost);
  if (ofDevice) await secureStorage.set(KEY, ofDevice);
  expect([await getToken(), await secureStorage.get(KEY)]).toEqual([token, token]);
});

it('moves the plain token of an older version out of sight, once', async () => {
  await keyValue.set(KEY, 'old');
  expect(await Promise.all([getToken(), getToken()])).toEqual(['old', 'old']);
  expect([await keyValue.get(KEY), await secureStorage.get(KEY)]).toEqual([null, 'old']);
});

it('asks the slow keychain once, and not before a sign-out has ended', async () => {
  await secureStorage.set(KEY, 'a');
  const read = vi.spyOn(secureStorage, 'get');
  expect(await Promise.all([getToken(), getToken()])).toEqual(['a', 'a']);
  expect(read).toHaveBeenCalledOnce();
  const signedOut = deleteToken();
  expect(await getToken()).toBeNull();
  await signedOut;
});

it('takes no text for a token that no header takes', async () => {
  hostHas('жетон');
  await secureStorage.set(KEY, 'a\nb');
  expect(await getToken()).toBeNull();
});

const breakKeychain = () =>
  (['get', 'set', 'remove'] as const).map((call) =>
    vi.spyOn(secureStorage, call).mockRejectedValue(new Error('broken')),
  );

it('lets customers sign in and out without a keychain that fails, until that works again', async () => {
  vi.useFakeTimers();
  const warn = vi.fn();
  init({ logger: { ...logger, warn }, nativeTokenService: host });
  const broken = breakKeychain();
  const first = getToken();
  await vi.advanceTimersByTimeAsync(1000);
  expect([await first, await getToken()]).toEqual([null, null]);
  expect([broken[0]!.mock.calls.length, warn.mock.calls.length]).toEqual([4, 1]);
  await setToken('a');
  expect(await getToken()).toBe('a');
  await deleteToken();
  expect(await getToken()).toBeNull();
  hostHas('b');
  expect(await getToken()).toBe('b');

  for (const call of broken) call.mockRestore();
  await setToken('c');
  expect(await secureStorage.get(KEY)).toBe('c');
  vi.useRealTimers();
});

it('finds the session of a keychain that needs a moment, or of a phone that is unlocked later', async () => {
  await secureStorage.set(KEY, 'a');
  const read = vi.spyOn(secureStorage, 'get').mockRejectedValueOnce(new Error('busy'));
  expect(await getToken()).toBe('a');

  await deleteToken();
  await secureStorage.set(KEY, 'a');
  vi.spyOn(secureStorage, 'isLocked').mockReturnValue(true);
  read.mockRejectedValueOnce(new Error('locked'));
  await expect(getToken()).rejects.toThrow('locked');
  expect(await getToken()).toBe('a');
});

it('signs out on the device even if the host fails, and tells of it', async () => {
  await setToken('a');
  hostHas('a');
  await keyValue.set(KEY, 'old');
  const fail = () => {
    throw new Error('No host');
  };
  host.deleteNativeToken.mockImplementationOnce(fail).mockImplementationOnce(fail);
  await expect(deleteToken()).rejects.toThrow('No host');
  expect(await getToken()).toBeNull();
  await expect(deleteToken()).rejects.toThrow('No host');
  expect(await getToken()).toBeNull();
});

it('keeps the token on the device when the host refuses it, and tells of it', async () => {
  host.setNativeToken.mockRejectedValueOnce(new Error('No JWT'));
  await expect(setToken('a')).rejects.toThrow('No JWT');
  expect([await getToken(), await secureStorage.get(KEY)]).toEqual(['a', 'a']);
});

it('does not bring back the token of a customer who signs out while it is read', async () => {
  const [answered, answer] = waiting<string>();
  host.getNativeToken.mockReturnValue(answered);
  const read = getToken();
  await deleteToken();
  answer('a');
  expect([await read, await secureStorage.get(KEY)]).toEqual([null, null]);
});

it('does not store a token behind its own removal', async () => {
  hostHas('a');
  const [stored, finish] = waiting();
  const set = secureStorage.set.bind(secureStorage);
  const slowSet = vi.spyOn(secureStorage, 'set').mockImplementation(async (...given) => {
    await stored;
    await set(...given);
  });
  const read = getToken();
  await expect.poll(() => slowSet).toHaveBeenCalled();
  const signedOut = deleteToken();
  finish();
  await signedOut;
  expect([await read, await secureStorage.get(KEY)]).toEqual([null, null]);
});
