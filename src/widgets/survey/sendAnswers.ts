import { sendEventsForceAsync } from '@core/analytics';
import { attempt } from '@core/logger';
import { giveUpAfter } from '@core/waiting';

/**
 * In milliseconds. If there is no network, the events are stored and sent later, so nobody has to wait for them.
 */
const LONGEST_WAIT = 5000;

/** For answers that are sent as events: sends them now, and never fails. `action` is their name in the log. */
export const sendAnswers = (action: string) =>
  attempt(
    () => giveUpAfter(LONGEST_WAIT, sendEventsForceAsync()),
    { tags: ['#analytics'], event: { action } },
    'Cannot send analytics',
  );
