import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon24Error, TOKENS } from '@libs/uikit-rn';
import type { WidgetMessage } from '../api/records';
import { useTouch } from '../menu/touchedMessage';
import { MessageBubble, type MessageBubbleProps } from './MessageBubble';

export type MessageProps = Pick<MessageBubbleProps, 'message' | 'withTime' | 'withStatus'> & {
  /** The sign of a message that could not be sent was pressed. */
  onFailedPress: (message: WidgetMessage) => void;
};

/** The bubble, on its author's side. */
export function Message({ onFailedPress, ...bubble }: MessageProps) {
  const { message } = bubble;
  const touch = useTouch();
  const [isLifted, setLifted] = useState(false);
  const tellTouch = ({ currentTarget }: { currentTarget: unknown }) =>
    touch({
      message,
      view: currentTarget as View,
      setLifted,
      copy: <MessageBubble {...bubble} />,
    });
  return (
    <View style={[styles.row, { justifyContent: getMessageAlignment(message.$type) }]}>
      <MessageBubble {...bubble} isHidden={isLifted} onTouch={tellTouch} />
      {message.$state === 'error' && (
        <Icon24Error
          color={TOKENS.colors.error300}
          aria-label="Сообщение не отправлено"
          onPress={() => onFailedPress(message)}
          style={styles.failed}
        />
      )}
    </View>
  );
}

export function getMessageAlignment($type: WidgetMessage['$type']) {
  if ($type === 'outbound') return 'flex-end';
  return $type === 'inbound' ? 'flex-start' : 'center';
}

const { spaces } = TOKENS;
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end' },
  failed: { marginLeft: spaces[2], marginBottom: spaces[1] },
});
