import { initChatHandlersContext } from '../core';
import { mergeHandlers } from './mergeHandlers';

export const { ChatHandlersProvider, useHandlers } = initChatHandlersContext(mergeHandlers);
