import type { ChatEventLevel, ChatEventListener } from './chatEvents';

/** Prints events to the console, for debugging a chat. Only the two lowest levels can be turned off. */
export function createDebugLogger(level: ChatEventLevel): ChatEventListener {
  const printed: Partial<Record<ChatEventLevel, boolean>> = {
    VERBOSE: level === 'VERBOSE',
    DEBUG: level === 'VERBOSE' || level === 'DEBUG',
  };
  return (event) => {
    if (printed[event.level] === false) return;
    const { where }: Record<string, unknown> = event.details;
    const text = event.level === 'VERBOSE' ? `${String(where)}\n` : event.type;
    const line = `[CHAT] ${event.level.padEnd(5)}${text}`;
    const isOrdinary = ['VERBOSE', 'DEBUG', 'INFO'].includes(event.level);
    console[isOrdinary ? 'log' : 'warn'](line, event.details);
  };
}
