import { expect, it, vi } from 'vitest';
import { logger } from '@core/logger';
import * as uikit from '@libs/uikit-rn';
import { photos } from '@platform/files';
import { permissions } from '@platform/permissions';
import { setCropper } from './cropPhoto';
import { ImageCrop } from './ImageCrop';

const jpeg = { path: 'file:///1.jpg', mime: 'image/jpeg', size: 7, width: 4, height: 3 };
const png = { path: 'file:///2.png', mime: 'image/png', size: 7, width: 4, height: 3 };

it('crops a single photo to 3 : 4, and never crops several', async () => {
  const crop = vi.fn(async () => jpeg);
  setCropper(crop);
  vi.spyOn(photos, 'pick').mockResolvedValue([png]);
  vi.spyOn(photos, 'toJpeg').mockResolvedValue(jpeg);
  expect(await ImageCrop.launchImageLibrary(logger, { cropping: true })).toBe(jpeg);
  expect(crop).toHaveBeenCalledExactlyOnceWith(
    png,
    expect.objectContaining({ width: 1002, height: 1336, cropperChooseText: 'Сохранить' }),
  );
  expect(await ImageCrop.launchImageLibrary(logger, { cropping: true, multiple: true })).toEqual([jpeg]);
  expect(crop).toHaveBeenCalledOnce();
});

const failure = (code?: string) => Object.assign(new Error('failed'), { code });

/**
 * For each failure: how many times it calls `onPermissionDenied`, shows the alert without it, and is reported and
 * logged.
 */
it.each([
  ['take', 'E_PICKER_CANCELLED', { denied: 0, alerts: 0, failures: 0 }],
  ['take', 'E_NO_CAMERA_PERMISSION', { denied: 1, alerts: 1, failures: 0 }],
  ['take', undefined, { denied: 0, alerts: 0, failures: 1 }],
  ['pick', 'E_PICKER_CANCELLED', { denied: 0, alerts: 0, failures: 0 }],
  ['pick', 'E_NO_CAMERA_PERMISSION', { denied: 1, alerts: 1, failures: 0 }],
  ['pick', 'ERR_STORAGE', { denied: 0, alerts: 0, failures: 1 }],
] as const)('photos.%s fails with %s: %j', async (way, code, expected) => {
  vi.spyOn(photos, way).mockRejectedValue(failure(code));
  const logged = vi.spyOn(logger, 'error').mockReturnValue();
  const told = vi.spyOn(uikit, 'showFailure').mockReturnValue();
  const alert = vi.fn();
  vi.stubGlobal('confirm', alert);
  const check = vi.spyOn(permissions, 'check').mockResolvedValue('denied');
  const onDenied = vi.fn();
  const launch = way === 'take' ? ImageCrop.launchCamera : ImageCrop.launchImageLibrary;

  expect(await launch(logger, {}, onDenied)).toBeUndefined();
  expect(onDenied).toHaveBeenCalledTimes(expected.denied);
  expect([logged.mock.calls.length, told.mock.calls.length]).toEqual([expected.failures, expected.failures]);
  expect(alert).not.toHaveBeenCalled();

  await launch(logger);
  expect(alert).toHaveBeenCalledTimes(expected.alerts);
  check.mockResolvedValue('granted');
  await launch(logger);
  expect(alert).toHaveBeenCalledTimes(expected.alerts);
});
