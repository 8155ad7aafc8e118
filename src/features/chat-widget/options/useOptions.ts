import { createRequired, useRequired } from '@core/requiredContext';
import type { ChatOptions } from '../core';

export const ChatOptionsContext = createRequired<ChatOptions>('ChatOptionsContext');

export const useOptions = () =>
  useRequired(ChatOptionsContext, 'useOptions should be used within the ChatOptionsProvider!');
