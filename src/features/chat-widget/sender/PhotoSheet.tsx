import type { ReactNode } from 'react';
import { logger } from '@core/logger';
import { ImageCrop } from '@libs/files';
import { Icon24Camera, Icon24Gallery } from '@libs/uikit-rn';
import { ActionSheet } from '../ActionSheet';
import type { ChatHandlers } from '../core';
import { parsePhotos, type PickedFile } from './pickedPhotos';

type PhotoSheetProps = {
  onPicked: (photos: PickedFile[]) => void;
  onPermissionError: ChatHandlers['permissionErrorHandler'];
  /** Receives a function that opens the sheet. */
  children: (open: () => void) => ReactNode;
};

const request = { multiple: true, maxFiles: 10 };

/** Lets the customer pick or take photos. It stays open until there is one. */
export function PhotoSheet({ onPicked, onPermissionError, children }: PhotoSheetProps) {
  const pickFrom =
    (source: 'gallery' | 'camera', launch: typeof ImageCrop.launchCamera<typeof request>) =>
    async (close: () => void) => {
      const picked = await launch(logger, request, () => {
        close();
        onPermissionError(source);
      });
      if (!picked) return;
      close();
      onPicked(parsePhotos(picked));
    };
  const pick = pickFrom('gallery', ImageCrop.launchImageLibrary);
  const take = pickFrom('camera', ImageCrop.launchCamera);
  return (
    <ActionSheet
      name="chat/photos"
      label="Фото"
      actions={[
        { title: 'Выбрать фото', Icon: Icon24Gallery, onPress: (close) => void pick(close) },
        { title: 'Сделать фото', Icon: Icon24Camera, onPress: (close) => void take(close) },
      ]}
    >
      {children}
    </ActionSheet>
  );
}
