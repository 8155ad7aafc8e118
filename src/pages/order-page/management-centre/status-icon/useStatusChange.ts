import { usePrevious } from '@core/hooks';

type Status = { iconType: string; isRunning: boolean };

/**
 * Whether the status has changed since the last render. The first status doesn't count as a change, and neither
 * does the first icon.
 */
export function useStatusChange(status: Status): { isStatusChanged: boolean } {
  const before = usePrevious(status);
  const hasNewIcon = Boolean(before?.iconType) && before?.iconType !== status.iconType;
  return { isStatusChanged: hasNewIcon || (before !== undefined && before.isRunning !== status.isRunning) };
}
