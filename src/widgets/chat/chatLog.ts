import { isPlainRecord } from '@core/deepMerge';
import { logger } from '@core/logger';
import type { ChatEvent, ChatEventLevel } from '@features/chat-widget';

/** Names of fields whose texts tell neither who people are nor what they write to each other. */
const harmless =
  /^(_?id|\$key|\$state|code|component|componentStack|eventName|relValue|subscriptionName)$|(Ids?|[tT]ype|typename)$/;

/** The same record without people's words, names, phones and pictures. */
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

/** Private letters are nobody's business: of them only ids and counts get into the log. */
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
