import { pureMergeWith } from '@core/deepMerge';
import type { ChatOptions, ChatOptionsOverride } from './chatOptions';
import { DEFAULT_OPTIONS } from './defaultOptions';

/** Lists replace each other as a whole. An empty one says that everybody's messages scroll the list. */
const coreOptionsMerger = (held: unknown, given: unknown, name: string) =>
  name === 'disableStickyScrollFrom' && held && Array.isArray(given) && given.length === 0
    ? 'none'
    : undefined;

/**
 * Combines the options of a chat's screen, which win, with those of the platform and of all chats. Only the platform has
 * some of them.
 */
export function mergeCoreOptions(
  options?: ChatOptionsOverride,
  platformOverrides?: ChatOptionsOverride,
  ...others: ChatOptionsOverride[]
): ChatOptions {
  const layers = [platformOverrides, options, ...others];
  return pureMergeWith(DEFAULT_OPTIONS, layers, coreOptionsMerger) as ChatOptions;
}

/** Combines overrides by the same rules. Later ones win. */
export const mergeCorePublicOptions = (...options: ChatOptionsOverride[]): ChatOptionsOverride =>
  pureMergeWith({}, options, coreOptionsMerger);
