import { StyleSheet, View, type ViewProps } from 'react-native';
import { RATE_MARKS_ARRAY, type RateMark } from './marks';
import { RateStarsTapGestureHandler } from './RateStarsTapGestureHandler';
import { spokenRow, spokenStar } from './spokenMark';

type StarTapsProps = ViewProps & { value?: RateMark | ''; onChange: (mark: RateMark) => void };

/** Five invisible columns that handle presses on stars drawn elsewhere. */
export const StarTaps = ({ value, onChange, style, ...props }: StarTapsProps) => (
  <View {...props} {...spokenRow(value, true)} style={[styles.row, style]}>
    {RATE_MARKS_ARRAY.map((mark) => (
      <RateStarsTapGestureHandler
        key={mark}
        onPress={() => onChange(mark)}
        {...spokenStar(mark, value)}
        style={styles.column}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row' }, column: { flex: 1 } });
