// The hooks from which a chat is built. Those of a single request or subscription are only in `../index.ts`.
export { useMessageActionHandler } from '../actions/useMessageActionHandler';
export { useChatClient, useChatContext, useChatPersister } from '../api/contexts';
export { useChatActions } from '../chats/useChatActions';
export { useWidgetQueriesRefetch } from '../chats/useWidgetQueriesRefetch';
export { usePersistedText } from '../draft/usePersistedText';
export { useWidgetSenderState, useWidgetStorage } from '../draft/useWidgetStorage';
export { useEventReporter } from '../events/useEventReporter';
export { useFetcherLog } from '../events/useFetcherLog';
export { useFailedMessages } from '../history/useSendMessageMutation';
export { useSendMutationAdditionalVariables } from '../history/useSendMutationAdditionalVariables';
export { useEnrichedMessages } from '../messages/useEnrichedMessages';
export { useFirstUnreadMessageId } from '../messages/useFirstUnreadMessageId';
export { useRtpEvent } from '../socket/useRtpEvent';
export { useRtpState } from '../socket/useRtpState';
export { useSubscription } from '../socket/useSubscription';
export { useNotifyIsTyping } from '../typing/useNotifyIsTyping';
export { useBatchFnCalls } from './useBatchFnCalls';
export { usePersistCallback as usePersistentCallback } from '@core/hooks';
