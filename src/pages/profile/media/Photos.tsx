import { useState } from 'react';
import { Pressable } from 'react-native';
import { registerEvent } from '@core/analytics';
import { resolveUrlWithoutProtocol } from '@core/endpoints';
import { SCREENS, useVeltoNavigation, useVeltoRoute } from '@libs/navigation';
import {
  createStyleSheet,
  Icon24ArrowRight,
  Image,
  photoName,
  Typography,
  useStyleSheet,
  useTheme,
} from '@libs/uikit-rn';
import { useProfileContext } from '../ProfileContext';
import { aMediaItem, nodesOf } from './pictures';
import { Strip } from './Strip';

const { MAIN, MEDIA, MEDIA_GALLERY } = SCREENS.PROFILE;

const SIDE = 214;
/** The number of photos in the strip. */
const PREVIEW_COUNT = 10;
/** How many photos to show at first, and to add each time the customer reaches the end. */
const STEP = 2;

/** The first photos of the specialist's work. */
export function Photos() {
  const styles = useStyleSheet(sheet);
  const { g400 } = useTheme().colors;
  const { profile, analyticsFetchers } = useProfileContext();
  const { profileId, orderId, veerAnalyticsInfo, listingAnalyticsInfo } = useVeltoRoute<typeof MAIN>().params;
  const { navigate } = useVeltoNavigation();
  const [count, setCount] = useState(STEP + 1);

  const files = nodesOf(profile?.photoFiles);
  const total = profile?.photoFiles?.totalCount ?? 0;
  if (!total) return null;

  const fromHere = { prep_gallery_type: 'work_photos', from_section: 'page_prep' };
  const listMedia = () => files.map((file) => aMediaItem(file, file.thumbnailSmall, file.srcSmall));

  function openPhoto(index: number): void {
    registerEvent(
      'prep_photo_from_gallery_clicked',
      { ...fromHere, gallery_photo_position: index + 1, gallery_photos_count: total },
      analyticsFetchers,
    );
    registerEvent('prep_gallery_shown', fromHere, analyticsFetchers);
    navigate(MEDIA_GALLERY, { images: listMedia(), profileId, currentImageIndex: index });
  }
  function openAll(): void {
    registerEvent(
      'prep_show_full_gallery_clicked',
      { ...fromHere, gallery_photos_count: total },
      analyticsFetchers,
    );
    navigate(MEDIA, {
      title: 'Фотографии',
      analyticsEventPayload: { from_section: 'full_gallery', prep_gallery_type: 'work_photos' },
      veerAnalyticsInfo,
      listingAnalyticsInfo,
      mediaList: listMedia(),
      profileId,
      orderId,
    });
  }
  return (
    <Strip
      title="Фотографии"
      style={styles.strip}
      data={files.slice(0, Math.min(count, PREVIEW_COUNT))}
      keyExtractor={(_file, index) => `${index}`}
      estimatedItemSize={SIDE}
      onEndReached={() => setCount((shown) => shown + STEP)}
      onEndReachedThreshold={0.5}
      renderItem={({ item, index }) => (
        <Pressable role="button" aria-label={photoName(index, total, 0)} onPress={() => openPhoto(index)}>
          <Image source={{ uri: resolveUrlWithoutProtocol(item.srcSmall) }} style={styles.photo} />
        </Pressable>
      )}
      ListFooterComponent={
        total >= PREVIEW_COUNT ? (
          <Pressable role="button" onPress={openAll} style={styles.all}>
            <Icon24ArrowRight color={g400} />
            <Typography font="BodySSemiBold" color="g400">{`Все ${total}`}</Typography>
          </Pressable>
        ) : null
      }
    />
  );
}

const sheet = createStyleSheet(({ theme: { colors, radii, spaces } }) => ({
  strip: { height: SIDE },
  photo: {
    width: SIDE,
    height: SIDE,
    borderRadius: radii.m,
    borderCurve: 'continuous',
    backgroundColor: colors.g200,
  },
  all: {
    width: 84,
    height: SIDE,
    marginLeft: spaces[2],
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radii.m,
    borderCurve: 'continuous',
    backgroundColor: colors.g200,
  },
}));
