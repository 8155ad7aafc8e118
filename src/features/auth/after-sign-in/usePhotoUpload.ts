import { useQueryClient } from '@tanstack/react-query';
import { logger } from '@core/logger';
import { getFailureMessage, GqlHttpError } from '@core/network';
import { useClient, useUploadClientImage } from '@entities/client';
import { showFailure } from '@libs/uikit-rn';
import type { FileRecord } from '@platform/files';
import { type PhotoSource, trackAuthPhotoUploadError, trackAuthPhotoUploadPassed } from './trackers';

/** Uploads the customer's photo, and tells them if that fails. Resolves to whether it worked. */
export function usePhotoUpload() {
  const cache = useQueryClient();
  const { mutateAsync } = useUploadClientImage();

  return async (file: FileRecord, source: PhotoSource): Promise<boolean> => {
    try {
      await mutateAsync({ file });
    } catch (error) {
      showFailure('Не удалось загрузить фото');
      logger.error(
        { error, tags: ['#auth'], event: { action: 'uploadClientImage' } },
        'Error upload photo on registration',
      );
      const status = error instanceof GqlHttpError ? error.code : 0;
      trackAuthPhotoUploadError(source, status, getFailureMessage(error) ?? '');
      return false;
    }
    trackAuthPhotoUploadPassed(source);
    await cache.invalidateQueries({ queryKey: useClient.getKey() });
    return true;
  };
}
