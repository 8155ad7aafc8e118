import { Fragment } from 'react';
import { createStyleSheet, DeprecatedTypography, useStyleSheet } from '@libs/uikit-rn';
import { GeoPlaceIcon, type ProfileGeoValue } from './GeoPlaceIcon';

/** All places in one paragraph. */
export function GeoPlaceList({ items }: { items: readonly (ProfileGeoValue | null)[] }) {
  const styles = useStyleSheet(sheet);
  return (
    <DeprecatedTypography size="m" style={styles.paragraph}>
      {items.map((item, index) => (
        // oxlint-disable-next-line react/no-array-index-key -- places have no other key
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
}

const sheet = createStyleSheet(({ theme: { fonts, spaces } }) => ({
  // The markers are taller than a line of text.
  paragraph: { lineHeight: fonts.BodyM.lineHeight + spaces[2] },
}));
