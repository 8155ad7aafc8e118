import { ScrollView, View } from 'react-native';
import { registerEvent } from '@core/analytics';
import { resolveUrlWithoutProtocol } from '@core/endpoints';
import { SCREENS, useVeltoNavigation, useVeltoRoute } from '@libs/navigation';
import { AttachFiles, createStyleSheet, photoName, useStyleSheet } from '@libs/uikit-rn';
import { useProfileContext } from '../ProfileContext';

const { MAIN, MEDIA_GALLERY } = SCREENS.PROFILE;

/** Pictures of the specialist's diplomas and other documents. */
export function Documents() {
  const styles = useStyleSheet(sheet);
  const { profile, analyticsFetchers } = useProfileContext();
  const { profileId } = useVeltoRoute<typeof MAIN>().params;
  const { navigate } = useVeltoNavigation();
  const documents = profile?.documents ?? [];

  function open(index: number): void {
    const fromHere = { prep_gallery_type: 'documents', from_section: 'page_prep' };
    registerEvent('prep_gallery_shown', fromHere, analyticsFetchers);
    registerEvent(
      'prep_photo_from_gallery_clicked',
      { ...fromHere, gallery_photo_position: index + 1, gallery_photos_count: documents.length },
      analyticsFetchers,
    );
    navigate(MEDIA_GALLERY, {
      images: documents.map((document) => ({
        urlOriginal: document?.node?.srcSmall ?? '',
        date: document?.node?.created?.relativeDate ?? '',
      })),
      profileId,
      currentImageIndex: index,
    });
  }
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
      {documents.map((document, index) => {
        const thumbnail = document?.node?.thumbnailSmall;
        if (!thumbnail) return null;
        return (
          // oxlint-disable-next-line react/no-array-index-key -- documents have no other key, and never change places
          <View key={index} style={styles.tile}>
            <AttachFiles
              type="preview"
              imgPreview={{ uri: resolveUrlWithoutProtocol(thumbnail) }}
              aria-label={photoName(index, documents.length, 0)}
              onPress={() => open(index)}
            />
          </View>
        );
      })}
    </ScrollView>
  );
}

const sheet = createStyleSheet(({ theme: { spaces } }) => ({
  row: { paddingRight: spaces[6] },
  tile: { width: 100, marginRight: spaces[2] },
}));
