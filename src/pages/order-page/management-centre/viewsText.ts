import { plural } from '@core/russian';

/** "24 просмотра" */
export const viewsText = (count: number): string =>
  `${count} ${plural(count, 'просмотр', 'просмотра', 'просмотров')}`;
