import { NBSP } from '@core/russian';
import { createStyleSheet, DeprecatedHeading, Icon16ExaminationYes, useStyleSheet } from '@libs/uikit-rn';

type NameProps = { name: string; isVerified: boolean };

/** Keeps the verified mark next to the last word of a long name. */
export function Name({ name, isVerified }: NameProps) {
  const styles = useStyleSheet(sheet);
  return (
    <DeprecatedHeading size="s" color="g500" style={styles.name}>
      {name}
      {isVerified && NBSP}
      {isVerified && <Icon16ExaminationYes />}
    </DeprecatedHeading>
  );
}

const sheet = createStyleSheet(({ theme: { grids } }) => ({
  name: { paddingHorizontal: grids.containerHorizontalContent, textAlign: 'center' },
}));
