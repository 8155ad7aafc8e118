import type { Ref } from 'react';
import { View, type ViewProps } from 'react-native';
import { createStyleSheet, Icon24DotsMenu, useStyleSheet, useTheme } from '@libs/uikit-rn';

type OrderCardDotsMenuProps = ViewProps & {
  ref?: Ref<View>;
  /** Indicates that there is something new in the menu. */
  withDot?: boolean;
};

export function OrderCardDotsMenu({ withDot = false, ...props }: OrderCardDotsMenuProps) {
  const styles = useStyleSheet(sheet);
  const { colors } = useTheme();
  return (
    <View {...props}>
      {withDot && <View style={styles.dot} />}
      <Icon24DotsMenu width={24} height={24} color={colors.g100} />
    </View>
  );
}

const sheet = createStyleSheet(({ theme: { colors, radii } }) => ({
  dot: {
    position: 'absolute',
    right: 0,
    width: 8,
    height: 8,
    backgroundColor: colors.veltoBrand,
    borderRadius: radii.xs,
  },
}));
