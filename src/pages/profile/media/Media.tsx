import { Pressable, useWindowDimensions, View } from 'react-native';
import { registerEvent } from '@core/analytics';
import { resolveUrlWithoutProtocol } from '@core/endpoints';
import type { ProfileMeeting } from '@entities/profile';
import { SCREENS, useScreenRemoval, useVeltoNavigation, useVeltoRoute } from '@libs/navigation';
import {
  createMicroBottomSheetScrollableComponent,
  createStyleSheet,
  DeprecatedHeading,
  DeprecatedTypography,
  Image,
  List,
  MicroBottomSheet,
  NavigationBarPlaceholder,
  photoName,
  useStyleSheet,
  useWindowInsets,
} from '@libs/uikit-rn';
import { useProfileAnalytics } from '../useProfileAnalytics';
import type { ProfileMediaItem } from './pictures';

const { MEDIA, MEDIA_GALLERY } = SCREENS.PROFILE;

export type ProfileMediaParams = ProfileMeeting & {
  title: string;
  /** Scrolls with the photos. */
  subtitle?: string;
  mediaList: ProfileMediaItem[];
  wizardSessionId?: string;
  /** Additional fields of the event for pressing a photo. */
  analyticsEventPayload: Record<string, unknown>;
};

declare module '@libs/navigation/routeParams' {
  interface RouteParams {
    [MEDIA]: ProfileMediaParams;
  }
}

const Grid = createMicroBottomSheetScrollableComponent('FlashList', List<ProfileMediaItem>);
const COLUMNS = 3;
const GAP = 1;
/** An album can contain the same photo twice, so its address can't be the key. */
const placeOf = (_photo: ProfileMediaItem, index: number) => `${index}`;

/** Photos of a specialist's work: all of them, or those of an album. */
export function Media() {
  const styles = useStyleSheet(sheet);
  const { title, subtitle, mediaList, analyticsEventPayload, ...meeting } =
    useVeltoRoute<typeof MEDIA>().params;
  const { profileId, orderId, wizardSessionId } = meeting;
  const analyticsFetchers = useProfileAnalytics(meeting);
  const { navigate } = useVeltoNavigation();
  const removeScreen = useScreenRemoval();
  const { bottom } = useWindowInsets();
  const side = useWindowDimensions().width / COLUMNS;

  function openPhoto(index: number): void {
    registerEvent(
      'prep_photo_from_gallery_clicked',
      {
        gallery_photo_position: index + 1,
        gallery_photos_count: mediaList.length,
        ...analyticsEventPayload,
      },
      analyticsFetchers,
    );
    registerEvent(
      'prep_gallery_shown',
      { prep_gallery_type: 'work_photos', from_section: 'page_prep' },
      analyticsFetchers,
    );
    navigate(MEDIA_GALLERY, {
      images: mediaList,
      profileId,
      orderId,
      wizardSessionId,
      currentImageIndex: index,
    });
  }
  return (
    <>
      <MicroBottomSheet onClosed={removeScreen}>
        <DeprecatedHeading size="m" style={styles.title}>
          {title}
        </DeprecatedHeading>
        <Grid
          style={styles.grid}
          contentContainerStyle={{ paddingBottom: bottom }}
          showsVerticalScrollIndicator={false}
          numColumns={COLUMNS}
          data={mediaList}
          keyExtractor={placeOf}
          estimatedItemSize={side}
          getFixedItemSize={() => side + GAP}
          ListHeaderComponent={
            subtitle ? (
              <View style={styles.subtitle}>
                <DeprecatedTypography size="m" color="g400">
                  {subtitle}
                </DeprecatedTypography>
              </View>
            ) : null
          }
          renderItem={({ item, index }) => (
            <Pressable
              role="button"
              aria-label={photoName(index, mediaList.length, 0)}
              onPress={() => openPhoto(index)}
            >
              <Image
                source={{ uri: resolveUrlWithoutProtocol(item.thumbnailSmall) }}
                style={[
                  styles.photo,
                  { width: (index + 1) % COLUMNS === 0 ? side : side - GAP, height: side },
                ]}
              />
            </Pressable>
          )}
        />
      </MicroBottomSheet>
      <NavigationBarPlaceholder />
    </>
  );
}

const sheet = createStyleSheet(({ theme: { colors, grids, spaces } }) => ({
  title: {
    paddingHorizontal: grids.containerHorizontalContent,
    paddingBottom: grids.containerVerticalContent,
  },
  grid: { flex: 1 },
  subtitle: { paddingHorizontal: grids.containerHorizontalContent, paddingBottom: spaces[3] },
  photo: { marginBottom: GAP, backgroundColor: colors.g200 },
}));
