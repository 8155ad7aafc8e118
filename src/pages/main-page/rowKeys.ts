import type { MainScreenListItem } from './mainScreenList';

/** Identifies a row by its content, so that it remains the same row wherever it moves. */
export function keyExtractor(item: MainScreenListItem, position: number): string {
  switch (item.__typename) {
    case 'VoverOOrdersCardDraft':
      return join(item.__typename, item.sessionId);
    case 'VoverOOrdersCard':
    case 'VoverOOrdersCardOrder':
    case 'VoverOOrdersCardWithSpecialist':
      return join(item.__typename, item.order?._id ?? position);
    case 'MainVoverOServicesBlock':
      if (item.rubricaType === 'rubricatorHeader') return join(item.__typename, item.index);
      return join(item.__typename, item.index, item.title?.text || position);
    default:
      return join(item.__typename, item.index);
  }
}

const join = (...parts: (string | number)[]) => parts.join('_');

/** The server may send the same item twice, but a list needs unique keys. */
export function tellApart(keys: string[]): string[] {
  const seen = new Set<string>();
  return keys.map((key, position) => {
    const own = seen.has(key) ? join(key, position) : key;
    seen.add(own);
    return own;
  });
}
