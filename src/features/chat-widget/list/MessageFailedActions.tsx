import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { useTimeStampedName } from '@core/hooks';
import { bottomSheetOptions, type Navigation, ScreenPortal, SheetScreen } from '@libs/navigation';
import { Icon24Refresh, Icon24Trash, TextRow, TOKENS } from '@libs/uikit-rn';
import type { WidgetMessage } from '../api/records';

type MessageFailedActionsProps = {
  onResend: (message: WidgetMessage) => void;
  onCancel: (message: WidgetMessage) => void;
  /** Gets what opens the sheet. */
  children: (ask: (message: WidgetMessage) => void) => ReactNode;
};

/** One sheet for the whole chat, which asks what to do with a message that could not be sent. */
export function MessageFailedActions({ onResend, onCancel, children }: MessageFailedActionsProps) {
  const navigation = useNavigation<Navigation>();
  const name = useTimeStampedName('chat/failedMessage');
  const [message, setMessage] = useState<WidgetMessage>();
  const ask = (failed: WidgetMessage) => {
    setMessage(failed);
    Keyboard.dismiss();
    navigation.navigate(name);
  };
  return (
    <>
      {children(ask)}
      <ScreenPortal name={name} options={bottomSheetOptions}>
        {() => (
          <SheetScreen contentStyle={styles.rows}>
            {(close) => {
              const choose = (act: typeof onResend) => () => {
                close();
                if (message) act(message);
              };
              return (
                <>
                  <TextRow
                    style={styles.row}
                    trailing={<Icon24Refresh color={TOKENS.colors.g450} />}
                    onPress={choose(onResend)}
                  >
                    Отправить снова
                  </TextRow>
                  <TextRow
                    style={styles.row}
                    trailing={<Icon24Trash color={TOKENS.colors.g450} />}
                    onPress={choose(onCancel)}
                  >
                    Отменить отправку
                  </TextRow>
                </>
              );
            }}
          </SheetScreen>
        )}
      </ScreenPortal>
    </>
  );
}

const { spaces } = TOKENS;
const styles = StyleSheet.create({
  rows: { paddingBottom: spaces[9] },
  row: { paddingVertical: spaces[1], paddingHorizontal: spaces[7] },
});
