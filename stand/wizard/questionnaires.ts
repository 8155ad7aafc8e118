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
/** Keyed by the names used to request them from the stand. */
export const questionnaires: Record<QuestionnaireName, Questionnaire> = all;

const byService = new Map<string, Questionnaire>([
  ...services.map(({ id, name }) => [id, { ...general, serviceId: id, title: name }] as const),
  ...Object.values(all).map((questionnaire) => [questionnaire.serviceId, questionnaire] as const),
]);

/** For a text that doesn't name a service. */
export const questionnaireForAnything: Questionnaire = { ...general, serviceId: '', title: 'Новый заказ' };

/** Finds a questionnaire by its name or by the ID of a service. Every service has one. */
export const findQuestionnaire = (name: string): Questionnaire | undefined =>
  Object.hasOwn(all, name) ? questionnaires[name as QuestionnaireName] : byService.get(name);
