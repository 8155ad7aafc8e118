import type { ComponentType } from 'react';
import { type ColorValue, StyleSheet, TouchableOpacity } from 'react-native';
import { TOKENS } from '@libs/uikit-rn';

type AttachButtonProps = { Icon: ComponentType<{ color: ColorValue }>; onPress: () => void };

export const AttachButton = ({ Icon, onPress }: AttachButtonProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    aria-label="Прикрепить фото"
    activeOpacity={0.6}
    hitSlop={10}
    onPress={onPress}
    style={styles.button}
  >
    <Icon color={TOKENS.colors.g500} />
  </TouchableOpacity>
);

const styles = StyleSheet.create({ button: { paddingVertical: TOKENS.spaces[2] } });
