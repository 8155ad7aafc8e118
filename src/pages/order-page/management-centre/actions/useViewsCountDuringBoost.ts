import { useEffect, useState } from 'react';
import { attempt } from '@core/logger';
import { keyValue } from '@platform/storage';

const getStorageKey = (orderId: string) => `VIEWS_BEFORE_BOOST_${orderId}`;

/** If storage fails there is no count, but everything else works. */
const tryStorage = <Result>(work: () => Promise<Result>) =>
  attempt(work, { tags: ['@storage', '#order'] }, 'Failed to keep the views before a boost');

type Views = { orderId: string; viewsCount: number; statusDescriptionType?: string | null };

/** How many specialists have viewed the order since the customer last boosted or published it on this device. */
export function useViewsCountDuringBoost({ orderId, viewsCount, statusDescriptionType }: Views) {
  const [saved, setSaved] = useState<{ orderId: string; count: number }>();
  useEffect(() => {
    let isWanted = true;
    void tryStorage(() => keyValue.get(getStorageKey(orderId))).then((count) => {
      if (isWanted && count) setSaved({ orderId, count: Number(count) });
    });
    return () => void (isWanted = false);
  }, [orderId]);

  const isCounted = statusDescriptionType === 'VIEWS_WITH_BOOST' && saved?.orderId === orderId;
  return {
    viewsCountDuringBoost: isCounted ? viewsCount - saved.count : null,
    setViewsCount: (count: number) => {
      void tryStorage(() => keyValue.set(getStorageKey(orderId), `${count}`));
      setSaved({ orderId, count });
    },
  };
}
