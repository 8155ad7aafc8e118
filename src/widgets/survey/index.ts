export { AnswerRows } from './AnswerRows';
export { OTHER_REASON_KEY, Reasons, useReasons } from './Reasons';
export { ReasonsPage } from './ReasonsPage';
export { sendAnswers } from './sendAnswers';
export { getSelectedReasons, type Ticks, useTicks } from './ticks';
