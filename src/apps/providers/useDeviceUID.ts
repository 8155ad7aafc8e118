import { useState } from 'react';
import { useMount } from '@core/hooks';
import { attempt } from '@core/logger';
import { getUniqueId } from '@platform/device';

/** The device's unique id; undefined until the system has told it. */
export function useDeviceUID(): string | undefined {
  const [id, setId] = useState<string>();
  useMount(async () => {
    const told = await attempt(getUniqueId, { tags: ['@device'] }, 'Failed to read the device id');
    if (told) setId(told);
  });
  return id;
}
