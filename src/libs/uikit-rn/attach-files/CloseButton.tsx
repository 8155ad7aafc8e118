import { Pressable } from 'react-native';
import { Icon16Close } from '../icons';
import { createStyleSheet, useStyleSheet } from '../theme';

/** Overlaps the tile's upper corner. */
export function CloseButton({ onPress }: { onPress?: () => void }) {
  const styles = useStyleSheet(sheet);
  return (
    <Pressable
      role="button"
      aria-label="Убрать файл"
      testID="uiAttachFilesClose"
      hitSlop={10}
      onPress={onPress}
      style={styles.button}
    >
      <Icon16Close color={styles.cross.color} />
    </Pressable>
  );
}

const sheet = createStyleSheet(({ theme: { colors, spaces } }) => ({
  button: {
    position: 'absolute',
    top: -spaces[2],
    right: -spaces[2],
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: colors.g500,
  },
  cross: { color: colors.g100 },
}));
