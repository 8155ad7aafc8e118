import { expect, it } from 'vitest';
import { mergePublicOptions, mergeOptions } from './mergeOptions';

it("keeps a chat's own options over those of all chats", () => {
  const ofAll = mergeOptions();
  const merged = mergeOptions({
    behaviour: { $typeMapping: { system: [] }, imageValidation: { acceptTypes: ['image/png'] } },
    layout: { avatarPosition: { inbound: 'sticky-top', system: 'every' } },
  });
  expect(merged).toMatchObject({
    behaviour: {
      $typeMapping: { outbound: ['currentUser'], system: [] },
      imageValidation: { acceptTypes: ['image/png'], maxFiles: 10 },
      sender: { maxLength: 1000, maxLines: 5 },
    },
    layout: { allowFontScaling: true, avatarPosition: { inbound: 'top', outbound: 'none', system: 'none' } },
  });
  expect(mergeOptions(merged)).toEqual(merged);
  expect(mergeOptions()).toEqual(ofAll);
});

it('joins what several want different', () => {
  const closed = { labels: { chatDisabled: 'Чат закрыт', chatEmptyMessage: 'Пусто' } };
  const own = { labels: { chatDisabled: 'Нельзя' }, layout: { avatarPosition: { inbound: 'top' } } } as const;
  expect(mergePublicOptions(closed, own)).toEqual({
    labels: { chatDisabled: 'Нельзя', chatEmptyMessage: 'Пусто' },
    layout: { avatarPosition: { inbound: 'top', outbound: 'none', system: 'none' } },
  });
});
