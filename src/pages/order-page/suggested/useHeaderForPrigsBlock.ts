import { useEffect, useState } from 'react';
import { usePersistCallback } from '@core/hooks';
import type { PrigsHeader } from '../block/blockSettings';

export const TITLE_FINAL_STEP = 'Подходящие специалисты';
export const DESCRIPTION_FINAL_STEP = 'Дождитесь откликов специалистов или сами напишите тем, кто понравится';

const step = (title: string, statusDescription: string): PrigsHeader => ({
  title,
  titleWithDots: title !== '',
  statusDescription,
  withCounterValue: false,
  itemsVisible: false,
});
const atWork = 'Работаем над заказом';
const steps: readonly PrigsHeader[] = [
  step('', ''),
  step(atWork, 'Отбираем тех, у кого есть нужный опыт'),
  step(atWork, 'Сверяемся с расписанием'),
  step(atWork, 'Пересчитываем звёздочки в отзывах'),
  {
    title: TITLE_FINAL_STEP,
    titleWithDots: false,
    statusDescription: DESCRIPTION_FINAL_STEP,
    withCounterValue: true,
    itemsVisible: true,
  },
];
const FOUND = steps.length - 1;
/** This step stays while there are too few specialists to show. */
const STILL_SEARCHING = FOUND - 1;
const STEP_TIME = 1000;

type Block = {
  isBlockVisible: boolean;
  withAnimation: boolean;
  isFetched: boolean;
  /** There are enough specialists to show. */
  canShowFinalStatus: boolean;
};

/** Explains how specialists are found, step by step for a new order. For other orders, shows the result. */
export function useHeaderForPrigsBlock({
  isBlockVisible,
  withAnimation,
  isFetched,
  canShowFinalStatus,
}: Block): PrigsHeader {
  const [shown, setShown] = useState(0);
  const last = canShowFinalStatus ? FOUND : STILL_SEARCHING;
  const getLast = usePersistCallback(() => last);
  const isTelling = withAnimation && isBlockVisible && isFetched;
  useEffect(() => {
    if (!isTelling) return;
    // Anything found while the steps are shown is ignored here.
    const end = getLast();
    let next = 0;
    const ticker = setInterval(() => {
      next += 1;
      setShown(next);
      if (next === end) clearInterval(ticker);
    }, STEP_TIME);
    return () => {
      clearInterval(ticker);
      setShown(0);
    };
  }, [isTelling, getLast]);
  return steps[withAnimation ? shown : last]!;
}
