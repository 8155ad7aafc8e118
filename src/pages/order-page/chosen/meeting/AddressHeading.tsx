import {
  createStyleSheet,
  DeprecatedHeading,
  deprecatedPredefinedAdaptedConfigForM,
  useDeprecatedAdaptedHeadingSize,
  useStyleSheet,
} from '@libs/uikit-rn';

/** Shrinks the text for a longer address. */
export function AddressHeading({ address }: { address: string }) {
  const styles = useStyleSheet(sheet);
  const { size, adaptSize } = useDeprecatedAdaptedHeadingSize(deprecatedPredefinedAdaptedConfigForM);
  return (
    <DeprecatedHeading
      size={size}
      style={styles.heading}
      onTextLayout={({ nativeEvent }) => adaptSize(address, nativeEvent.lines.length)}
    >
      {address}
    </DeprecatedHeading>
  );
}

const sheet = createStyleSheet(({ theme: { spaces } }) => ({ heading: { marginBottom: spaces[4] } }));
