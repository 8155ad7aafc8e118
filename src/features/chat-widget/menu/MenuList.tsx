import type { Ref } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Icon24Copy, TOKENS } from '@libs/uikit-rn';
import { Typography } from '../message/Typography';
import { getSeparatorHeight, MENU_WIDTH } from './geometry';

export type HoldMenuAction = { id: string; text: string; isDestructive: boolean; onPress: () => void };

type MenuListProps = {
  /** For the first action. */
  ref?: Ref<View>;
  actions: readonly HoldMenuAction[];
  onPressed: () => void;
};

/** The menu of actions for a message. */
export const MenuList = ({ ref, actions, onPressed }: MenuListProps) => (
  <View role="menu" style={styles.menu}>
    {actions.map((action, index) => (
      <View key={action.id}>
        <MenuItem
          ref={index === 0 ? ref : undefined}
          action={action}
          onPress={() => {
            action.onPress();
            onPressed();
          }}
        />
        <View style={[styles.separator, { height: getSeparatorHeight(action, actions[index + 1]) }]} />
      </View>
    ))}
  </View>
);

type MenuItemProps = { ref?: Ref<View>; action: HoldMenuAction; onPress: () => void };

const MenuItem = ({ ref, action, onPress }: MenuItemProps) => (
  <Pressable
    ref={ref}
    role="menuitem"
    onPress={onPress}
    style={({ pressed }) => [styles.item, pressed && styles.pressed]}
  >
    <Typography
      size="l"
      color={action.isDestructive ? 'error300' : 'g100'}
      allowFontScaling={false}
      style={styles.text}
    >
      {action.text}
    </Typography>
    {action.id === 'COPY' && <Icon24Copy color={TOKENS.colors.g100} />}
  </Pressable>
);

const { colors, radius, spaces } = TOKENS;
const styles = StyleSheet.create({
  menu: {
    width: MENU_WIDTH,
    borderRadius: radius.m,
    borderCurve: 'continuous',
    backgroundColor: colors.g500,
    boxShadow: TOKENS.shadows.cardLL,
  },
  item: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: spaces[3],
    paddingHorizontal: spaces[4],
  },
  pressed: { opacity: 0.4 },
  text: { flex: 1 },
  separator: { backgroundColor: colors.g450, opacity: 0.2 },
});
