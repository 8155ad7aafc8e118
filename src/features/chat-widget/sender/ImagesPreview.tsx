import { ScrollView, StyleSheet } from 'react-native';
import { AttachFiles, Divider, TOKENS } from '@libs/uikit-rn';
import { useHandlers } from '../handlers/useHandlers';
import { resolveImageSource } from '../message/resolveImageSource';
import type { PickedFile } from './pickedPhotos';

type ImagesPreviewProps = { photos: readonly PickedFile[]; onRemove: (photo: PickedFile) => void };

/** The photos of the next message. */
export function ImagesPreview({ photos, onRemove }: ImagesPreviewProps) {
  const { messageImageViewHandler } = useHandlers();
  if (photos.length === 0) return null;
  return (
    <>
      <Divider />
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        style={styles.strip}
        contentContainerStyle={styles.photos}
      >
        {photos.map((photo) => (
          <AttachFiles
            key={photo.key}
            type="preview"
            size="s"
            imgPreview={resolveImageSource(photo.uri)}
            onPress={() => messageImageViewHandler?.({ url: photo.uri })}
            hasCloseButton
            onClose={() => onRemove(photo)}
          />
        ))}
      </ScrollView>
    </>
  );
}

const { spaces } = TOKENS;
const styles = StyleSheet.create({
  strip: { flexGrow: 0 },
  photos: { gap: spaces[2], paddingTop: spaces[2], paddingHorizontal: spaces[6], paddingBottom: spaces[1] },
});
