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

  const upload = async ({ uri }: SelectedFile): Promise<ReviewFormFile[]> => {
    try {
      const { uploadOrderImage } = await mutateAsync({
        file: getPhotoForUpload(uri),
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
      showToast('Произошла ошибка загрузки фото');
      return [];
    }
  };

  return async (picked: readonly SelectedFile[]): Promise<void> => {
    const { loadedFiles, unloadedFiles } = form.current;
    const room = Math.max(0, MAX_FILES - loadedFiles.length - unloadedFiles.length);
    if (picked.length > room) showToast(<TooManyFiles />, { design: 'danger' });
    const batch = picked.slice(0, room);
    change((state) => ({ ...state, unloadedFiles: [...state.unloadedFiles, ...batch] }));
    const loaded = await Promise.all(batch.map(upload));
    // Other photos may have been added or removed in the meantime, so only finish this batch.
    change((state) => ({
      ...state,
      unloadedFiles: state.unloadedFiles.filter((file) => !batch.includes(file)),
      loadedFiles: [...state.loadedFiles, ...loaded.flat()],
    }));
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
