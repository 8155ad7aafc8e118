import { memo } from 'react';
import { FilePickerScreen, type SelectedFile } from '@libs/files';
import { useOwnSheet } from '@libs/navigation';
import { AttachFiles } from '@libs/uikit-rn';
import { FILE_TYPE_ENUMS } from '../../model';
import type { WidgetOf } from '../questionWidget';

type NewFileProps = Pick<WidgetOf<'File'>, 'allowedFormats' | 'fileTypes' | 'analyticsAction'> & {
  onItemsSelected: (files: SelectedFile[]) => void;
};

/** The tile that adds files, with its file picker. */
export const NewFile = memo(function NewFile({
  allowedFormats,
  fileTypes,
  onItemsSelected,
  analyticsAction,
}: NewFileProps) {
  const picker = useOwnSheet('dropdown/filePicker');
  const tellOfPress = (file_type: 'photo' | 'document') => () =>
    analyticsAction({ name: 'wizard_upload_file_clicked', file_type });
  return (
    <>
      <AttachFiles type="plus" backgroundMode="white" helpText={'Фото\nили файл'} onPress={picker.open} />
      <FilePickerScreen
        name={picker.name}
        allowMultiple
        allowDocuments={Boolean(fileTypes?.includes(FILE_TYPE_ENUMS.DOCUMENT))}
        mimeTypes={allowedFormats ?? []}
        onSelected={onItemsSelected}
        onGalleryPressed={tellOfPress('photo')}
        onDocumentsPressed={tellOfPress('document')}
        onPermissionsRejected={(kind) =>
          analyticsAction({
            name: 'wizard_upload_file_error',
            error_type: 'client_error',
            error_message: `Нет разрешения к ${kind}`,
            file_type: kind === 'docs' ? 'document' : 'photo',
          })
        }
      />
    </>
  );
});
