import { useEffect, useState } from 'react';
import { usePersistCallback } from '@core/hooks';
import { DeprecatedHeading } from '@libs/uikit-rn';

type Props = {
  value: number;
  /** Counts up one by one. */
  withAnimation?: boolean;
  size?: 's' | 'm' | 'l';
};

const tickTime = 100;

export function AnimatedCounter({ value, withAnimation = false, size = 's' }: Props) {
  const [shown, setShown] = useState(value);
  const tick = usePersistCallback(() => setShown(withAnimation ? Math.min(shown + 1, value) : value));
  const isCounting = shown !== value;
  useEffect(() => {
    if (!isCounting) return;
    const timer = setInterval(tick, tickTime);
    return () => clearInterval(timer);
  }, [isCounting, tick]);
  return (
    <DeprecatedHeading size={size} color="g400" style={{ textAlign: 'right' }}>
      {shown}
    </DeprecatedHeading>
  );
}
