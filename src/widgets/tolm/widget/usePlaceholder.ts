import { useEffect, useState } from 'react';

export const SERVICE_LIST_FOR_PLACEHOLDER = [
  'Массаж',
  'Уборка',
  'Не работает душ',
  'Английский язык',
  'Стрижка',
  'Психология',
  'Сантехника',
  'Йога online',
  'Повесить полку',
  'Сломался замок',
  'Греется зарядка',
];

/** Milliseconds between letters, and between examples. */
const LETTER = 200;
const PAUSE = 4000;

type Writing = { name: number; letters: number };

const nameAt = ({ name }: Writing): string => SERVICE_LIST_FOR_PLACEHOLDER[name]!;
const whole = ({ name }: Writing): Writing => ({ name, letters: nameAt({ name, letters: 0 }).length });

/** What to type next, and after how long. */
const writeOn = (writing: Writing): { next: Writing; after: number } =>
  writing.letters < nameAt(writing).length
    ? { next: { ...writing, letters: writing.letters + 1 }, after: LETTER }
    : { next: { name: (writing.name + 1) % SERVICE_LIST_FOR_PLACEHOLDER.length, letters: 0 }, after: PAUSE };

/** Search examples that are typed out one after another while the field is empty. */
export function usePlaceholder({ isPaused }: { isPaused: boolean }): string {
  const [writing, setWriting] = useState(() => whole({ name: 0, letters: 0 }));
  if (isPaused && writing.letters < nameAt(writing).length) setWriting(whole(writing));
  useEffect(() => {
    if (isPaused) return;
    const { next, after } = writeOn(writing);
    const timer = setTimeout(() => setWriting(next), after);
    return () => clearTimeout(timer);
  }, [isPaused, writing]);
  return nameAt(writing).slice(0, writing.letters);
}
