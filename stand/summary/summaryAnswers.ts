import type { SummaryVoverOInput } from '@contract/inputs.generated';
import { capitalize } from '@core/russian';
import type {
  Mutation,
  PublishOrderError,
  Query,
  SummaryEvent,
  SummaryValidationError,
  SummaryVoverO,
} from '../answers.generated';
import { signedIn } from '../client/clientAnswers';
import { changeOrder } from '../order/changeOrder';
import { findOwn, orderOf } from '../order/orderAnswers';
import { isOpen, type Order } from '../order/orders';
import { findServices } from '../search/search';
import { findErrors } from '../wizard/checks';
import { findQuestionnaire, questionnaireForAnything } from '../wizard/questionnaires';
import { askedSlides, beginSession, draftsOf, findSession, type WizardSession } from '../wizard/sessions';
import type { Context } from '../world';
import { blocksOf, draftBlockOf, newOrderBlocks } from './blocks';
import { orderFrom, sessionOf, updateOrder } from './orderOfSession';
import { isWished } from './wishes';

const publishErrors = {
  duplicate: { header: 'Такой заказ уже есть', text: 'Специалисты его видят. Второй такой же не нужен' },
  unspecified: { header: 'Заказ не опубликован', text: 'Что-то в нём не сошлось. Загляните в детали' },
  forbidden: {
    header: 'Такой заказ опубликовать нельзя',
    text: 'Он не подходит под правила сервиса. Если это ошибка, напишите нам',
  },
} as const;

const publishErrorsOf = ({ title }: WizardSession): PublishOrderError[] =>
  (Object.keys(publishErrors) as (keyof typeof publishErrors)[])
    .filter((type) => isWished(title, type))
    .map((type) => ({ type, ...publishErrors[type] }));

const missingIn = (session: WizardSession): SummaryValidationError[] =>
  askedSlides(session).flatMap(({ id }) =>
    findErrors(session, id)
      .slice(0, 1)
      .map(({ level, message }) => ({ level, slideId: id, type: 'Required', value: message })),
  );

function begin(context: Context, { chosenProfileId, searchTerm, serviceId }: SummaryVoverOInput) {
  const [named] = searchTerm ? findServices({ query: searchTerm }) : [];
  const questionnaire = findQuestionnaire(serviceId || named?.id || '') ?? questionnaireForAnything;
  return beginSession(context, questionnaire, {
    title: capitalize(searchTerm || questionnaire.title),
    chosenId: chosenProfileId || null,
  });
}

function buttonStateOf({ title }: WizardSession, errors: SummaryValidationError[]) {
  if (isWished(title, 'lacksVertical')) return 'SNOW_WHITE_ORDER_LACK_VERTICAL';
  if (isWished(title, 'lacksService')) return 'SNOW_WHITE_ORDER_LACK_SERVICE';
  return errors.length > 0 ? 'HAS_VALIDATION_ERRORS' : 'CAN_ORDER_CREATE';
}

/** Two orders described in the customer's own words have no service, so they can't have the same one. */
const isForSameService = (serviceId: string, { questionnaire }: WizardSession) =>
  serviceId !== '' && serviceId === questionnaire.serviceId;

/** An existing order that the customer may mean when they order the service again. */
const similarOrder = ({ customer, world }: Context, session: WizardSession) =>
  world.orders.find(
    (order) =>
      order.customerId === customer?.id &&
      isOpen(order) &&
      (isForSameService(order.serviceId, session) || isWished(session.title, 'exists')),
  );

/** Customers who come from a listing bring its filters, which aren't an order yet. */
function sessionFor(context: Context, input: SummaryVoverOInput): WizardSession {
  const known = input.sessionId ? findSession(context, input.sessionId) : undefined;
  if (!known?.questionnaire.isFilter) return known ?? begin(context, input);
  return begin(context, { ...input, serviceId: known.questionnaire.serviceId });
}

function summaryOfNew(context: Context, input: SummaryVoverOInput): SummaryVoverO {
  const session = sessionFor(context, input);
  if (input.forceNew) session.isNewWanted = true;
  // If the customer has already answered something, this session continues.
  const isFresh = session.answers.size === 0 && !session.isNewWanted;
  const draft = draftsOf(context).find(
    ({ questionnaire }) => isFresh && isForSameService(questionnaire.serviceId, session),
  );
  const similar = isFresh && similarOrder(context, session);
  const events: SummaryEvent[] = similar
    ? [{ __typename: 'OrderExistsEvent', type: 'OrderExists', orderId: similar.id }]
    : [];
  const validationErrors = missingIn(session);
  return {
    editingEnabled: true,
    title: session.title,
    validationErrors,
    options: {
      sessionId: session.id,
      domain: 'VOVERO',
      chosenProfileId: session.chosenId,
      pserviceId: session.questionnaire.serviceId || null,
      orderButtonState: buttonStateOf(session, validationErrors),
    },
    events,
    blocks: [...newOrderBlocks(context, session), ...(draft ? [draftBlockOf(context, draft)] : [])],
    publishOrderErrors: [],
  };
}

function summaryOfOrder(context: Context, order: Order): SummaryVoverO {
  const session = sessionOf(context, order);
  const events: SummaryEvent[] = updateOrder(context, order, session)
    ? [{ __typename: 'OrderUpdateEvent', type: 'OrderUpdated' }]
    : [];
  return {
    editingEnabled: isOpen(order),
    title: session.title,
    texts: {
      restrictionOfOrderEditing: isOpen(order)
        ? null
        : 'Заказ уже у специалиста. О переменах договоритесь с ним в чате',
    },
    validationErrors: missingIn(session),
    options: {
      sessionId: session.id,
      domain: 'VOVERO_ORDER_UPDATE',
      chosenProfileId: order.appointedId ?? order.chosenIds[0],
      pserviceId: session.questionnaire.serviceId || null,
      orderButtonState: 'CAN_ORDER_CREATE',
    },
    events,
    blocks: blocksOf(context, session),
    publishOrderErrors: publishErrorsOf(session),
  };
}

export const summaryAnswers = {
  summaryVoverO: ({ input }, context) => {
    if (!input.orderId) return summaryOfNew(context, input);
    const [order] = findOwn([input.orderId], context);
    if (!order) throw new Error('orderNotFound');
    return summaryOfOrder(context, order);
  },
  closeSummaryScreen: () => true,
  createOrderVoverO: ({ input: { sessionId } }, context) => {
    const customer = signedIn(context);
    const session = findSession(context, sessionId);
    if (isWished(session.title, 'refused')) throw new Error('orderRefused');
    const validationErrors = missingIn(session);
    const publishOrderErrors = publishErrorsOf(session);
    if (validationErrors.length > 0 && publishOrderErrors.length === 0)
      publishOrderErrors.push({ type: 'unspecified', ...publishErrors.unspecified });
    if (publishOrderErrors.length > 0) return { validationErrors, publishOrderErrors };
    return { order: orderOf(orderFrom(context, session, customer), context) };
  },
  saveClientHeadline: ({ headline, orderId, sessionId }, context) => {
    if (isWished(headline, 'unsaved')) return { success: false };
    if (!headline.trim()) return { success: false, errorMessage: 'Заказу нужно название' };
    if (isWished(headline, 'badTitle')) return { success: false, errorMessage: 'Это не похоже на название' };
    const [order] = orderId ? findOwn([`${orderId}`], context) : [];
    const session = order ? sessionOf(context, order) : findSession(context, sessionId);
    session.title = capitalize(headline.trim());
    if (order) changeOrder(context.world, { id: order.id, title: session.title });
    return { success: true };
  },
} satisfies Partial<Query & Mutation>;
