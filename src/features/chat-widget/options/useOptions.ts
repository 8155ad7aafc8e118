import { createRequired, useRequired } from '../api/contexts';
import type { ChatOptions } from './chatOptions';

export const ChatOptionsContext = createRequired<ChatOptions>('ChatOptionsContext');

export const useOptions = () =>
  useRequired(ChatOptionsContext, 'useOptions should be used within the ChatOptionsProvider!');
