export {
  type ChatAnalyticsPayload,
  type ChatAnalyticsPayloadRef,
  trackPagePrepChatShown,
  trackPrepChatActionClicked,
  trackPrepChatMenuShown,
} from './chatAnalytics';
export { ChatWidget } from './ChatWidget';
