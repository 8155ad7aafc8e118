import { View } from 'react-native';
import { SvgXml } from 'react-native-svg';
import { createStyleSheet, useStyleSheet } from '../theme';
import { flags } from './flags';

const size = { width: 20, height: 15 };

/** A country's flag, or a grey area if there is none. */
export function Flag({ country }: { country: string }) {
  const styles = useStyleSheet(sheet);
  const flag = flags[country];
  if (!flag) return <View style={[styles.frame, styles.unknown]} />;
  return (
    <View style={styles.frame}>
      <SvgXml xml={flag} {...size} preserveAspectRatio="xMidYMid slice" />
      <View style={styles.edge} />
    </View>
  );
}

const sheet = createStyleSheet(({ theme }) => ({
  frame: { ...size, borderRadius: 2, overflow: 'hidden' },
  unknown: { backgroundColor: theme.colors.g300 },
  /** Makes the edges of white flags visible. */
  edge: {
    position: 'absolute',
    inset: 0,
    borderWidth: 0.5,
    borderRadius: 2,
    borderColor: 'rgba(21, 22, 30, 0.15)',
  },
}));
