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
 * For each failure, while the permission is missing and then while it is granted: how many times it calls
 * `onPermissionDenied`, shows the alert without it, is reported and is logged.
 */
it.each([
  ['take', 'E_PICKER_CANCELLED', { denied: [0, 0, 0, 0], granted: [0, 0, 0, 0] }],
  ['take', 'E_NO_CAMERA_PERMISSION', { denied: [1, 1, 0, 0], granted: [1, 0, 0, 0] }],
  ['take', undefined, { denied: [1, 1, 0, 2], granted: [0, 0, 2, 2] }],
  ['pick', 'E_PICKER_CANCELLED', { denied: [0, 0, 0, 0], granted: [0, 0, 0, 0] }],
  ['pick', 'E_NO_CAMERA_PERMISSION', { denied: [1, 1, 0, 0], granted: [1, 0, 0, 0] }],
  ['pick', 'ERR_STORAGE', { denied: [0, 0, 2, 2], granted: [0, 0, 2, 2] }],
] as const)('photos.%s fails with %s: %j', async (way, code, expected) => {
  vi.spyOn(photos, way).mockRejectedValue(failure(code));
  const logged = vi.spyOn(logger, 'error').mockReturnValue();
  const told = vi.spyOn(uikit, 'showFailure').mockReturnValue();
  const alert = vi.fn();
  vi.stubGlobal('confirm', alert);
  const onDenied = vi.fn();
  const launch = way === 'take' ? ImageCrop.launchCamera : ImageCrop.launchImageLibrary;

  for (const status of ['denied', 'granted'] as const) {
    vi.spyOn(permissions, 'check').mockResolvedValue(status);
    expect(await launch(logger, {}, onDenied)).toBeUndefined();
    expect(alert).not.toHaveBeenCalled();
    await launch(logger);
    const calls = [onDenied, alert, told, logged].map((each) => each.mock.calls.length);
    expect(calls).toEqual(expected[status]);
    for (const each of [onDenied, alert, told, logged]) each.mockClear();
  }
});
