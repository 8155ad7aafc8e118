// Connects an order with the questionnaire session it was created in.
import type { Customer } from '../client/customers';
import { dayOf, times } from '../dates';
import { areaOf } from '../geo/addresses';
import { cities, type City } from '../geo/cities';
import { actOnOrder, publishOrder } from '../order/actOnOrder';
import { changeOrder } from '../order/changeOrder';
import type { Order } from '../order/orders';
import { written } from '../wizard/answerText';
import { findInList } from '../wizard/lists';
import { type GivenAnswer, type Question, type Questionnaire, slideIdAt } from '../wizard/questionnaire';
import { findQuestionnaire, questionnaireForAnything } from '../wizard/questionnaires';
import { askedOn, beginSession, neighbourOf, slideOf, type WizardSession } from '../wizard/sessions';
import type { Context } from '../world';
import { isOpenToOthers } from './blocks';
import { isWished } from './wishes';

/** The app stops waiting for publication after ten seconds. */
const publishingTime = { usual: 1.5 * times.second, late: 15 * times.second };

/** Without the addresses of files, which change when they are uploaded. */
const stateOf = ({ answers, title }: WizardSession) =>
  JSON.stringify([title, ...answers], (name, value: unknown) =>
    name === 'url' || name === 'isUploaded' ? undefined : value,
  );

/** Converts the answers into fields of the order. */
function fieldsFrom({ answers, title }: WizardSession, city: City | undefined): Partial<Order> {
  const given = [...answers.values()].flat();
  const place = given.find(({ coords }) => coords);
  const date = given.find((answer) => answer.date)?.date;
  const from = given.find((answer) => answer.from)?.from;
  return {
    title,
    ...(place?.text && {
      address: city ? place.text.replace(`${areaOf(city)}, `, '') : place.text,
      coordinates: place.coords,
    }),
    ...(date && { startsAt: Date.parse(`${date}T${from ?? '18:00'}+03:00`), hasHour: from !== undefined }),
  };
}

/** A session only creates one order, however many times this is requested. */
export function orderFrom({ world }: Context, session: WizardSession, customer: Customer): Order {
  const made = world.orders.find(({ sessionId }) => sessionId === session.id);
  if (made) return made;
  const city = cities.find(({ id }) => id === customer.cityId);
  const order = publishOrder(world, {
    address: null,
    coordinates: null,
    ...fieldsFrom(session, city),
    ...(session.questionnaire.serviceId && { serviceId: session.questionnaire.serviceId }),
    customerId: customer.id,
    cityId: city?.id ?? 'msk',
    sessionId: session.id,
    chosenIds: session.chosenId ? [session.chosenId] : [],
    isPublished: false,
  });
  session.orderedAs = stateOf(session);
  if (isOpenToOthers(session))
    world.clock.after(publishingTime[isWished(session.title, 'late') ? 'late' : 'usual'], () =>
      actOnOrder(world, { id: order.id, isPublished: true }),
    );
  return order;
}

/** Updates an order from its answers, and returns whether anything has changed. */
export function updateOrder({ world }: Context, order: Order, session: WizardSession): boolean {
  const state = stateOf(session);
  if (session.orderedAs === state) return false;
  session.orderedAs = state;
  const city = cities.find(({ id }) => id === order.cityId);
  changeOrder(world, { ...fieldsFrom(session, city), id: order.id });
  return true;
}

type Asked = { id: number; question: Question; lists: Questionnaire['lists'] };

function answerFor(context: Context, order: Order, { id, question, lists }: Asked): GivenAnswer[] {
  const drawn = written(question.draw(context, { id, checks: [] }));
  const city = cities.find((each) => each.id === order.cityId);
  const day = { type: 'AnswerDate', date: dayOf(order.startsAt) };
  switch (drawn.__typename) {
    case 'QuestionChoice': {
      const { datasource, variants } = drawn;
      const [first] = datasource
        ? findInList(datasource, '', [], { lists, customer: context.customer })
        : (variants ?? []).filter(({ view }) => !view?.isFreeEntry);
      return [{ type: 'AnswerChoice', id: first?.id as string, label: first?.label as string }];
    }
    case 'QuestionText':
      return [{ type: 'AnswerText', text: `${order.title}, остальное расскажу в чате` }];
    case 'QuestionNumber':
      return [{ type: 'AnswerNumber', number: 20, index: 0 }];
    case 'QuestionDate':
      return [day];
    case 'QuestionDateTime':
      return [day, { type: 'AnswerTimeRange', from: '18:00', to: '20:00' }];
    case 'QuestionSchedule':
      return [{ type: 'AnswerSchedule', day: 'mo', slots: ['18:00-20:00'] }];
    case 'QuestionYandexGeo': {
      const text = [city && areaOf(city), order.address].filter(Boolean).join(', ');
      const exact = { precision: 100, isValidCoordinates: true, isValidRadius: true };
      return [{ type: 'AnswerYandexGeo', text, coords: order.coordinates ?? undefined, ...exact }];
    }
    default:
      return [];
  }
}

/** The world's initial orders only get a session, with the required answers, when it is requested. */
export function sessionOf(context: Context, order: Order): WizardSession {
  const known = context.world.wizardSessions.find(({ id }) => id === order.sessionId);
  if (known) return known;
  const questionnaire = findQuestionnaire(order.serviceId) ?? questionnaireForAnything;
  const { madeAt: begunAt, sessionId: id, title } = order;
  const session = beginSession(context, questionnaire, { id, title, begunAt });
  // An answer may add a slide after its own.
  for (let slideId = slideIdAt(0); slideId; slideId = neighbourOf(session, slideId, 'after') ?? 0)
    for (const asked of askedOn(session, slideOf(session, slideId), slideId))
      if (asked.question.rules.some(({ type }) => type === 'Required'))
        session.answers.set(asked.id, answerFor(context, order, { ...asked, lists: questionnaire.lists }));
  session.orderedAs = stateOf(session);
  return session;
}
