export {
  type ChatAnalyticsPayload,
  type ChatAnalyticsPayloadRef,
  trackAdminChatActionClicked,
  trackAdminChatMessageSent,
  trackAdminChatUploadPhotoSuccess,
  trackPageAdminChatShown,
  trackPagePrepChatShown,
  trackPrepChatActionClicked,
  trackPrepChatMenuShown,
  trackPrepChatMessageSent,
  trackPrepChatUploadPhotoSuccess,
} from './chatAnalytics';
export { ChatWidget } from './ChatWidget';
