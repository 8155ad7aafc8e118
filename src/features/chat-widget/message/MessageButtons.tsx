import { StyleSheet, View } from 'react-native';
import { Button, type ColorToken, TOKENS } from '@libs/uikit-rn';
import { type MessageAction, useChatContext, type WidgetMessage } from '../core';
import { Typography } from './Typography';

type MessageButtonsProps = {
  buttons: MessageAction[];
  messageId: string;
  messageType: WidgetMessage['$type'];
};

/** The buttons that the server offers below a message. */
export function MessageButtons({ buttons, messageId, messageType }: MessageButtonsProps) {
  const { onMessageAction, isMessageActionLoading } = useChatContext();
  if (buttons.length === 0) return null;
  return (
    <View style={[styles.buttons, buttons.length <= 2 && styles.row]}>
      {buttons.map((button) => {
        const isPrimary = button.uiStyle?.type === 'primary';
        const isDisabled = button.uiStyle?.type === 'disabled';
        const color: ColorToken = isPrimary ? 'veltoBrand' : 'g200';
        return (
          <Button
            key={button._id}
            size="s"
            color={color}
            // Only looks disabled: the server still receives the press.
            style={[styles.button, messageType === 'inbound' && styles.onGrey, isDisabled && styles.plain]}
            onPress={(event) => {
              if (!isMessageActionLoading) onMessageAction(button, messageId, event);
            }}
          >
            <Typography color={isPrimary ? 'g100' : 'g500'} style={styles.label}>
              {button.label ?? 'Неизвестная кнопка'}
            </Typography>
          </Button>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  buttons: { flexWrap: 'wrap', justifyContent: 'center', alignItems: 'center', alignContent: 'center' },
  row: { flexDirection: 'row' },
  button: { height: 'auto', margin: 8, padding: 9, flexGrow: 1 },
  onGrey: { borderWidth: 1, borderColor: TOKENS.colors.g400 },
  plain: { backgroundColor: 'transparent' },
  label: { textAlign: 'center', fontWeight: '500' },
});
