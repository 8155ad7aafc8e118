import { View } from 'react-native';
import { resolveUrlWithoutProtocol } from '@core/endpoints';
import type { ProfilePricePhoto } from '@entities/profile';
import {
  AttachFiles,
  createStyleSheet,
  DeprecatedTypography,
  Icon24Gallery,
  photoName,
  useStyleSheet,
  useTheme,
} from '@libs/uikit-rn';

const COUNT = 5;

type ServicePhotosProps = {
  photos: readonly ProfilePricePhoto[];
  onPhotoPressed?: (index: number) => void;
};

/** A service's first photos. The last one shows how many more there are. */
export function ServicePhotos({ photos, onPhotoPressed }: ServicePhotosProps) {
  const styles = useStyleSheet(sheet);
  if (photos.length === 0) return null;
  const shown = photos.slice(0, COUNT);
  const more = photos.length - shown.length;
  return (
    <View style={styles.photos}>
      {Array.from({ length: COUNT }, (_, index) => {
        const photo = shown[index];
        const isLast = index === COUNT - 1;
        return (
          // oxlint-disable-next-line react/no-array-index-key -- some places may be empty
          <View key={index} style={styles.place}>
            {photo && (
              <AttachFiles
                type="preview"
                imgPreview={{ uri: resolveUrlWithoutProtocol(photo.thumbnailLarge) }}
                aria-label={photoName(index, shown.length, more)}
                text={isLast && more > 0 ? `+${more}` : undefined}
                textProps={{ color: 'g500' }}
                textBlockStyle={styles.more}
                onPress={onPhotoPressed && (() => onPhotoPressed(index))}
              />
            )}
          </View>
        );
      })}
    </View>
  );
}

export function ServicePhotoCount({ count }: { count: number }) {
  const styles = useStyleSheet(sheet);
  const { g400 } = useTheme().colors;
  return (
    <View style={styles.count}>
      <Icon24Gallery color={g400} />
      <DeprecatedTypography size="m" color="g400">{`${count} фото`}</DeprecatedTypography>
    </View>
  );
}

const sheet = createStyleSheet(({ theme: { colors, radii, spaces } }) => ({
  photos: { flexDirection: 'row', gap: spaces[2], marginTop: spaces[3] },
  place: { flex: 1 },
  more: {
    paddingVertical: 2,
    paddingHorizontal: spaces[1],
    borderRadius: radii.xs,
    backgroundColor: colors.g100,
    shadowOpacity: 0,
  },
  count: { flexDirection: 'row', alignItems: 'center', gap: spaces[2], marginTop: spaces[3] },
}));
