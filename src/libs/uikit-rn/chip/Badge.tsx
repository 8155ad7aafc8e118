import { StyleSheet } from 'react-native';
import { TOKENS } from '../tokens';
import { Chip, type ChipProps } from './Chip';

const { radius } = TOKENS;

type BadgeProps = ChipProps & { isSmallBadge?: boolean };

/** A fact in a pill: it looks like a chip, but isn't pressed. */
export function Badge({ isSmallBadge = false, style, ...chip }: BadgeProps) {
  const size = chip.size ?? (isSmallBadge ? 's' : 'm');
  return (
    <Chip
      testID="uiBadgePressable"
      disabledMode="Default"
      fontSize={isSmallBadge ? 's' : chip.size}
      semibold={isSmallBadge}
      {...chip}
      size={size}
      style={[styles[size], style]}
    />
  );
}

const styles = StyleSheet.create({
  s: { paddingVertical: 4, borderRadius: radius.xs },
  m: { paddingVertical: 5, borderRadius: radius.s },
  l: { paddingVertical: 8, borderRadius: radius.xs },
});
