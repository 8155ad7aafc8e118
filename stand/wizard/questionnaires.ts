import type { Questionnaire } from './questionnaire';
import { cleaning } from './questionnaires/cleaning';
import { dog } from './questionnaires/dog';
import { electricity } from './questionnaires/electricity';
import { lawyer } from './questionnaires/lawyer';
import { manicure } from './questionnaires/manicure';
import { moving } from './questionnaires/moving';
import { tap } from './questionnaires/tap';
import { tutor } from './questionnaires/tutor';

const all = { cleaning, dog, electricity, lawyer, manicure, moving, tap, tutor };

export type QuestionnaireName = keyof typeof all;
/** By the names under which the stand can be asked for them. */
export const questionnaires: Record<QuestionnaireName, Questionnaire> = all;
export const isQuestionnaireName = (name: unknown): name is QuestionnaireName =>
  typeof name === 'string' && Object.hasOwn(all, name);
