import { NODE_METHODS, SUMMARY_BLOCK_ANSWER_TYPE, SUMMARY_BLOCK_TYPES } from '@features/wizard';
import type { SummaryBlock } from './data/summary';

/** In milliseconds. After this time, the summary behind the open questionnaire turns into skeletons. */
export const TIME_FOR_SUMMARY_GO_SKELETON_UNDER_PLAYER = 600;

export const FIELD_EDITING_DISALLOWED =
  'Эти данные нельзя изменить.\nНапишите в поддержку или создайте новый заказ.';

/** Identifies the specialists whose pictures the publish button shows. */
export const PROFILES_ROW_QUERY_KEY = 'listingProfilesQueryWizardForRow';

const skeletonBlock = (title: string | null, answersCount: number): SummaryBlock => ({
  type: SUMMARY_BLOCK_TYPES.CONTENT,
  title,
  options: { oldSessionId: '' },
  contents: [
    {
      title: 'test',
      slideId: 0,
      editingEnabled: true,
      actionMethod: NODE_METHODS.TYPES.RESUME,
      answers: Array.from({ length: answersCount }, () => ({
        type: SUMMARY_BLOCK_ANSWER_TYPE.DEFAULT,
        questionRole: null,
        value: '',
        hasPersonalData: false,
      })),
    },
  ],
});

/** Shown while there are no blocks. */
export const SKELETON_DATA: readonly SummaryBlock[] = [
  skeletonBlock('title', 1),
  skeletonBlock(null, 3),
  skeletonBlock('title', 2),
];
