import { registerEvent, sendEventsForce } from '@core/analytics';
import { useMount } from '@core/hooks';
import { updates } from '@platform/updates';
import { type CodePushMeta, getCodePushMeta, removeCodePushMeta } from './codePushMeta';

type Status = 'success' | 'skipped' | 'failed';

const convertMsToSeconds = (milliseconds: number) => Math.floor(milliseconds / 1000);

export function getCodePushEventData(status: Status, meta: CodePushMeta, now: number) {
  const { hash, size, startDownloadingTime: start, endDownloadingTime: end } = meta;
  const times = start && end ? { download_duration: convertMsToSeconds(end - start) } : {};
  return {
    code_push_hash: hash,
    code_push_size: size,
    ...times,
    ...(start && end && status === 'success' ? { installation_duration: convertMsToSeconds(now - end) } : {}),
  };
}

async function trackCodePush(status: Status, payload: object = {}): Promise<void> {
  const meta = await getCodePushMeta();
  if (meta) await removeCodePushMeta();
  const fields = meta ? getCodePushEventData(status, meta, Date.now()) : {};
  registerEvent('code_push_passed', { code_push_status: status, ...fields, ...payload });
}

export function trackCodePushStarted(): void {
  registerEvent('code_push_started');
  sendEventsForce();
}
export const trackCodePushPassed = () => trackCodePush('success');
export const trackCodePushSkipped = () => trackCodePush('skipped');
export const trackCodePushFailed = (cancel_reason: string) => trackCodePush('failed', { cancel_reason });

/** For the first screen after an update: reports whether it succeeded. */
export const useTrackCodePushPassed = (): void =>
  useMount(async () => {
    const meta = await getCodePushMeta();
    if (!meta) return;
    await (updates.isRunning(meta.hash)
      ? trackCodePushPassed()
      : trackCodePushFailed('The update does not run'));
  });
