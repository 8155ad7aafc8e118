import { useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { resolveUrlWithoutProtocol } from '@core/endpoints';
import { nonNullable } from '@core/nonNullable';
import { capitalize } from '@core/russian';
import { type FullProfile, useAlbumImagesQuery } from '@entities/profile';
import { SCREENS, useVeltoNavigation, useVeltoRoute } from '@libs/navigation';
import {
  changeRgbaAlpha,
  Chip,
  ChipMode,
  createStyleSheet,
  Image,
  Loader,
  TextRow,
  useStyleSheet,
} from '@libs/uikit-rn';
import { useProfileContext } from '../ProfileContext';
import { aMediaItem, nodesOf } from './pictures';
import { Strip } from './Strip';

const { MAIN, MEDIA } = SCREENS.PROFILE;

type AlbumEdges = NonNullable<NonNullable<FullProfile['albums']>['edges']>;
type Album = NonNullable<NonNullable<AlbumEdges[number]>['node']>;

const WIDTH = 327;
/** An album may show more services than fit on a line. */
const NAMED_SERVICES = 9;

const describe = ({ services }: Album): string =>
  (services ?? [])
    .slice(0, NAMED_SERVICES)
    .map((service) => service?.name)
    .filter(nonNullable)
    .map(capitalize)
    .join(' • ');

export function Albums() {
  const { profile } = useProfileContext();
  const open = useOpenAlbum();
  return (
    <Strip
      title="Альбомы"
      data={nodesOf(profile?.albums)}
      keyExtractor={({ id }) => id}
      estimatedItemSize={WIDTH}
      renderItem={({ item }) => <AlbumCard album={item} onOpen={() => open(item)} />}
    />
  );
}

/** Loads and shows an album's photos. */
function useOpenAlbum() {
  const queryClient = useQueryClient();
  const { navigate } = useVeltoNavigation();
  const { profileId, orderId, wizardSessionId, veerAnalyticsInfo, listingAnalyticsInfo } =
    useVeltoRoute<typeof MAIN>().params;

  return async function open(album: Album) {
    const variables = { albumId: Number(album.id), photoWidth: 600 };
    const answer = await queryClient
      .fetchQuery({
        queryKey: useAlbumImagesQuery.getKey(variables),
        queryFn: useAlbumImagesQuery.fetcher(variables),
      })
      .catch(() => undefined); // the cache has logged it, or said that there is no network
    if (!answer) return;
    const photos = nodesOf(answer.pfilesByAlbumId);
    navigate(MEDIA, {
      title: album.name ?? '',
      subtitle: describe(album),
      analyticsEventPayload: {
        gallery_album_id: variables.albumId,
        gallery_album_photos_count: photos.length,
        from_section: 'prep_album',
        prep_gallery_type: 'work_photos',
      },
      veerAnalyticsInfo,
      listingAnalyticsInfo,
      mediaList: photos.map((photo) => aMediaItem(photo, photo.thumbnail, photo.src)),
      profileId,
      orderId,
      wizardSessionId,
    });
  };
}

function AlbumCard({ album, onOpen }: { album: Album; onOpen: () => Promise<void> }) {
  const styles = useStyleSheet(sheet);
  const { name, preview, filesCount } = album;
  const more = (filesCount ?? 0) - 1;
  const label = `Альбом «${name ?? ''}»`;
  const [isOpening, setOpening] = useState(false);
  const open = async () => {
    if (isOpening) return;
    setOpening(true);
    await onOpen();
    setOpening(false);
  };
  return (
    <View style={styles.card}>
      <Pressable
        role="button"
        aria-label={more > 0 ? `${label}, +${more}` : label}
        aria-busy={isOpening}
        onPress={() => void open()}
      >
        <Image source={{ uri: resolveUrlWithoutProtocol(preview?.url) }} style={styles.cover} />
        {more > 0 && (
          <Chip
            size="s"
            semibold
            chipMode={ChipMode.whiteMode}
            disabledMode="Default"
            style={styles.more}
            textStyle={styles.moreText}
          >
            {`+${more}`}
          </Chip>
        )}
        {isOpening && (
          <View style={styles.opening}>
            <Loader color="g100" />
          </View>
        )}
      </Pressable>
      <TextRow size="l" semibold numberOfLines={1} subtitle={describe(album)} subtitleNumberOfLines={1}>
        {name ?? ''}
      </TextRow>
    </View>
  );
}

const sheet = createStyleSheet(({ theme: { colors, radii, spaces } }) => ({
  card: { width: WIDTH },
  cover: {
    width: WIDTH,
    height: 214,
    borderRadius: radii.m,
    borderCurve: 'continuous',
    backgroundColor: colors.g200,
  },
  opening: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radii.m,
    backgroundColor: changeRgbaAlpha(colors.g500, 0.4),
  },
  more: { position: 'absolute', right: spaces[2], bottom: spaces[2] },
  moreText: { opacity: 0.8 },
}));
