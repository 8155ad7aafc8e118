import { type ComponentRef, useRef } from 'react';
import {
  ContentSheet,
  Icon24Camera,
  Icon24FiFolder,
  Icon24Gallery,
  PermissionPopup,
  useBottomPadding,
  useTheme,
} from '@libs/uikit-rn';
import { FilePickerItem } from './FilePickerItem';
import { type FilePickerOptions, useFilePicker } from './useFilePicker';

type FilePickerProps = FilePickerOptions & {
  allowDocuments?: boolean;
  allowCamera?: boolean;
  galleryTitle?: string;
  cameraTitle?: string;
};

/** A sheet for picking photos and documents. It opens when mounted. */
export function FilePicker({
  allowDocuments = false,
  allowCamera = true,
  galleryTitle = 'Галерея',
  cameraTitle = 'Снять фото',
  ...options
}: FilePickerProps) {
  const { colors, spaces } = useTheme();
  const iconColor = colors.g450;
  const paddingBottom = useBottomPadding(spaces[9]);
  const sheet = useRef<ComponentRef<typeof ContentSheet>>(null);
  const picker = useFilePicker(options, () => sheet.current?.close());
  return (
    <>
      <ContentSheet
        ref={sheet}
        label="Добавить файл"
        contentStyle={{ paddingBottom }}
        onClosed={picker.handleSheetClosed}
      >
        <FilePickerItem
          trailing={<Icon24Gallery color={iconColor} />}
          onPress={() => void picker.handleGalleryPress()}
        >
          {galleryTitle}
        </FilePickerItem>
        {allowDocuments && (
          <FilePickerItem
            trailing={<Icon24FiFolder color={iconColor} />}
            onPress={() => void picker.handleDocumentsPress()}
          >
            Файлы
          </FilePickerItem>
        )}
        {allowCamera && (
          <FilePickerItem
            trailing={<Icon24Camera color={iconColor} />}
            onPress={() => void picker.handleCapturePhotoPress()}
          >
            {cameraTitle}
          </FilePickerItem>
        )}
      </ContentSheet>
      {/* Outside the sheet, so that it remains when the sheet closes. */}
      <PermissionPopup
        errorState={picker.errorState}
        onAllow={picker.handleAllow}
        onDismiss={picker.handleCloseErrorPopup}
      />
    </>
  );
}
