import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useAnalyticsIsReady } from '@core/analytics';
import { useMount, usePersistCallback } from '@core/hooks';
import { logger } from '@core/logger';
import { giveUpAfter } from '@core/waiting';
import { launchScreen } from '@platform/launch-screen';
import { type DownloadProgress, updates } from '@platform/updates';
import { setCodePushMeta, updateCodePushMeta } from './codePushMeta';
import { trackCodePushFailed, trackCodePushStarted } from './trackCodePush';

type Outcome = 'upToDate' | 'installed' | 'ignored' | 'failed';
type Attempt = {
  onChecked: (found: boolean) => void;
  onProgress: (progress: DownloadProgress) => void;
  isAwaited: () => boolean;
};

/** In milliseconds. An update server that doesn't respond must not delay the start for longer. */
const CHECK_LIMIT = 15_000;
/** After this many seconds in the background, a customer won't mind a restart. */
export const MINIMUM_BACKGROUND = 300;

async function tryDownloadAndInstall({ onChecked, onProgress, isAwaited }: Attempt): Promise<Outcome> {
  try {
    const found = await giveUpAfter(CHECK_LIMIT, updates.check());
    if (found === undefined) throw new Error('The update server does not answer');
    onChecked(Boolean(found));
    if (!found) return 'upToDate';
    void launchScreen.hide();
    await setCodePushMeta(found);
    const startDownloadingTime = Date.now();
    await updates.download(onProgress);
    if (!isAwaited()) {
      updates.installOnResume(MINIMUM_BACKGROUND);
      return 'ignored';
    }
    await updateCodePushMeta({ startDownloadingTime, endDownloadingTime: Date.now() });
    await updates.installNow();
    return 'installed';
  } catch (error) {
    logger.warn({ error, tags: ['#CodePush'] }, 'Failed to install CodePush');
    if (isAwaited()) await trackCodePushFailed(error instanceof Error ? error.message : String(error));
    return 'failed';
  }
}

const toPercent = ({ receivedBytes, totalBytes }: DownloadProgress): number =>
  Math.min(100, Math.max(0, Math.floor((100 * receivedBytes) / totalBytes) || 0));

/** Finds, downloads and installs an update. Calls `onDone` if there is nothing to wait for. */
export function useCodePush(onDone: () => void) {
  const [progress, setProgress] = useState(0);
  const [hasCodePush, setHasCodePush] = useState(false);
  const { isFocused: isAwaited } = useNavigation(); // also called after the customer has left the screen
  const finish = usePersistCallback(onDone);

  useMount(() => {
    void tryDownloadAndInstall({
      onChecked: setHasCodePush,
      onProgress: (event) => setProgress(toPercent(event)),
      isAwaited,
    }).then((outcome) => {
      if (isAwaited() && (outcome === 'upToDate' || outcome === 'failed')) finish();
    });
  });
  useAnalyticsIsReady(trackCodePushStarted);

  return { progress, hasCodePush };
}
