import { type ReactNode, useEffect, useRef } from 'react';
import { usePersistCallback } from '@core/hooks';
import { IntersectionObserver } from '@libs/uikit-rn';
import { useContextMapAtomValue } from '../store/context';

type TypingHandlerProps = {
  profileId: string;
  onVisible: () => void;
  /** Called once each time the specialist types, as soon as the customer can see it. */
  onTyping: () => void;
  children: ReactNode;
};

/** Reports when its content is visible, and when its specialist can be seen typing. */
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
