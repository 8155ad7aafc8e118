import { act, renderHook } from '@testing-library/react';
import { beforeEach, expect, it, vi } from 'vitest';
import { logger } from '@core/logger';
import { PermissionError } from '@libs/uikit-rn';
import { documents, photos, PickerError } from '@platform/files';
import { permissions, type PermissionStatus } from '@platform/permissions';
import { mediaPermissions } from '@platform/permissions/mediaPermissions';
import { useFilePicker } from './useFilePicker';

const photo = { path: 'file:///cache/1.jpg', mime: 'image/jpeg', size: 7, width: 4, height: 3 };
const selectedPhoto = { name: '1.jpg', uri: photo.path, mimeType: photo.mime, size: 7 };
const plan = { uri: 'file:///План дома.pdf', name: 'План дома.pdf', size: 9 };

const happened: unknown[] = [];
beforeEach(() => void (happened.length = 0));

/** Everything that the picker calls is recorded in `happened`. */
function openPicker() {
  const tell =
    (name: string) =>
    (...given: unknown[]) =>
      void happened.push([name, ...given]);
  const options = {
    logger,
    mimeTypes: ['application/pdf'],
    onClosed: tell('closed'),
    onSelected: tell('selected'),
    onGalleryPressed: tell('gallery'),
    onDocumentsPressed: tell('documents'),
    onCameraPressed: tell('camera'),
    onPermissionsRejected: tell('rejected'),
  };
  const { result } = renderHook(() => useFilePicker(options, tell('close')));
  return {
    press: (row: 'Gallery' | 'Documents' | 'CapturePhoto') =>
      act(() => result.current[`handle${row}Press`]()),
    sheetCloses: () => act(() => result.current.handleSheetClosed()),
    popup: () => result.current,
  };
}

it.each([
  ['Gallery', ['gallery'], ['selected', [selectedPhoto]], ['close'], ['closed']],
  ['CapturePhoto', ['camera'], ['selected', [selectedPhoto]], ['closed'], ['close']],
  [
    'Documents',
    ['documents'],
    ['closed'],
    ['close'],
    ['selected', [{ ...plan, mimeType: 'application/pdf' }]],
  ],
] as const)('%s: hands over what was picked, and reports the end once', async (row, ...expected) => {
  vi.spyOn(photos, 'pick').mockResolvedValue([photo]);
  vi.spyOn(photos, 'take').mockResolvedValue([photo]);
  vi.spyOn(documents, 'pick').mockResolvedValue([{ ...plan, type: 'application/pdf' }]);
  const { press, sheetCloses } = openPicker();
  await press(row);
  sheetCloses();
  expect(happened).toEqual(expected);
});

it('stays open when nothing was picked', async () => {
  const cancelled = new PickerError('E_PICKER_CANCELLED');
  for (const [room, method] of [
    [photos, 'pick'],
    [photos, 'take'],
    [documents, 'pick'],
  ] as const)
    vi.spyOn(room as typeof photos, method as 'pick').mockRejectedValue(cancelled);
  const { press } = openPicker();
  await press('Gallery');
  await press('CapturePhoto');
  await press('Documents');
  expect(happened).toEqual([['gallery'], ['camera'], ['documents']]);
});

it.each<[PermissionStatus[], boolean, keyof typeof PermissionError]>([
  [['granted', 'denied'], true, 'none'],
  [['denied', 'denied'], false, 'none'],
  [['granted', 'blocked'], false, 'docs'],
])('with %j for images and videos: opens the documents %s, popup %s', async (answers, opens, popupKind) => {
  vi.spyOn(permissions, 'askForMedia').mockResolvedValue(answers);
  const pick = vi.spyOn(documents, 'pick').mockResolvedValue([]);
  const { press, popup } = openPicker();
  await press('Documents');
  expect(pick).toHaveBeenCalledTimes(opens ? 1 : 0);
  expect(popup().errorState).toBe(PermissionError[popupKind]);
  expect(happened).toContainEqual(popupKind === 'none' ? ['documents'] : ['rejected', 'docs']);
});

it('asks Android before version 13 for one permission instead of two', () => {
  expect([32, 33].map((level) => mediaPermissions(level).length)).toEqual([1, 2]);
});

it('ends only after the popup about the refused camera is closed', async () => {
  vi.spyOn(photos, 'take').mockRejectedValue(new PickerError('E_NO_CAMERA_PERMISSION'));
  const { press, sheetCloses, popup } = openPicker();
  await press('CapturePhoto');
  sheetCloses();
  expect(happened).toEqual([['camera'], ['rejected', 'camera'], ['close']]);
  expect(popup().errorState).toBe(PermissionError.camera);

  act(() => popup().handleCloseErrorPopup());
  expect(popup().errorState).toBe(PermissionError.none);
  expect(happened.at(-1)).toEqual(['closed']);
});

it('ends when the settings are opened, and logs if they cannot be', async () => {
  const logged = vi.spyOn(logger, 'error').mockReturnValue();
  const { popup } = openPicker();
  await act(async () => popup().handleAllow());
  expect(happened).toEqual([['closed']]);
  expect(logged.mock.calls.map(([, message]) => message)).toEqual([
    'FilePicker: Failed to open App Permissions Settings',
  ]);
});
