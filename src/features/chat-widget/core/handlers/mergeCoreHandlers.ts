import { deepMerge } from '@core/deepMerge';
import type { ChatHandlers } from './chatHandlers';
import { composeMessageActionHandler } from './composeMessageActionHandler';

type PlatformHandlers = Pick<ChatHandlers, 'defaultMessageActionHandler'> & Partial<ChatHandlers>;

/**
 * Adds the handlers of a chat's screen to those of the platform. Actions of messages always pass through the chain, with
 * the platform in the middle.
 */
export const mergeCoreHandlers = <Defaults extends PlatformHandlers>(
  platformDefaults: Defaults,
  handlers: Partial<ChatHandlers> = {},
) => ({
  ...deepMerge(platformDefaults, handlers),
  messageActionHandler: composeMessageActionHandler(
    platformDefaults.defaultMessageActionHandler,
    handlers.messageActionPreHandler,
    handlers.messageActionPostHandler,
  ),
});
