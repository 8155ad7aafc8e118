import { type StyleProp, View, type ViewStyle } from 'react-native';
import { resolveUrlWithoutProtocol } from '@core/endpoints';
import { AttachFiles, createStyleSheet, photoName, useStyleSheet } from '@libs/uikit-rn';
import type { ReviewItemProps } from '../reviewItem';

const A_ROW = 3;
const SHOWN_AT_MOST = 2 * A_ROW;

type ReviewPhotosProps = {
  photos: NonNullable<ReviewItemProps['photos']>;
  /** Called with the photo's index among the visible ones. */
  onPhotoPressed?: (index: number) => void;
  style?: StyleProp<ViewStyle>;
};

/** A review's first photos, in one or two rows. The last one shows how many more there are. */
export function ReviewPhotos({ photos, onPhotoPressed, style }: ReviewPhotosProps) {
  const styles = useStyleSheet(sheet);
  const shown = photos.slice(0, SHOWN_AT_MOST);
  const more = photos.length - shown.length;
  return (
    <View style={[styles.grid, style]}>
      {shown.map(({ urlPreview }, index) => {
        const uri = resolveUrlWithoutProtocol(urlPreview);
        return (
          <View key={uri} style={[styles.cell, index < A_ROW && shown.length >= A_ROW && styles.above]}>
            <AttachFiles
              type="preview"
              aria-label={photoName(index, shown.length, more)}
              imgPreview={{ uri }}
              text={more > 0 && index === shown.length - 1 ? `+${more}` : undefined}
              textProps={{ color: 'g500' }}
              textBlockStyle={styles.count}
              onPress={onPhotoPressed && (() => onPhotoPressed(index))}
            />
          </View>
        );
      })}
    </View>
  );
}

const sheet = createStyleSheet(({ theme: { colors, radii, spaces } }) => ({
  grid: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -spaces[1] / 2 },
  cell: { width: `${100 / A_ROW}%`, paddingHorizontal: spaces[1] / 2 },
  above: { marginBottom: spaces[1] },
  count: { paddingHorizontal: spaces[1], borderRadius: radii.xs, backgroundColor: colors.g100 },
}));
