import { keyValue } from '@platform/storage';

/** The support chat belongs to the customer: hand this to `useLogout`. */
export const clearIntercomChatData = (): Promise<void> => keyValue.remove('support_chat_data');
