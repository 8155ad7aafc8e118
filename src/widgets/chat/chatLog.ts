import { isPlainRecord } from '@core/deepMerge';
import { logger } from '@core/logger';
import type { ChatEvent, ChatEventLevel } from '@features/chat-widget';

/** Names of fields that reveal neither people's identities nor what they write. */
const harmless =
  /^(_?id|\$key|\$state|code|component|componentStack|eventName|relValue|subscriptionName)$|(Ids?|[tT]ype|typename)$/;

/** A copy of the record without people's messages, names, phone numbers and pictures. */
function withoutWords(value: unknown, field = ''): unknown {
  if (typeof value === 'string') return harmless.test(field) ? value : undefined;
  if (Array.isArray(value)) return value.map((each) => withoutWords(each, field));
  if (!isPlainRecord(value)) return typeof value === 'object' ? null : value;
  return Object.fromEntries(Object.entries(value).map(([name, inner]) => [name, withoutWords(inner, name)]));
}

const logLevels = {
  VERBOSE: 'info',
  DEBUG: 'debug',
  INFO: 'info',
  WARN: 'warn',
  ERROR: 'error',
  FATAL: 'error',
} as const satisfies Record<ChatEventLevel, keyof typeof logger>;

/** Messages are private, so only IDs and counts are logged. */
export function loggerListener({ type, level, details }: ChatEvent): void {
  const { error, ...others } = details as Record<string, unknown>;
  logger[logLevels[level]](
    {
      error,
      msgData: withoutWords(others) as object,
      tags: ['#chat', 'ChatWidget'],
      event: { action: type },
    },
    type,
  );
}
