/** Words in an order's title that trigger rare cases. */
const words = {
  duplicate: 'дубль',
  unspecified: 'ошибка',
  forbidden: 'запрещено',
  refused: 'отказ',
  late: 'не спеша',
  exists: 'снова',
  lacksVertical: 'без категории',
  lacksService: 'без услуги',
  unsaved: 'не сохранится',
  badTitle: 'не название',
};

export type Wish = keyof typeof words;

export const isWished = (title: string, wish: Wish) => title.toLowerCase().includes(words[wish]);
