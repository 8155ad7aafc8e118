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
import { isUploaded, ReviewDataContext, type ReviewFormFile } from './reviewForm';
import { useUploadFiles } from './useUploadFiles';

/** The photos of the review. */
export function ReviewScreenFiles() {
  const picker = useOwnSheet('dropdown/filePicker');
  const uploadFiles = useUploadFiles();
  const hasFiles = ReviewDataContext.usePart((form) => form.isFilled && form.files.length > 0);
  return (
    <>
      {hasFiles ? <FilesContainer addNewFile={picker.open} /> : <AddPhotoButton addNewFile={picker.open} />}
      <FilePickerScreen name={picker.name} allowMultiple mimeTypes={[]} onSelected={uploadFiles} />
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
  const files = ReviewDataContext.usePart((form) => form.files);
  const uploaded = files.filter(isUploaded);
  const change = ReviewDataContext.useChange();
  // A new component would reload the photos.
  const PreviewImage = useMemo(() => buildSharedGalleryPreviewImage({ routeKey }), [routeKey]);

  const open = (file: ReviewFormFile) =>
    navigate(SCREENS.ROOT.GALLERY_FULLSCREEN, {
      initialIndex: uploaded.indexOf(file),
      images: uploaded.map(({ _id, urlOriginal }) => ({ id: _id, url: urlOriginal })),
    });
  const remove = (file: (typeof files)[number]) =>
    change((form) => ({ ...form, files: form.files.filter((other) => other !== file) }));
  return (
    <View style={styles.files}>
      <View style={styles.file}>
        <AttachFiles type="plus" backgroundMode="white" onPress={addNewFile} style={styles.tile} />
      </View>
      {files.map((file) =>
        isUploaded(file) ? (
          <View key={file._id} ref={markSensitive} style={styles.file}>
            <AttachFiles
              type="preview"
              id={file._id}
              imgPreview={{ uri: file.url }}
              imgOriginal={file.urlOriginal}
              ImageRenderer={PreviewImage}
              hasCloseButton
              onClose={() => remove(file)}
              onPress={() => open(file)}
              style={styles.tile}
            />
          </View>
        ) : (
          <View key={file.uri} style={styles.file}>
            <AttachFiles type="loading" hasCloseButton onClose={() => remove(file)} style={styles.tile} />
          </View>
        ),
      )}
    </View>
  );
}

const sheet = createStyleSheet(({ theme: { spaces } }) => ({
  add: { alignItems: 'flex-start' },
  files: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -spaces[3] / 2 },
  file: { width: `${100 / 3}%`, padding: spaces[3] / 2 },
  tile: { maxWidth: 120 },
}));
