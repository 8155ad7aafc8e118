import { beforeEach, expect, it, vi } from 'vitest';
import { logger } from '@core/logger';
import { attribution } from '@platform/attribution';
import { keyValue } from '@platform/storage';
import { tracking } from '@platform/tracking';
import { getAdvertisingIDs, getAppsFlyerUid } from '.';

const warn = vi.fn();
beforeEach(async () => {
  await keyValue.clear(); // other modules also use the ID
  vi.spyOn(logger, 'warn').mockImplementation(warn.mockClear());
});

it('asks the attribution kit until it gives a uid', async () => {
  const getUid = vi.spyOn(attribution, 'getUid').mockRejectedValueOnce(new Error('Not ready'));
  expect(await getAppsFlyerUid()).toBe('');
  expect(warn).toHaveBeenCalledOnce();
  getUid.mockResolvedValue('uid');
  expect([await getAppsFlyerUid(), await getAppsFlyerUid()]).toEqual(['uid', 'uid']);
  expect(getUid).toHaveBeenCalledTimes(2);
});

it('names a phone to advertisers as far as it can', async () => {
  vi.spyOn(attribution, 'getUid').mockResolvedValue('uid');
  const getAdvertisingId = vi.spyOn(tracking, 'getAdvertisingId').mockImplementation(() => {
    throw new Error('No service');
  });
  expect(await getAdvertisingIDs()).toEqual({ idfa: '', advertisingId: '', appsflyerId: 'uid' });
  expect([getAdvertisingId.mock.calls.length, warn.mock.calls.length]).toEqual([3, 2]);
});
