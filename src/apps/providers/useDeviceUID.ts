import { useState } from 'react';
import { useMount } from '@core/hooks';
import { attempt } from '@core/logger';
import { getUniqueId } from '@platform/device';
import { whenIdle } from '@platform/idle';

/** The device's unique ID. Undefined until the system provides it, which the app's start doesn't wait for. */
export function useDeviceUID(): string | undefined {
  const [id, setId] = useState<string>();
  useMount(() =>
    whenIdle(() => {
      void attempt(getUniqueId, { tags: ['@device'] }, 'Failed to read the device id').then(
        (told) => told && setId(told),
      );
    }),
  );
  return id;
}
