import { type ReactNode, useEffect, useRef } from 'react';
import { usePersistCallback } from '@core/hooks';
import { useContextMapAtomValue } from '@entities/order-store';
import { IntersectionObserver } from '@libs/uikit-rn';

type TypingHandlerProps = {
  profileId: string;
  onVisible: () => void;
  /** Called once for each time that the specialist writes, as soon as the customer can see it. */
  onTyping: () => void;
  children: ReactNode;
};

/** Tells that its content is seen, and that its specialist is seen writing. */
export function TypingHandler({ profileId, onVisible, onTyping, children }: TypingHandlerProps) {
  const { writingTime } = useContextMapAtomValue(({ profiles }) => profiles.writing, profileId);
  const isWriting = writingTime !== 0;
  const isVisible = useRef(false);
  const isToReport = useRef(false);
  const report = usePersistCallback(() => {
    if (!isVisible.current || !isToReport.current) return;
    isToReport.current = false;
    onTyping();
  });
  useEffect(() => {
    isToReport.current = isWriting;
    report();
  }, [isWriting, report]);
  return (
    <IntersectionObserver
      onVisible={() => {
        isVisible.current = true;
        onVisible();
        report();
      }}
      onHidden={() => {
        isVisible.current = false;
      }}
    >
      {children}
    </IntersectionObserver>
  );
}
