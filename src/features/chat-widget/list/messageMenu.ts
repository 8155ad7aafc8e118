import { showToast, Vibro } from '@libs/uikit-rn';
import { clipboard } from '@platform/clipboard';
import type { WidgetMessage } from '../core';
import { textOf } from '../message/textOf';

/** Runs the action chosen in a message's menu. */
export async function contextMenuActionHandler(id: string, message: WidgetMessage): Promise<void> {
  if (id !== 'COPY') return;
  await clipboard.copy(textOf(message));
  Vibro.play('singleSoft');
  showToast('Сообщение скопировано');
}
