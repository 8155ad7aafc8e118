import { useRef, useState } from 'react';
import type { Logger } from '@core/logger';
import { PermissionError, type PermissionErrorState } from '@libs/uikit-rn';
import { documents, type PickedDocument } from '@platform/files';
import { permissions } from '@platform/permissions';
import { ImageCrop } from './ImageCrop';
import { imagesToPickedFiles, type SelectedFile } from './pickedFiles';

type PermissionKind = 'gallery' | 'docs' | 'camera';

export type FilePickerOptions = {
  logger: Logger;
  allowMultiple?: boolean;
  /** The MIME types of documents to allow. An empty list allows all. */
  mimeTypes: string[];
  /** Lets the customer choose which part of the photo to keep. */
  cropping?: boolean;
  /** Called once, when the picker has finished and its screen can be removed. */
  onClosed: () => void;
  onSelected: (files: SelectedFile[]) => void;
  onGalleryPressed?: () => void;
  onDocumentsPressed?: () => void;
  onCameraPressed?: () => void;
  onPermissionsRejected?: (kind: PermissionKind) => void;
};

/** The actions of the sheet's rows, and the popup about a missing permission. */
export function useFilePicker(
  {
    logger,
    allowMultiple,
    mimeTypes,
    cropping = false,
    onClosed,
    onSelected,
    onGalleryPressed,
    onDocumentsPressed,
    onCameraPressed,
    onPermissionsRejected,
  }: FilePickerOptions,
  closeSheet: () => void,
) {
  const [errorState, setErrorState] = useState<PermissionErrorState>(PermissionError.none);
  const progress = useRef({ isSheetClosed: false, isFinished: false });

  const finish = () => {
    if (progress.current.isFinished) return;
    progress.current.isFinished = true;
    onClosed();
  };
  const reject = (kind: PermissionKind) => {
    onPermissionsRejected?.(kind);
    setErrorState(PermissionError[kind]);
  };
  const checkPermissions = async (kind: PermissionKind) => {
    const answers = await permissions.askForMedia();
    if (answers.includes('blocked')) {
      reject(kind);
      return false;
    }
    return answers.length === 0 || answers.includes('granted');
  };

  const handleGalleryPress = async () => {
    onGalleryPressed?.();
    if (!(await checkPermissions('gallery'))) return;
    const options = { mediaType: 'photo', multiple: allowMultiple, cropping } as const;
    const picked = await ImageCrop.launchImageLibrary(logger, options, () => reject('gallery'));
    if (!picked) return;
    onSelected(imagesToPickedFiles(picked));
    closeSheet();
  };

  const handleDocumentsPress = async () => {
    onDocumentsPressed?.();
    if (!(await checkPermissions('docs'))) return;
    let picked: PickedDocument[];
    try {
      picked = await documents.pick({ multiple: allowMultiple, mimeTypes });
    } catch {
      return; // usually cancelled: the sheet stays open for another try
    }
    if (picked.length > 0) {
      finish();
      closeSheet();
    }
    onSelected(picked.map(({ type, ...file }) => ({ ...file, mimeType: type })));
  };

  const handleCapturePhotoPress = async () => {
    onCameraPressed?.();
    const picked = await ImageCrop.launchCamera(logger, { multiple: allowMultiple, cropping }, () => {
      reject('camera');
      closeSheet();
    });
    if (!picked) return;
    onSelected(imagesToPickedFiles(picked));
    finish();
    closeSheet();
  };

  /** Called however the sheet is closed: by a swipe, a tap outside it, or from here. */
  const handleSheetClosed = () => {
    progress.current.isSheetClosed = true;
    if (errorState === PermissionError.none) finish();
  };

  const handleAllow = () => {
    permissions
      .openSettings()
      .catch((error: unknown) =>
        logger.error(
          { tags: ['@device'], error, event: { action: 'openSettings' } },
          'FilePicker: Failed to open App Permissions Settings',
        ),
      );
    finish();
  };

  const handleCloseErrorPopup = () => {
    setErrorState(PermissionError.none);
    // The sheet has closed, but the picker's empty screen would still cover the app.
    if (progress.current.isSheetClosed) finish();
  };

  return {
    errorState,
    handleGalleryPress,
    handleDocumentsPress,
    handleCapturePhotoPress,
    handleSheetClosed,
    handleAllow,
    handleCloseErrorPopup,
  };
}
