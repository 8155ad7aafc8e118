import type { ReactNode } from 'react';
import { type ColorValue, type StyleProp, View, type ViewStyle } from 'react-native';
import { createStyleSheet, DeprecatedTypography, Icon24Dote, useStyleSheet, useTheme } from '@libs/uikit-rn';
import type { ProfileOiOEntry } from '../profileBlocks';

type ProfileInfoListItemProps = {
  item: ProfileOiOEntry;
  getIcon?: (color: ColorValue) => ReactNode;
  style?: StyleProp<ViewStyle>;
};

/** A row of a specialist's education, experience or achievements. */
export function ProfileInfoListItem({ item, getIcon, style }: ProfileInfoListItemProps) {
  const styles = useStyleSheet(sheet);
  const { g400 } = useTheme().colors;
  const { title, year, verification } = item;
  return (
    <View style={[styles.row, style]}>
      {getIcon ? getIcon(g400) : <Icon24Dote color={g400} />}
      <View style={styles.texts}>
        <DeprecatedTypography size="m" color="g500">
          {title}
        </DeprecatedTypography>
        {(year || verification?.isVerified) && (
          <DeprecatedTypography size="m" color="g400">
            {year}
            {year && verification?.isVerified ? ', ' : ''}
            {verification?.isVerified && (
              <DeprecatedTypography size="m" color="success500">
                подтверждено
              </DeprecatedTypography>
            )}
          </DeprecatedTypography>
        )}
      </View>
    </View>
  );
}

const sheet = createStyleSheet(({ theme: { spaces } }) => ({
  row: { flexDirection: 'row', gap: spaces[2] },
  texts: { flex: 1 },
}));
