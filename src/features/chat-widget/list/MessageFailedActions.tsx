import { type ReactNode, useState } from 'react';
import { Icon24FiXCircle, Icon24Refresh } from '@libs/uikit-rn';
import { ActionSheet } from '../ActionSheet';
import type { WidgetMessage } from '../core';

type MessageFailedActionsProps = {
  onResend: (message: WidgetMessage) => void;
  onCancel: (message: WidgetMessage) => void;
  /** Receives a function that opens the sheet. */
  children: (ask: (message: WidgetMessage) => void) => ReactNode;
};

/** One sheet for the whole chat that asks what to do with a message that could not be sent. */
export function MessageFailedActions({ onResend, onCancel, children }: MessageFailedActionsProps) {
  const [message, setMessage] = useState<WidgetMessage>();
  const choose = (act: typeof onResend) => (close: () => void) => {
    close();
    if (message) act(message);
  };
  return (
    <ActionSheet
      name="chat/failedMessage"
      label="Что сделать с сообщением"
      actions={[
        { title: 'Отправить снова', Icon: Icon24Refresh, onPress: choose(onResend) },
        { title: 'Отменить отправку', Icon: Icon24FiXCircle, onPress: choose(onCancel) },
      ]}
    >
      {(open) =>
        children((failed) => {
          setMessage(failed);
          open();
        })
      }
    </ActionSheet>
  );
}
