import { renderHook } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { logger } from '@core/logger';
import { notifications } from '@platform/notifications';
import { permissions } from '@platform/permissions';
import { photoUploader } from './photoUploader';
import { OrderMediaUploaderProvider, startNotifee, useOrderMediaUploader } from '.';

it('reacts once to a press, however often it was started', async () => {
  const tryAgain = vi.spyOn(photoUploader, 'uploadUnloadedPhotos').mockResolvedValue();
  const openSettings = vi.spyOn(permissions, 'openSettings').mockRejectedValue(new Error('No settings'));
  const logged = vi.spyOn(logger, 'error').mockReturnValue();
  const onPress = vi.spyOn(notifications, 'onPress');
  const wizardSessionFilesUpload = vi.fn();
  await startNotifee({ wizardSessionFilesUpload: vi.fn() });
  await startNotifee({ wizardSessionFilesUpload });
  tryAgain.mockClear(); // each start resumes interrupted uploads

  const press = (notificationCategory?: string, action?: string) =>
    onPress.mock.lastCall![0]({
      data: notificationCategory ? { notificationCategory, orderId: '7' } : undefined,
      action,
    });
  press('orderPhotoUploadError');
  press('orderPhotoUploadError', 'orderPhotoUploadTryAgain');
  expect(tryAgain.mock.calls).toEqual([
    [wizardSessionFilesUpload, '7'],
    [wizardSessionFilesUpload, '7'],
  ]);
  const odd = { notificationCategory: 'orderPhotoUploadError', orderId: { toString: 'x' } };
  onPress.mock.lastCall![0]({ data: odd });
  press('orderPhotoUploading');
  press();
  press('orderPhotoUploadPermissions', 'any');
  expect(openSettings).not.toHaveBeenCalled();
  press('orderPhotoUploadPermissions');
  expect([tryAgain.mock.calls.length, openSettings.mock.calls.length]).toEqual([2, 1]);
  await vi.waitFor(() => expect(logged).toHaveBeenCalledOnce());
});

it('is offered below its provider only', () => {
  const { result } = renderHook(() => useOrderMediaUploader(), { wrapper: OrderMediaUploaderProvider });
  expect(result.current).toMatchObject({ uploadMedia: expect.any(Function) });
  vi.spyOn(console, 'error').mockReturnValue();
  expect(() => renderHook(() => useOrderMediaUploader())).toThrow('Empty OrderMediaUploader');
});
