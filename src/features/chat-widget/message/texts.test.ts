import { expect, it } from 'vitest';
import type { MessageAction } from '../core';
import { type HtmlNode, isElement, parseHtml, withActions } from './htmlTree';
import { inlineStyle } from './inlineStyle';
import { findLinks } from './links';

it.each([
  ['Приеду в 9.30, ждите.Спасибо!', []],
  ['Смотрите velto.example.com/help, там всё', ['http://velto.example.com/help']],
  ['https://a.com и www.b.ru.', ['https://a.com', 'http://www.b.ru']],
  ['Пишите на anna@mail.ru', ['mailto:anna@mail.ru']],
])('finds the links of "%s"', (text, urls) => {
  const parts = findLinks(text);
  expect(parts.flatMap(({ url }) => url ?? [])).toEqual(urls);
  expect(parts.map((part) => part.text).join('')).toBe(text);
});

it('reads HTML as text and elements, without what is not meant to be seen', () => {
  expect(parseHtml('<p>Цена\n   5&nbsp;000 &amp; <b>скидка</b></p><style>p{}</style>')).toEqual([
    {
      tag: 'p',
      attributes: {},
      children: ['Цена 5\u00a0000 & ', { tag: 'b', attributes: {}, children: ['скидка'] }],
    },
  ]);
});

it('flattens what is nested more deeply than any screen can show', () => {
  const depthOf = (nodes: HtmlNode[]): number =>
    Math.max(0, ...nodes.map((node) => (isElement(node) ? 1 + depthOf(node.children) : 0)));
  const tree = parseHtml(`${'<i>'.repeat(20_000)}Здравствуйте<style>p{}</style>${'</i>'.repeat(20_000)}!`);
  expect(depthOf(tree)).toBe(100);
  expect(JSON.stringify(tree)).toContain('["Здравствуйте"]');
  expect(tree[1]).toBe('!');
});

it('lets links say and call what their actions do', () => {
  const action = (_id: string, fields: object) => ({ _id, type: 'api', ...fields }) as MessageAction;
  const actions = [action('1', { label: 'Да' }), action('2', { type: 'call', phone: '+79161234567' })];
  const link = (id: string, content: string) => `<a href="/old" data-action-id="${id}">${content}</a>`;
  const html = link('1', 'Yes') + link('1', '<b>Yes</b>') + link('2', 'Звоните') + link('3', 'Ещё');
  const drawn = withActions(parseHtml(html), actions);
  expect(drawn).toMatchObject([
    { children: ['Да'], attributes: { href: '/old' } },
    { children: [{ children: ['Yes'] }] },
    { children: ['Звоните'], attributes: { href: 'tel:+79161234567' } },
    { children: ['Ещё'], attributes: { href: '/old' } },
  ]);
});

it('takes only those inline styles that every phone can draw', () => {
  const css =
    'color: #f00; font-size:14px; font-weight: boldest; width: 1e9px; padding-left: 8px; margin: 0 auto';
  expect(inlineStyle(css)).toEqual({ text: { color: '#f00', fontSize: 14 }, box: { paddingLeft: 8 } });
});
