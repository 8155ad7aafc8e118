import { createRequired, useRequired } from '@core/requiredContext';
import type { ChatHandlers } from './mergeHandlers';

export const ChatHandlersContext = createRequired<ChatHandlers>('ChatHandlersContext');

export const useHandlers = () =>
  useRequired(ChatHandlersContext, 'useHandlers should be used within the ChatHandlersContext.Provider!');
