import { resolveUrlWithoutProtocol } from '@core/endpoints';
import { logger } from '@core/logger';
import { getPhotoForUpload, useUploadOrderFile } from '@entities/wizard-files';
import type { SelectedFile } from '@libs/files';
import { showToast, Typography, useAnnouncement } from '@libs/uikit-rn';
import { ReviewDataContext, type ReviewFormFile } from './reviewForm';

const MAX_FILES = 10;

/** Returns a function that uploads the selected photos, as many as there is room for. */
export function useUploadFiles() {
  const form = ReviewDataContext.useRefPart();
  const change = ReviewDataContext.useChange();
  const { mutateAsync } = useUploadOrderFile();

  const send = async (photo: SelectedFile): Promise<ReviewFormFile[]> => {
    try {
      const { uploadOrderImage } = await mutateAsync({
        file: getPhotoForUpload(photo.uri),
        cityId: 'msk',
        strategy: 'UPLOAD_ORDERLESS',
        association: 'REVIEW',
      });
      const { _id, urlOriginal } = uploadOrderImage?.oFile ?? {};
      if (!_id || !urlOriginal) return [];
      const url = resolveUrlWithoutProtocol(urlOriginal);
      return [{ _id, url, urlOriginal: url }];
    } catch (error) {
      logger.error({ error, tags: ['#review'], event: { action: 'loadPhoto' } }, 'Failed to load photo');
      const isWanted = form.current.files.includes(photo);
      if (isWanted) showToast('Произошла ошибка загрузки фото');
      return [];
    }
  };

  const upload = async (photo: SelectedFile): Promise<void> => {
    const loaded = await send(photo);
    change((state) => ({
      ...state,
      files: state.files.flatMap((file) => (file === photo ? loaded : [file])),
    }));
  };

  return (picked: readonly SelectedFile[]): void => {
    const room = Math.max(0, MAX_FILES - form.current.files.length);
    if (picked.length > room) showToast(<TooManyFiles />, { design: 'danger' });
    const batch = picked.slice(0, room);
    change((state) => ({ ...state, files: [...state.files, ...batch] }));
    for (const photo of batch) void upload(photo);
  };
}

function TooManyFiles() {
  const text = `Максимальное количество файлов не должно быть больше ${MAX_FILES} шт.`;
  useAnnouncement(text);
  return (
    <Typography font="HeadingXS" color="error100">
      {text}
    </Typography>
  );
}
