import type { ComponentProps, ReactNode } from 'react';
import { View } from 'react-native';
import {
  Button,
  createStyleSheet,
  Icon24MessageBubble,
  Icon24Phone,
  useStyleSheet,
  useTheme,
} from '@libs/uikit-rn';

type ButtonProps = ComponentProps<typeof Button>;

type ProfileHeadActionsProps = {
  onPhoneClicked?: () => void;
  onChatClicked?: () => void;
  contextMenuComponent?: ReactNode;
  iconsColor?: ButtonProps['color'];
  iconsSize?: ButtonProps['size'];
};

/** Buttons to contact a specialist, for the end of a `ProfileHead`. */
export function ProfileHeadActions({
  onPhoneClicked,
  onChatClicked,
  contextMenuComponent,
  iconsColor = 'g200',
  iconsSize = 'm',
}: ProfileHeadActionsProps) {
  const styles = useStyleSheet(sheet);
  const button = { iconOnly: true, color: iconsColor, size: iconsSize };
  const icon = { width: 32, height: 32, color: useTheme().colors.g500 };
  return (
    <View style={styles.row}>
      {onPhoneClicked && (
        <Button {...button} aria-label="Позвонить" onPress={onPhoneClicked}>
          <Icon24Phone {...icon} />
        </Button>
      )}
      {onChatClicked && (
        <Button {...button} aria-label="Написать" onPress={onChatClicked}>
          <Icon24MessageBubble {...icon} />
        </Button>
      )}
      {contextMenuComponent}
    </View>
  );
}

const sheet = createStyleSheet(({ theme: { spaces } }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: spaces[2] },
}));
