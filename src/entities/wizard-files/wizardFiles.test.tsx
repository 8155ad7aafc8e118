import { act, renderHook } from '@testing-library/react';
import { expect, it } from 'vitest';
import { attachFile } from '../../../stand/files/filesAnswers';
import { withStand } from '../../../tests/withStand';
import {
  getPhotoForUpload,
  selectUnloadedPhotos,
  useUploadOrderFile,
  useWizardSessionFilesEndpoints,
} from '.';

const session = { sessionId: 'session-812', domain: 'UK' } as const;

it('works on the files of its session, or of the one that a call names', async () => {
  const { stand, world, wrapper } = withStand();
  for (const name of ['1.jpg', '2.jpg']) attachFile(world, session.sessionId, { url: `file:///${name}` });
  const { result } = renderHook(
    () => ({ own: useWizardSessionFilesEndpoints(session), any: useWizardSessionFilesEndpoints({}) }),
    { wrapper },
  );
  const { own, any } = result.current;
  const [files, again] = await Promise.all([own.sessionFilesList(), any.sessionFilesList(session)]);
  expect(files.map(({ name }) => name)).toEqual(['1.jpg', '2.jpg']);
  expect([again, stand.received.requests.length]).toEqual([files, 1]); // one request for both

  await act(() => own.sessionFilesUpload([{ uuid: files[0]!.uuid, ofileId: '9', url: '//stand/1.jpg' }]));
  await act(async () => own.sessionFilesDelete(files[1]!.uuid!));
  await expect
    .poll(() => world.sessionFiles)
    .toEqual([expect.objectContaining({ url: '//stand/1.jpg', ofileId: '9' })]);

  const missing = 'SessionID and Domain must be specified';
  expect(() => any.sessionFilesList({ ...session, sessionId: '' })).toThrow(missing);
  expect(() => own.sessionFilesDelete('1', { domain: undefined })).toThrow(missing);
});

it('sends a photo that belongs to no order yet', async () => {
  const { stand, wrapper } = withStand();
  const { result } = renderHook(() => useUploadOrderFile(), { wrapper });
  const place = { cityId: 'msk', strategy: 'UPLOAD_ORDERLESS', association: 'REVIEW' } as const;
  const file = new File(['photo'], 'IMG_1.jpg', { type: 'image/jpeg' });
  const { uploadOrderImage } = await act(() => result.current.mutateAsync({ ...place, file }));
  expect(uploadOrderImage?.oFile?.urlOriginal).toMatch(/IMG_1.jpg$/);
  expect(stand.received.requests).toMatchObject([{ variables: place, files: ['file'] }]);
});

it.each([
  ['file:///cache/IMG_1.jpg', 'IMG_1.jpg', 'image/jpeg'],
  ['content://media/external/1000', '1000', 'image/*'],
])('describes the file at %s', (uri, name, type) => {
  expect(getPhotoForUpload(uri)).toEqual({ uri, name, type });
});

it('lists the photos that the server waits for', () => {
  const ordersWithUnuploadedFiles = [
    { orderId: null, unuploadedFiles: [{ url: 'a' }] },
    { orderId: '812', unuploadedFiles: [{ url: 'b' }, { url: null }] },
    { orderId: '813', unuploadedFiles: null },
  ];
  expect(selectUnloadedPhotos({ getClientUnuploadedFiles: { ordersWithUnuploadedFiles } })).toEqual([
    { orderId: 812, url: 'b' },
    { orderId: 812, url: '' },
  ]);
  expect(selectUnloadedPhotos({ getClientUnuploadedFiles: null })).toEqual([]);
});
