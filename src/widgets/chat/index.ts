export {
  type ChatAnalyticsPayload,
  type ChatAnalyticsPayloadRef,
  trackPageAdminChatShown,
  trackPagePrepChatShown,
  trackPrepChatActionClicked,
  trackPrepChatMenuShown,
} from './chatAnalytics';
export { ChatWidget } from './ChatWidget';
