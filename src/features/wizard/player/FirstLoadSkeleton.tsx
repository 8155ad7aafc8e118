import { View } from 'react-native';
import {
  createStyleSheet,
  MICRO_BOTTOM_SHEET_HANDLE_HEIGHT,
  Skeleton,
  useStyleSheet,
  Waiting,
} from '@libs/uikit-rn';

/** The space after each label, in points. */
const labels = [26, 26, 62, 26, 43, 92];

/** Shown until the first slide has loaded. */
export function FirstLoadSkeleton() {
  const styles = useStyleSheet(sheet);
  return (
    <Waiting aria-label="Загружаем вопросы" style={styles.slide}>
      <Skeleton style={[styles.bar, styles.title]} />
      <Skeleton style={[styles.bar, styles.subtitle]} />
      {labels.map((marginRight, index) => (
        // oxlint-disable-next-line react/no-array-index-key -- the rows never change
        <View key={index} style={styles.row}>
          <Skeleton style={[styles.bar, styles.label, { marginRight }]} />
          <Skeleton style={[styles.bar, styles.mark]} />
        </View>
      ))}
    </Waiting>
  );
}

const sheet = createStyleSheet(({ theme: { colors } }) => ({
  slide: {
    flex: 1,
    padding: 28,
    paddingTop: MICRO_BOTTOM_SHEET_HANDLE_HEIGHT + 28,
    backgroundColor: colors.g100,
  },
  bar: { borderRadius: 6 },
  title: { height: 32, marginBottom: 8 },
  subtitle: { height: 32, width: '65%', marginBottom: 16 },
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: 12 },
  label: { flex: 1, height: 24 },
  mark: { width: 24, height: 24 },
}));
