import { type StyleProp, View, type ViewStyle } from 'react-native';
import { createStyleSheet, useStyleSheet } from '@libs/uikit-rn';
import type { ListingProfileGeoGroup } from '../geoGroups';
import { geoPieces } from './specialistTexts';
import { Station } from './Station';

type ListingCardGeoProps = { geoGroup: ListingProfileGeoGroup[]; style?: StyleProp<ViewStyle> };

/** Where a specialist works. */
export function ListingCardGeo({ geoGroup, style }: ListingCardGeoProps) {
  const styles = useStyleSheet(sheet);
  const pieces = geoPieces(geoGroup);
  return (
    // Read out as one text, not word by word.
    <View aria-label={pieces.map(({ text }) => text).join('')} style={[styles.line, style]}>
      {pieces.map(({ text, metroLinesColors }, index) => (
        <Station
          // oxlint-disable-next-line react/no-array-index-key -- a piece is nothing but its place in the line
          key={index}
          name={text}
          metroLinesColors={metroLinesColors}
          size="m"
          color="g500"
          style={styles.piece}
        />
      ))}
    </View>
  );
}

const sheet = createStyleSheet(() => ({
  line: { flexDirection: 'row', flexWrap: 'wrap' },
  piece: { maxWidth: '100%' },
}));
