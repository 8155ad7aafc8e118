import { services } from '../profile/trades';
import type { Questionnaire } from './questionnaire';
import { cleaning } from './questionnaires/cleaning';
import { dog } from './questionnaires/dog';
import { electricity } from './questionnaires/electricity';
import { general } from './questionnaires/general';
import { lawyer } from './questionnaires/lawyer';
import { manicure } from './questionnaires/manicure';
import { moving } from './questionnaires/moving';
import { tap } from './questionnaires/tap';
import { tutor } from './questionnaires/tutor';

const all = { cleaning, dog, electricity, lawyer, manicure, moving, tap, tutor };

export type QuestionnaireName = keyof typeof all;
/** By the names under which the stand can be asked for them. */
export const questionnaires: Record<QuestionnaireName, Questionnaire> = all;

const byService = new Map<string, Questionnaire>([
  ...services.map(({ id, name }) => [id, { ...general, serviceId: id, title: name }] as const),
  ...Object.values(all).map((questionnaire) => [questionnaire.serviceId, questionnaire] as const),
]);

/** For a text that names no service. */
export const questionnaireForAnything: Questionnaire = { ...general, serviceId: '', title: 'Новый заказ' };

/** By its name, or by the id of a service, each of which has one. */
export const findQuestionnaire = (name: string): Questionnaire | undefined =>
  Object.hasOwn(all, name) ? questionnaires[name as QuestionnaireName] : byService.get(name);
