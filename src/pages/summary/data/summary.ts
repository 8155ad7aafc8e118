// The contents of a summary, and rules based on them.
import {
  DOMAINS,
  EVENTS,
  QUESTION_ROLES,
  SUMMARY_BLOCK_ANSWER_TYPE,
  SUMMARY_BLOCK_TYPES,
} from '@features/wizard';
import type {
  SummaryFileBlockAnswerFragment,
  SummaryQuery,
  SummaryVoverODefaultBlockAnswerFragment,
  SummaryVoverOHeadlessToggleBlockAnswerFragment,
} from '../api/Summary.generated';

export type Summary = NonNullable<SummaryQuery['summaryVoverO']>;
export type SummaryBlock = NonNullable<Summary['blocks']>[number];
export type SummaryContent = NonNullable<SummaryBlock['contents']>[number];
export type SummaryAnswer = NonNullable<SummaryContent['answers']>[number];
export type SummaryFile = NonNullable<SummaryFileBlockAnswerFragment['files']>[number];
export type SummaryEvent = NonNullable<Summary['events']>[number];
export type SummaryValidationError = NonNullable<Summary['validationErrors']>[number];
export type PublishOrderError = NonNullable<Summary['publishOrderErrors']>[number];

export const isDefaultAnswer = (answer: SummaryAnswer): answer is SummaryVoverODefaultBlockAnswerFragment =>
  answer.type === SUMMARY_BLOCK_ANSWER_TYPE.DEFAULT;
export const isFileAnswer = (answer: SummaryAnswer): answer is SummaryFileBlockAnswerFragment =>
  answer.type === SUMMARY_BLOCK_ANSWER_TYPE.FILE;
export const isToggleAnswer = (
  answer: SummaryAnswer,
): answer is SummaryVoverOHeadlessToggleBlockAnswerFragment =>
  answer.type === SUMMARY_BLOCK_ANSWER_TYPE.HEADLESS_TOGGLE;

const hasAnswer = (answer: SummaryAnswer): boolean => {
  if (isDefaultAnswer(answer)) return Boolean(answer.value);
  return isFileAnswer(answer) && Boolean(answer.files?.length);
};

/** Whether the customer has answered anything. */
export const summaryHasAnswers = (blocks: readonly SummaryBlock[]): boolean =>
  blocks.some(({ contents }) => contents?.some(({ answers }) => answers?.some(hasAnswer)));

/** The order's files. If there are two such blocks, the last one contains them. */
export function extractFilesFromAnswers(blocks: readonly SummaryBlock[]): readonly SummaryFile[] {
  const fileAnswers = blocks
    .filter(({ type }) => type === SUMMARY_BLOCK_TYPES.GENERIC)
    .flatMap(({ contents }) => {
      const found = contents
        ?.map(({ answers }) => answers?.find(({ questionRole }) => questionRole === QUESTION_ROLES.FILE))
        .find((answer) => answer !== undefined);
      return found ? [found] : [];
    });
  const last = fileAnswers.at(-1);
  return (last && isFileAnswer(last) && last.files) || [];
}

/** An error that concerns the whole order, not a particular slide. */
export const findCommonError = (
  errors: readonly SummaryValidationError[],
): SummaryValidationError | undefined => errors.find(({ slideId }) => !slideId);

/** Whether the questionnaire is editing an existing order. */
export const isNkDomain = (domain: string | null | undefined): boolean =>
  domain === DOMAINS.VOVERO_ORDER_UPDATE || domain === DOMAINS.VOVERO_ORDER_UPDATE_SIMPLE;

export const orderGotUpdates = (events: readonly SummaryEvent[] | null | undefined): boolean =>
  events?.some((event) => event?.type === EVENTS.ORDER_UPDATED) ?? false;

/** An order for a chosen specialist is only offered to others if its switch is on. */
export function orderOnlyForChosenSpec(blocks: readonly SummaryBlock[]): boolean {
  const toggle = blocks.find(({ type }) => type === SUMMARY_BLOCK_TYPES.TOGGLE);
  return toggle !== undefined && !toggle.contents?.[0]?.answers?.find(isToggleAnswer)?.checked;
}
