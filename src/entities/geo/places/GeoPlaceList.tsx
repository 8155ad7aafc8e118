import { Fragment } from 'react';
import { StyleSheet } from 'react-native';
import { DeprecatedTypography, TOKENS } from '@libs/uikit-rn';
import { GeoPlaceIcon, type ProfileGeoValue } from './GeoPlaceIcon';

/** All places in one paragraph. */
export const GeoPlaceList = ({ items }: { items: readonly (ProfileGeoValue | null)[] }) => (
  <DeprecatedTypography size="m" style={styles.paragraph}>
    {items.map((item, index) => (
      // oxlint-disable-next-line react/no-array-index-key -- a place has no other
      <Fragment key={index}>
        <GeoPlaceIcon value={item} />
        <DeprecatedTypography size="m" color="g500">
          {item?.text}
        </DeprecatedTypography>
        {index < items.length - 1 && ' '}
      </Fragment>
    ))}
  </DeprecatedTypography>
);

const styles = StyleSheet.create({
  // The markers are higher than a line of text.
  paragraph: { lineHeight: TOKENS.deprecatedFonts.body.m.lineHeight + 8 },
});
