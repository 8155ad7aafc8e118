export { AnswerRows } from './AnswerRows';
export { sendAnswers } from './sendAnswers';
export { getTicked, type Ticks, useTicks } from './ticks';
