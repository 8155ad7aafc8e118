import type { ReactNode } from 'react';
import { Platform, View } from 'react-native';
import Animated, { useReducedMotion } from 'react-native-reanimated';
import { useAnnouncement } from '../announcement/useAnnouncement';
import { Icon24Close } from '../icons';
import { Typography } from '../text/Typography';
import { useStyleSheet, useTheme } from '../theme';
import type { ColorToken } from '../tokens';
import { fieldSheet } from './fieldStyles';
import type { InputSize } from './inputParams';

type FieldRowProps = {
  size: InputSize;
  label?: string;
  labelColor?: ColorToken;
  /** Moves the caption up to make room for the text. */
  isCaptionRaised: boolean;
  leading?: ReactNode;
  trailing?: ReactNode;
  /** Aligns `leading` and `trailing` with the middle of a long text instead of its first line. */
  isCentered?: boolean;
  /** Lets screen readers read the caption, if no field uses it as its name. */
  isCaptionSpoken?: boolean;
  children: ReactNode;
};

/** The content of every field's frame: the text between `leading` and `trailing`. */
export function FieldRow({
  size,
  label,
  labelColor,
  isCaptionRaised,
  leading,
  trailing,
  isCentered = false,
  isCaptionSpoken = false,
  children,
}: FieldRowProps) {
  const styles = useStyleSheet(fieldSheet);
  const isSmall = size === 'small';
  const slot = [isSmall ? styles.smallSlot : styles.slot, isCentered && styles.centeredSlot];
  return (
    <>
      {leading && (
        <View {...keepFocus} style={[slot, styles.leading]}>
          {leading}
        </View>
      )}
      <View style={styles.body}>
        {label && (
          <Caption color={labelColor} isRaised={isCaptionRaised} isSpoken={isCaptionSpoken}>
            {label}
          </Caption>
        )}
        {children}
      </View>
      {trailing && (
        <View {...keepFocus} style={[slot, isSmall ? styles.smallTrailing : styles.trailing]}>
          {trailing}
        </View>
      )}
    </>
  );
}

/** Otherwise, pressing the mouse next to the field's text removes the focus in a browser. */
const keepFocus = Platform.select({
  web: { onMouseDown: (event: { preventDefault: () => void }) => event.preventDefault() },
});

type CaptionProps = { color?: ColorToken; isRaised: boolean; isSpoken: boolean; children: string };

function Caption({ color = 'g400', isRaised, isSpoken, children }: CaptionProps) {
  const styles = useStyleSheet(fieldSheet);
  const move = { transitionProperty: 'transform', transitionDuration: useReducedMotion() ? 0 : 150 } as const;
  return (
    <Animated.View
      aria-hidden={!isSpoken}
      style={[styles.caption, isRaised ? styles.raisedCaption : styles.restingCaption, move]}
    >
      <Typography font="BodyL" color={color} numberOfLines={1}>
        {children}
      </Typography>
    </Animated.View>
  );
}

export const ClearButton = ({ onPress }: { onPress: () => void }) => (
  <Icon24Close color={useTheme().colors.g400} aria-label="Очистить" onPress={onPress} />
);

type FieldHelpProps = { id?: string; invalid: boolean; color?: ColorToken; children?: ReactNode };

/** The line below a field: a hint or an error. */
export function FieldHelp({ id, invalid, color = 'g400', children }: FieldHelpProps) {
  const styles = useStyleSheet(fieldSheet);
  const announcement = useAnnouncement(invalid && typeof children === 'string' ? children : undefined);
  if (!children) return null;
  return (
    <Typography
      id={id}
      font="BodyS"
      color={invalid ? 'error500' : color}
      {...announcement}
      style={styles.help}
    >
      {children}
    </Typography>
  );
}
