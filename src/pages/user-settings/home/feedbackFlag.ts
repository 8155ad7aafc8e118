import { attempt } from '@core/logger';
import { keyValue } from '@platform/storage';

const FEEDBACK_KEY = 'hasSentVoverOAppFeedback';

/** Applies to this phone, whoever is signed in. */
export const getHasSentFeedback = async (): Promise<boolean> => Boolean(await keyValue.get(FEEDBACK_KEY));

export const setHasSentFeedback = (): void =>
  void attempt(
    () => keyValue.set(FEEDBACK_KEY, '1'),
    { tags: ['@storage', '#userSettings'] },
    'Failed to remember the feedback',
  );
