import { StyleSheet, View } from 'react-native';
import { NBSP } from '@core/russian';
import { Typography } from '../text/Typography';

export type FieldUnitProps = {
  /** Shown behind the value: "м²". */
  unit?: string;
  /** Shows it behind an empty field as well. */
  unitAlwaysShow?: boolean;
  /** What it stands behind in an empty field: the placeholder. An empty text hides that, so that the unit is alone. */
  unitOverrideValueText?: string;
};

/** The unit lies over the field, behind an invisible copy of its text: so it moves along without being typed. */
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
  over: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  invisible: { color: 'transparent' },
});
