import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useAnalyticsIsReady } from '@core/analytics';
import { useMount, usePersistCallback } from '@core/hooks';
import { logger } from '@core/logger';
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

/** A silent update server must not hold up the start for longer. */
const CHECK_LIMIT = 15_000;
/** Seconds in the background after which a customer will not mind a restart. */
export const MINIMUM_BACKGROUND = 300;

const checkInTime = () =>
  new Promise<Awaited<ReturnType<typeof updates.check>>>((resolve, reject) => {
    const timer = setTimeout(() => reject(new Error('The update server does not answer')), CHECK_LIMIT);
    updates
      .check()
      .then(resolve, reject)
      .finally(() => clearTimeout(timer));
  });

async function tryDownloadAndInstall({ onChecked, onProgress, isAwaited }: Attempt): Promise<Outcome> {
  try {
    const found = await checkInTime();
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

/** Looks for an update, loads and installs it; `onDone` is told when there is nothing to wait for. */
export function useCodePush(onDone: () => void) {
  const [progress, setProgress] = useState(0);
  const [hasCodePush, setHasCodePush] = useState(false);
  const { isFocused: isAwaited } = useNavigation(); // asked anew: the download goes on when the screen is gone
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
