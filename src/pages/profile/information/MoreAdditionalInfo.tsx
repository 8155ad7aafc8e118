import { type StyleProp, View, type ViewStyle } from 'react-native';
import {
  createStyleSheet,
  DeprecatedTypography,
  Icon24ChevronDown,
  useStyleSheet,
  useTheme,
} from '@libs/uikit-rn';

/** Indicates that there is more. The surrounding element handles the press. */
export function MoreAdditionalInfo({ title, style }: { title: string; style?: StyleProp<ViewStyle> }) {
  const styles = useStyleSheet(sheet);
  const { g400 } = useTheme().colors;
  return (
    <View style={[styles.row, style]}>
      <DeprecatedTypography size="m" color="g400" style={styles.title}>
        {title}
      </DeprecatedTypography>
      <Icon24ChevronDown color={g400} />
    </View>
  );
}

/** The same, below an entry. */
export function StyledMoreAdditionalInfo({ title }: { title: string }) {
  const styles = useStyleSheet(sheet);
  return <MoreAdditionalInfo title={title} style={styles.belowEntry} />;
}

const sheet = createStyleSheet(({ theme: { spaces } }) => ({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { flexShrink: 1 },
  belowEntry: { marginTop: spaces[4] },
}));
