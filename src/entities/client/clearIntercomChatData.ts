import { keyValue } from '@platform/storage';

/** Removes the customer's support chat from this device: pass it to `useLogout`. */
export const clearIntercomChatData = (): Promise<void> => keyValue.remove('support_chat_data');
