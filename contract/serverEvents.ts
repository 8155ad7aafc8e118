type Id = string | number;
type Reader = { userId: Id; userType: string; extUserId: string };

/** The events that the server sends by name, outside of subscriptions, with their data. */
export type ServerEvents = {
  MSG_VIEWING_ORDER: { orderId: Id; extUserId: string; userType: string };
  MSG_IS_WRITING_TO_ZAYAVKA: { orderId: number; extUserId: string; userType: string; isWriting: boolean };
  MSG_MESSENGER_NOTIFY: { containerId: Id; notShownCount: number };
  MSG_USER_STATUS_CHANGED: { extUserId: string; status: string };
  MSG_CHAT_REMOVED: { id: Id; isHiddenDeleted?: boolean };
  MSG_CHAT_WAS_READ: { shownMessages: { messageId: Id; users: Reader[] }[] };
  MSG_IS_WRITING_TO_CHAT: { containerId: Id; extUserId: string; isWriting: boolean };
};
