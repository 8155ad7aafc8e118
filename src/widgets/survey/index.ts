export { AnswerRows } from './AnswerRows';
export { ReasonsPage } from './ReasonsPage';
export { sendAnswers } from './sendAnswers';
export { getTicked, type Ticks, useTicks } from './ticks';
