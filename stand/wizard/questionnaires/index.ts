import { tap } from './tap';

/** By the names under which the stand can be asked for them. */
export const questionnaires = { tap };
export type QuestionnaireName = keyof typeof questionnaires;
