import type { MessageAction } from '../api/records';

export const isPhoneAction = (action: MessageAction): action is MessageAction & { phone: string } =>
  action.type === 'call' && Boolean(action.phone);
