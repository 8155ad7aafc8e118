import { plural } from '@core/russian';

/** "3 новых сообщения" */
export const newMessagesText = (count: number): string =>
  `${count} ${plural(count, 'новое сообщение', 'новых сообщения', 'новых сообщений')}`;
