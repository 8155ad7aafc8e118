import { useEffect, useRef, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { usePersistCallback } from '@core/hooks';
import { bindShortWords } from '@core/russian';
import { OrderPrigsAndListingTitle } from '@entities/order';

type OrderPrigsTitleProps = {
  title: string;
  /** Shows animated dots after the title. */
  titleWithDots: boolean;
  statusDescription: string;
  /** Called with each title when it is first seen, but not when it scrolls back into view. */
  onChangeWhileShown?: (title: string) => void;
  counterValue: number;
  withVisibleCounter: boolean;
  withoutAnimation?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** The heading above the suitable specialists. */
export function OrderPrigsTitle({
  title,
  titleWithDots,
  statusDescription,
  onChangeWhileShown,
  ...look
}: OrderPrigsTitleProps) {
  const [isSeen, setIsSeen] = useState(false);
  const told = useRef('');
  const tell = usePersistCallback((seen: string) => {
    if (seen === told.current) return;
    told.current = seen;
    onChangeWhileShown?.(seen);
  });
  useEffect(() => {
    if (isSeen && title) tell(title);
  }, [isSeen, title, tell]);
  return (
    <OrderPrigsAndListingTitle
      {...look}
      viewKey={title}
      statusText={title}
      withStatusTextDots={titleWithDots}
      statusDescription={bindShortWords(statusDescription)}
      textSize="m"
      {...(onChangeWhileShown && { onVisible: () => setIsSeen(true), onHidden: () => setIsSeen(false) })}
    />
  );
}
