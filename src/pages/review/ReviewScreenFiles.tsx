import { useMemo } from 'react';
import { View } from 'react-native';
import { FilePickerScreen } from '@libs/files';
import {
  buildSharedGalleryPreviewImage,
  SCREENS,
  useOwnSheet,
  useVeltoNavigation,
  useVeltoRoute,
} from '@libs/navigation';
import { AttachFiles, Button, createStyleSheet, Icon24Clip, useStyleSheet, useTheme } from '@libs/uikit-rn';
import { markSensitive } from '@platform/monitoring';
import { ReviewDataContext, type ReviewFormFile } from './reviewForm';
import { useUploadFiles } from './useUploadFiles';

/** The photos of the review. */
export function ReviewScreenFiles() {
  const picker = useOwnSheet('dropdown/filePicker');
  const uploadFiles = useUploadFiles();
  const hasFiles = ReviewDataContext.usePart(
    (form) => form.isFilled && form.loadedFiles.length + form.unloadedFiles.length > 0,
  );
  return (
    <>
      {hasFiles ? <FilesContainer addNewFile={picker.open} /> : <AddPhotoButton addNewFile={picker.open} />}
      <FilePickerScreen
        name={picker.name}
        allowMultiple
        mimeTypes={[]}
        onSelected={(files) => void uploadFiles(files)}
      />
    </>
  );
}

type AddPhotoProps = { addNewFile: () => void };

function AddPhotoButton({ addNewFile }: AddPhotoProps) {
  const { g450 } = useTheme().colors;
  const isFilled = ReviewDataContext.usePart((form) => form.isFilled);
  return (
    <Button
      color="g200"
      leading={<Icon24Clip color={g450} />}
      disabled={!isFilled}
      onPress={addNewFile}
      style={useStyleSheet(sheet).add}
    >
      Добавить фото
    </Button>
  );
}

function FilesContainer({ addNewFile }: AddPhotoProps) {
  const styles = useStyleSheet(sheet);
  const { key: routeKey } = useVeltoRoute();
  const { navigate } = useVeltoNavigation();
  const loadedFiles = ReviewDataContext.usePart((form) => form.loadedFiles);
  const unloadedFiles = ReviewDataContext.usePart((form) => form.unloadedFiles);
  const change = ReviewDataContext.useChange();
  // A new component would reload the photos.
  const PreviewImage = useMemo(() => buildSharedGalleryPreviewImage({ routeKey }), [routeKey]);

  const open = (initialIndex: number) =>
    navigate(SCREENS.ROOT.GALLERY_FULLSCREEN, {
      initialIndex,
      images: loadedFiles.map(({ _id, urlOriginal }) => ({ id: _id, url: urlOriginal })),
    });
  const remove = ({ _id }: ReviewFormFile) =>
    change((form) => ({ ...form, loadedFiles: form.loadedFiles.filter((file) => file._id !== _id) }));
  return (
    <View style={styles.files}>
      <View style={styles.file}>
        <AttachFiles type="plus" backgroundMode="white" onPress={addNewFile} style={styles.tile} />
      </View>
      {loadedFiles.map((file, index) => (
        <View key={file._id} ref={markSensitive} style={styles.file}>
          <AttachFiles
            type="preview"
            id={file._id}
            imgPreview={{ uri: file.url }}
            imgOriginal={file.urlOriginal}
            ImageRenderer={PreviewImage}
            hasCloseButton
            onClose={() => remove(file)}
            onPress={() => open(index)}
            style={styles.tile}
          />
        </View>
      ))}
      {unloadedFiles.map(({ uri }) => (
        <View key={uri} style={styles.file}>
          <AttachFiles type="loading" style={styles.tile} />
        </View>
      ))}
    </View>
  );
}

const sheet = createStyleSheet(({ theme: { spaces } }) => ({
  add: { alignItems: 'flex-start' },
  files: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -spaces[3] / 2 },
  file: { width: `${100 / 3}%`, padding: spaces[3] / 2 },
  tile: { maxWidth: 120 },
}));
