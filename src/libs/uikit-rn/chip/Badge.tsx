import { createStyleSheet, useStyleSheet } from '../theme';
import { Chip, type ChipProps } from './Chip';

type BadgeProps = ChipProps & { isSmallBadge?: boolean };

/** Looks like a chip, but can't be pressed. */
export function Badge({ isSmallBadge = false, style, ...chip }: BadgeProps) {
  const styles = useStyleSheet(sheet);
  const size = chip.size ?? (isSmallBadge ? 's' : 'm');
  return (
    <Chip
      testID="uiBadgePressable"
      disabledMode="Default"
      fontSize={isSmallBadge ? 's' : chip.size}
      semibold={isSmallBadge}
      {...chip}
      size={size}
      style={[styles.badge, styles[size], style]}
    />
  );
}

const sheet = createStyleSheet(({ theme: { radii } }) => ({
  badge: { maxWidth: '100%' },
  s: { paddingVertical: 4, borderRadius: radii.xs },
  m: { paddingVertical: 5, borderRadius: radii.s },
  l: { paddingVertical: 8, borderRadius: radii.xs },
}));
