import { useState } from 'react';

let lastStamp = 0;

/** `prefix` and the time of mounting, moved on where two components mount in the same millisecond. */
export function useTimeStampedName(prefix: string): string {
  const [name] = useState(() => {
    lastStamp = Math.max(Date.now(), lastStamp + 1);
    return `${prefix}_${lastStamp}`;
  });
  return name;
}
