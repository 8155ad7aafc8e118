import { expect, it } from 'vitest';
import { highlightVelto } from './highlightVelto';

it.each([
  ['Велто найдёт', '|Велто| найдёт'],
  ['Ваш велто и другой велто', 'Ваш |велто| и другой велто'],
  ['О велтовцах', 'О |велто|вцах'],
  ['ВЕЛТО', 'ВЕЛТО'],
])('marks the name in "%s"', (title, marked) => {
  const parts = highlightVelto(title, () => {});
  const textOf = (part: (typeof parts)[number]) =>
    typeof part === 'string' ? part : `|${part.props.children as string}|`;
  expect(typeof parts === 'string' ? parts : parts.map(textOf).join('')).toBe(marked);
});
