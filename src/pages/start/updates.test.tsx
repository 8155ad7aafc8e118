import { act, fireEvent, renderHook, screen } from '@testing-library/react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { SCREENS } from '@libs/navigation';
import { monitoring } from '@platform/monitoring';
import { updates } from '@platform/updates';
import { openScreen } from '../../../tests/openScreen';
import { getCodePushMeta, removeCodePushMeta, setCodePushMeta } from './codePushMeta';
import { DownloadingCodePushScreen } from './DownloadingCodePushScreen';
import { useTrackCodePushPassed } from './trackCodePush';

const found = { hash: 'a1', size: 2048 };
const never = () => new Promise<never>(() => {});
const installs = { now: vi.fn(async () => {}), onResume: vi.fn() };
const events = vi.fn();
const wait = (ms: number) => act(() => vi.advanceTimersByTimeAsync(ms));

beforeEach(() => {
  vi.useFakeTimers();
  for (const level of ['warn', 'error'] as const) vi.spyOn(console, level).mockReturnValue(undefined); // the log hasn't started
  vi.spyOn(monitoring, 'event').mockImplementation(events.mockClear());
  vi.spyOn(updates, 'installNow').mockImplementation(installs.now.mockClear());
  vi.spyOn(updates, 'installOnResume').mockImplementation(installs.onResume.mockClear());
});
afterEach(async () => {
  vi.useRealTimers();
  await removeCodePushMeta();
});

/** Opens the first screen of a store build, with an update server that responds like this. */
async function start(room: Partial<typeof updates>) {
  vi.spyOn(updates, 'check').mockImplementation(room.check ?? (async () => found));
  vi.spyOn(updates, 'download').mockImplementation(room.download ?? (async () => {}));
  openScreen(DownloadingCodePushScreen, {
    others: (Stack) => <Stack.Screen name={SCREENS.ROOT.SPLASH_PAGE}>{() => <>splash</>}</Stack.Screen>,
  });
  await wait(0);
}
const hasPassedOn = () => screen.queryByText('splash') !== null;

it('passes on at once when there is no update', async () => {
  await start({ check: async () => null });
  expect([hasPassedOn(), events.mock.calls]).toEqual([true, []]);
});

it('installs what was loaded while the customer waited, and remembers how long it took', async () => {
  await start({
    async download(onProgress) {
      onProgress({ receivedBytes: 1, totalBytes: 3 });
      await new Promise((done) => setTimeout(done, 2000));
    },
  });
  expect(screen.getByText('33%')).toBeTruthy();
  await wait(2000);
  expect([installs.now.mock.calls.length, hasPassedOn()]).toEqual([1, false]);
  const { startDownloadingTime, endDownloadingTime, ...rest } = (await getCodePushMeta())!;
  expect([rest, endDownloadingTime! - startDownloadingTime!]).toEqual([found, 2000]);
});

it('does not restart the app of a customer who has skipped the update', async () => {
  await start({ download: () => new Promise((done) => setTimeout(done, 20_000)) });
  await wait(14_999);
  expect(screen.queryByText('В следующий раз')).toBeNull();
  await wait(1);
  fireEvent.click(screen.getByText('В следующий раз'));
  await wait(0);
  expect(hasPassedOn()).toBe(true);
  await wait(5000);
  expect([installs.now.mock.calls, installs.onResume.mock.calls]).toEqual([[], [[300]]]);
  expect(events.mock.calls).toEqual([
    ['code_push_passed', { code_push_status: 'skipped', code_push_hash: 'a1', code_push_size: 2048 }],
  ]);
  expect(await getCodePushMeta()).toBeNull();
});

it.each([
  [
    'fails',
    { download: () => Promise.reject(new Error('No space')) },
    0,
    { cancel_reason: 'No space', code_push_hash: 'a1' },
  ],
  ['never answers', { check: never }, 15_000, { cancel_reason: 'The update server does not answer' }],
])('goes on with the present version when the server %s', async (_how, room, ms, told) => {
  await start(room);
  await wait(ms);
  expect(hasPassedOn()).toBe(true);
  expect(events).toHaveBeenCalledExactlyOnceWith(
    'code_push_passed',
    expect.objectContaining({ code_push_status: 'failed', ...told }),
  );
});

it.each([
  ['success', 'a1'],
  ['failed', 'the one before'],
])('reports a %s when the app starts from "%s" after an update', async (status, running) => {
  vi.spyOn(updates, 'isRunning').mockImplementation((hash) => hash === running);
  await setCodePushMeta(found);
  renderHook(useTrackCodePushPassed);
  await wait(0);
  expect(events).toHaveBeenCalledExactlyOnceWith(
    'code_push_passed',
    expect.objectContaining({ code_push_status: status, code_push_hash: 'a1' }),
  );
});
