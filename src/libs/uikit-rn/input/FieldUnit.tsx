import { StyleSheet, View } from 'react-native';
import { NBSP } from '@core/russian';
import { Typography } from '../text/Typography';

export type FieldUnitProps = {
  /** Shown after the value: "м²". */
  unit?: string;
  /** Also shows the unit while the field is empty. */
  unitAlwaysShow?: boolean;
  /**
   * Repeat the placeholder here, so that the unit follows it in an empty field. An empty string hides the placeholder
   * and leaves only the unit.
   */
  unitOverrideValueText?: string;
};

/**
 * Draws the unit on top of the field, after an invisible copy of the text. This way it follows the text without
 * being part of it.
 */
export function FieldUnit({
  text,
  unit,
  unitAlwaysShow = false,
  unitOverrideValueText = '',
  style,
}: FieldUnitProps & { text: string; style: object }) {
  if (!unit || !(text || unitAlwaysShow)) return null;
  const shown = text || unitOverrideValueText;
  return (
    <View aria-hidden style={styles.over}>
      <Typography font="BodyL" color={null} numberOfLines={1} style={style}>
        <Typography font="BodyL" style={styles.invisible}>
          {shown && `${shown}${NBSP}`}
        </Typography>
        <Typography font="BodyL" color={text ? 'g500' : 'g400'}>
          {unit}
        </Typography>
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  // As fields do. Their padding is the same in small windows, where lines are less high.
  over: { ...StyleSheet.absoluteFill, justifyContent: 'center', pointerEvents: 'none' },
  invisible: { color: 'transparent' },
});
