import { useEffect, useState } from 'react';
import { WAITING_REPLIES_STATUS_TEXT } from '@entities/order';

/** How many milliseconds "waiting for replies" is shown, even if there are already some. */
const WAITING_LASTS = 3000;

export function useReadableStatus(statusText: string): string {
  const isWaiting = statusText === WAITING_REPLIES_STATUS_TEXT;
  const [wasWaiting, setWasWaiting] = useState(isWaiting);
  const [isHeld, setHeld] = useState(isWaiting);
  if (isWaiting !== wasWaiting) {
    setWasWaiting(isWaiting);
    if (isWaiting) setHeld(true);
  }
  useEffect(() => {
    if (!isHeld) return;
    const timer = setTimeout(() => setHeld(false), WAITING_LASTS);
    return () => clearTimeout(timer);
  }, [isHeld]);
  return isHeld ? WAITING_REPLIES_STATUS_TEXT : statusText;
}
