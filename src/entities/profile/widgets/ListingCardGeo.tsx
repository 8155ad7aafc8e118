import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { DeprecatedTypography } from '@libs/uikit-rn';
import type { ListingProfileGeoGroup } from '../geoGroups';
import { MetroLines } from './MetroLines';
import { geoPieces } from './specialistTexts';

type ListingCardGeoProps = { geoGroup: ListingProfileGeoGroup[]; style?: StyleProp<TextStyle> };

/** Keeps circles and name in one line on phones. Browsers want a text of one line for that. */
const WORD_JOINER = '\u2060';

/** Where a specialist works. One text: a dozen would hold up a list that is scrolled quickly. */
export const ListingCardGeo = ({ geoGroup, style }: ListingCardGeoProps) => (
  <DeprecatedTypography size="m" color="g500" style={style}>
    {geoPieces(geoGroup).map(({ text, metroLinesColors }, index) =>
      metroLinesColors?.length ? (
        // oxlint-disable-next-line react/no-array-index-key -- a piece is nothing but its place in the line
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
  /** In a text they stand on its line, which is too high for them. */
  circles: { top: 1 },
});
