import { attachFile } from '../files/filesAnswers';
import type { Context, World } from '../world';
import {
  type Given,
  type GivenAnswer,
  questionId,
  type Questionnaire,
  questionsOf,
  type Slide,
  slideIdAt,
  slideWith,
} from './questionnaire';
import { findQuestionnaire, questionnaires, type QuestionnaireName } from './questionnaires';

/** A questionnaire that somebody answers. */
export type WizardSession = {
  id: string;
  /** Null until whoever answers has signed in. */
  customerId: string | null;
  questionnaire: Questionnaire;
  /** What the order is called. */
  title: string;
  /** The specialist whom the customer has in mind. */
  chosenId: string | null;
  /** The customer wants a new order, although there is a draft or an order already. */
  isNewWanted: boolean;
  begunAt: number;
  /** By the ids of their questions. */
  answers: Map<number, GivenAnswer[]>;
  /** The one that was shown last. */
  slideId: number;
  /** The customer has thrown the draft away. */
  isHidden: boolean;
  /** The state in which the session's order has it; null until there is one. */
  orderedAs: string | null;
};

/** What opens for whoever names no session: a questionnaire, and the place of its slide, from 1. */
export function chooseQuestionnaire(world: World, name?: string, slide?: number) {
  const questionnaire = name === undefined ? world.toOpen.questionnaire : findQuestionnaire(name);
  if (!questionnaire) throw new Error(`Unknown questionnaire: ${name}`);
  const slideId = slide === undefined ? undefined : slideIdAt(slide - 1);
  if (slideId !== undefined && !slideWith(questionnaire, slideId)) throw new Error(`No slide ${slide}`);
  world.toOpen = { questionnaire, slideId };
}

const isMadeToOrder = ({ orders }: World, { id }: WizardSession) =>
  orders.some(({ sessionId }) => sessionId === id);

/** The latest first. */
export const sessionsOf = ({ world, customer }: Context): WizardSession[] =>
  world.wizardSessions.filter(({ customerId }) => customerId === (customer?.id ?? null)).toReversed();

/** Those that the asker has neither ordered from nor thrown away. */
export const unfinishedOf = (context: Context): WizardSession[] =>
  sessionsOf(context).filter(
    (session) =>
      !session.isHidden && !session.questionnaire.isFilter && !isMadeToOrder(context.world, session),
  );

/** What the customer can go on with: somebody who has only looked has no draft. */
export const draftsOf = (context: Context): WizardSession[] =>
  unfinishedOf(context).filter(({ answers }) => answers.size > 0);

const emptySession = (questionnaire: Questionnaire) => ({
  questionnaire,
  title: questionnaire.title,
  chosenId: null,
  isNewWanted: false,
  answers: new Map(),
  slideId: slideIdAt(0),
  isHidden: false,
  orderedAs: null,
});

export const aSession = (name: QuestionnaireName, fields?: Partial<WizardSession>): WizardSession => ({
  ...emptySession(questionnaires[name]),
  id: `draft-${name}`,
  customerId: '42',
  begunAt: Date.now(),
  ...fields,
});

export function beginSession(
  { world, customer }: Context,
  questionnaire: Questionnaire,
  fields?: Partial<WizardSession>,
): WizardSession {
  const session: WizardSession = {
    ...emptySession(questionnaire),
    id: crypto.randomUUID(),
    customerId: customer?.id ?? null,
    begunAt: world.clock.now(),
    ...fields,
  };
  world.wizardSessions.push(session);
  return session;
}

/** A visitor who signs in meanwhile takes the session along. */
export function findSession({ world, customer }: Context, id: string): WizardSession {
  const session = world.wizardSessions.find((each) => each.id === id);
  if (!session || (session.customerId !== null && session.customerId !== customer?.id))
    throw new Error('sessionNotFound');
  session.customerId ??= customer?.id ?? null;
  return session;
}

export const givenIn =
  (session: WizardSession): Given =>
  (question) =>
    session.answers.get(questionId(session.questionnaire, question)) ?? [];

/** The slides with their ids, past those that the answers leave out. */
export function askedSlides(session: WizardSession): { id: number; slide: Slide }[] {
  const given = givenIn(session);
  return session.questionnaire.slides
    .map((slide, index) => ({ id: slideIdAt(index), slide }))
    .filter(({ slide }) => slide.when?.(given) ?? true);
}

/** The slide that comes before or after another one. */
export function neighbourOf(
  session: WizardSession,
  slideId: number,
  side: 'before' | 'after',
): number | undefined {
  if (session.questionnaire.isFilter) return undefined;
  const ids = askedSlides(session).map(({ id }) => id);
  return side === 'before' ? ids.findLast((id) => id < slideId) : ids.find((id) => id > slideId);
}

/** A slide's questions, with those that an answer has added. */
export const askedOn = (session: WizardSession, slide: Slide, slideId: number) =>
  questionsOf(slide, slideId).filter(({ question }) => question.when?.(givenIn(session)) ?? true);

const urlsOf = (answers: GivenAnswer[] = []) => answers.flatMap(({ url }) => url ?? []);

/** Files of the answer join the session's files, and those that are no longer in it leave them. */
export function keepAnswer(world: World, session: WizardSession, id: number, answers: GivenAnswer[]) {
  const before = urlsOf(session.answers.get(id));
  const after = urlsOf(answers);
  for (const { url, fileName, fileType } of answers)
    if (url && !before.includes(url)) attachFile(world, session.id, { url, name: fileName, type: fileType });
  world.sessionFiles = world.sessionFiles.filter(
    ({ sessionId, url }) => sessionId !== session.id || !before.includes(url) || after.includes(url),
  );
  if (answers.length > 0) session.answers.set(id, answers);
  else session.answers.delete(id);
}

export function slideOf(session: WizardSession, id: number): Slide {
  const slide = slideWith(session.questionnaire, id);
  if (!slide) throw new Error('nodeNotFound');
  return slide;
}
