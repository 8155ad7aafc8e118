import { initChatOptionsContext } from '../core';
import { mergeOptions } from './mergeOptions';

export const { ChatOptionsProvider, useOptions } = initChatOptionsContext(mergeOptions);
