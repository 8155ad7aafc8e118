import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { DeprecatedTypography } from '@libs/uikit-rn';
import type { ListingProfileGeoGroup } from '../geoGroups';
import { MetroLines } from './MetroLines';
import { geoPieces } from './specialistTexts';

type ListingCardGeoProps = { geoGroup: ListingProfileGeoGroup[]; style?: StyleProp<TextStyle> };

/** Keeps circles and names on the same line on phones. In browsers, this requires a single-line text. */
const WORD_JOINER = '\u2060';

/** Where a specialist works. This is a single text, because a dozen of them would slow down fast scrolling. */
export const ListingCardGeo = ({ geoGroup, style }: ListingCardGeoProps) => (
  <DeprecatedTypography size="m" color="g500" style={style}>
    {geoPieces(geoGroup).map(({ text, metroLinesColors }, index) =>
      metroLinesColors?.length ? (
        // oxlint-disable-next-line react/no-array-index-key -- the pieces have no other key
        <Text key={index} numberOfLines={1}>
          <MetroLines colors={metroLinesColors} style={styles.circles} />
          {WORD_JOINER + text}
        </Text>
      ) : (
        text
      ),
    )}
  </DeprecatedTypography>
);

const styles = StyleSheet.create({
  /** Moves the circles down slightly, because text places them too high. */
  circles: { top: 1 },
});
