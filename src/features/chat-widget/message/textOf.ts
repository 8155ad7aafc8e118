import { hasImageContent, type WidgetMessage } from '../core';

/** What the author wrote, without formatting. */
export const textOf = (message: WidgetMessage): string =>
  hasImageContent(message) ? message.caption : message.text;
