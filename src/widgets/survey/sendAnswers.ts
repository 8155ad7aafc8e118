import { sendEventsForceAsync } from '@core/analytics';
import { attempt } from '@core/logger';
import { giveUpAfter } from '@core/waiting';

/** Milliseconds. Without a network the events stay on the device and go out later, so nobody has to wait for them. */
const LONGEST_WAIT = 5000;

/** For answers that are events: sends them now, and never fails. `action` names them in the log. */
export const sendAnswers = (action: string) =>
  attempt(
    () => giveUpAfter(LONGEST_WAIT, sendEventsForceAsync()),
    { tags: ['#analytics'], event: { action } },
    'Cannot send analytics',
  );
