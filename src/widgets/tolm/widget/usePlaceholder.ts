import { useEffect, useRef, useState } from 'react';
import { useMount, usePersistCallback } from '@core/hooks';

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

type TypeWriting = {
  /** Nothing is typed without it. */
  textForTypeWriting?: string;
  /** Stands before the typed text. */
  staticText?: string;
  onComplete: () => void;
  onTextChanged: (text: string) => void;
};

/** Types one text after another. The first one, and the first after a break, is complete at once. */
export function useTypeWriting({
  textForTypeWriting = '',
  staticText = '',
  onComplete,
  onTextChanged,
}: TypeWriting): void {
  const complete = usePersistCallback(onComplete);
  const change = usePersistCallback(onTextChanged);
  const wasTyping = useRef(false);
  useEffect(() => {
    const isFirst = !wasTyping.current;
    wasTyping.current = textForTypeWriting !== '';
    if (!textForTypeWriting) return;
    let timer: ReturnType<typeof setTimeout>;
    const write = (length: number): void => {
      change(staticText + textForTypeWriting.slice(0, length));
      if (length < textForTypeWriting.length) timer = setTimeout(() => write(length + 1), LETTER);
      else complete();
    };
    write(isFirst ? textForTypeWriting.length : 0);
    return () => clearTimeout(timer);
  }, [textForTypeWriting, staticText, complete, change]);
}

type Placeholder = {
  searchTerm: string;
  onPlaceholderChanged: (placeholder: string) => void;
  /** For fields that have a placeholder of their own. */
  disableAnimation: boolean;
};

/** Search examples that are typed out one after another while the field is empty. */
export function usePlaceholder({ searchTerm, onPlaceholderChanged, disableAnimation }: Placeholder): void {
  const [index, setIndex] = useState(0);
  const pause = useRef<ReturnType<typeof setTimeout>>(undefined);
  useMount(() => () => clearTimeout(pause.current));
  useTypeWriting({
    textForTypeWriting: searchTerm || disableAnimation ? undefined : SERVICE_LIST_FOR_PLACEHOLDER[index],
    onTextChanged: onPlaceholderChanged,
    onComplete() {
      clearTimeout(pause.current);
      pause.current = setTimeout(() => setIndex((index + 1) % SERVICE_LIST_FOR_PLACEHOLDER.length), PAUSE);
    },
  });
}
