import { View } from 'react-native';
import { createStyleSheet, DeprecatedHeading, Icon16ExaminationYes, useStyleSheet } from '@libs/uikit-rn';

type NameProps = { name: string; isVerified: boolean };

export function Name({ name, isVerified }: NameProps) {
  const styles = useStyleSheet(sheet);
  return (
    <View style={styles.row}>
      <DeprecatedHeading size="s" color="g500" style={styles.name}>
        {name}
      </DeprecatedHeading>
      {isVerified && <Icon16ExaminationYes />}
    </View>
  );
}

const sheet = createStyleSheet(({ theme: { grids, spaces } }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces[2],
    paddingHorizontal: grids.containerHorizontalContent,
  },
  name: { flexShrink: 1, textAlign: 'center' },
}));
