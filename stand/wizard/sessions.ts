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

/** A questionnaire that is being answered. */
export type WizardSession = {
  id: string;
  /** Null until the customer has signed in. */
  customerId: string | null;
  questionnaire: Questionnaire;
  /** The title of the order. */
  title: string;
  /** The specialist the customer wants to offer the order to. */
  chosenId: string | null;
  /** The customer wants a new order, although there is already a draft or an order. */
  isNewWanted: boolean;
  begunAt: number;
  /** Keyed by question ID. */
  answers: Map<number, GivenAnswer[]>;
  /** The last slide shown. */
  slideId: number;
  /** The customer is changing an answer from a summary. Only slides that now need one follow. */
  isCorrection: boolean;
  /** The customer has deleted the draft. */
  isHidden: boolean;
  /** The title and answers that the session's order already has, or null if there is no order yet. */
  orderedAs: string | null;
};

/** Sets what opens if no session is requested: a questionnaire, and the position of the slide, counting from 1. */
export function chooseQuestionnaire(world: World, name?: string, slide?: number) {
  const questionnaire = name === undefined ? world.toOpen.questionnaire : findQuestionnaire(name);
  if (!questionnaire) throw new Error(`Unknown questionnaire: ${name}`);
  const slideId = slide === undefined ? undefined : slideIdAt(slide - 1);
  if (slideId !== undefined && !slideWith(questionnaire, slideId)) throw new Error(`No slide ${slide}`);
  world.toOpen = { questionnaire, slideId };
}

const isMadeToOrder = ({ orders }: World, { id }: WizardSession) =>
  orders.some(({ sessionId }) => sessionId === id);

/** Latest first. */
export const sessionsOf = ({ world, customer }: Context): WizardSession[] =>
  world.wizardSessions.filter(({ customerId }) => customerId === (customer?.id ?? null)).toReversed();

/** The customer's sessions that haven't become an order or been deleted. */
export const unfinishedOf = (context: Context): WizardSession[] =>
  sessionsOf(context).filter(
    (session) =>
      !session.isHidden && !session.questionnaire.isFilter && !isMadeToOrder(context.world, session),
  );

/** Drafts that the customer can continue. Sessions without any answers don't count. */
export const draftsOf = (context: Context): WizardSession[] =>
  unfinishedOf(context).filter(({ answers }) => answers.size > 0);

const emptySession = (questionnaire: Questionnaire) => ({
  questionnaire,
  title: questionnaire.title,
  chosenId: null,
  isNewWanted: false,
  answers: new Map(),
  slideId: slideIdAt(0),
  isCorrection: false,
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

/** If a visitor signs in during a session, it becomes theirs. */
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

/** The slides with their IDs, without those skipped because of the answers. */
export function askedSlides(session: WizardSession): { id: number; slide: Slide }[] {
  const given = givenIn(session);
  return session.questionnaire.slides
    .map((slide, index) => ({ id: slideIdAt(index), slide }))
    .filter(({ slide }) => slide.when?.(given) ?? true);
}

/** The slide before or after another one. */
export function neighbourOf(
  session: WizardSession,
  slideId: number,
  side: 'before' | 'after',
): number | undefined {
  if (session.questionnaire.isFilter) return undefined;
  const ids = askedSlides(session).map(({ id }) => id);
  return side === 'before' ? ids.findLast((id) => id < slideId) : ids.find((id) => id > slideId);
}

/** A slide's questions, including those added by an answer. */
export const askedOn = (session: WizardSession, slide: Slide, slideId: number) =>
  questionsOf(slide, slideId).filter(({ question }) => question.when?.(givenIn(session)) ?? true);

const urlsOf = (answers: GivenAnswer[] = []) => answers.flatMap(({ url }) => url ?? []);

/** Adds the answer's files to the session, and removes those no longer in it. */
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
