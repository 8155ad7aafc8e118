import { useState } from 'react';

let lastStamp = 0;

/**
 * Combines `prefix` with the mounting time. The name is unique even if two components mount in the same
 * millisecond.
 */
export function useTimeStampedName(prefix: string): `${string}_${number}` {
  const [name] = useState(() => {
    lastStamp = Math.max(Date.now(), lastStamp + 1);
    return `${prefix}_${lastStamp}` as const;
  });
  return name;
}
