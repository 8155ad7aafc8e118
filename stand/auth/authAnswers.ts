import { GraphQLError } from 'graphql';
import type { AuthStrategyStepPayload } from '@contract/inputs.generated';
import type { AuthStrategyResultSuccess, AuthStrategyUseResult, Query } from '../answers.generated';
import { signedIn } from '../client/clientAnswers';
import { aCustomer, prettyPhone, type Customer } from '../client/customers';
import { dayOf } from '../dates';
import type { Context } from '../world';
import { makeLogin } from './sessions';

/** A sign-in or a change of phone number that is waiting for its code or name. */
export type SignIn = {
  id: string;
  type: 'phone' | 'changePhone';
  phone: string;
  code: string;
  step: 'operator' | 'pin' | 'name';
  isAskedAfter?: boolean;
};

/** These sign in differently: see README.md. */
const phones = { confirmedByOperator: '79000000001', locked: '79000000002' };

/** The number with its country code, even if it is written in the domestic format: "8 916 …". */
const toNumber = (phone: string) => phone.replaceAll(/\D/g, '').replace(/^8(?=9\d{9}$)/, '7');

const answerOf = (
  { id, type, step }: SignIn,
  result: AuthStrategyUseResult['result'],
): AuthStrategyUseResult => ({
  strategy: { strategyDescriptor: id, stepDescriptor: `${id}-${step}`, name: type, type },
  result,
});
/** Asks the customer for the next step. */
const ask = (signIn: SignIn, step: AuthStrategyResultSuccess['step']) =>
  answerOf(signIn, { __typename: 'AuthStrategyResultSuccess', answer: { events: [] }, step });
const refuse = (signIn: SignIn, code: string, message: string, param: string) =>
  answerOf(signIn, { __typename: 'AuthStrategyResultRetry', answer: { errors: [{ code, message, param }] } });

/** "Sends" a new code, which appears in the terminal. */
function sendCode(signIn: SignIn, { world }: Context): AuthStrategyUseResult {
  signIn.step = 'pin';
  signIn.code = `${4711 + world.codes.length}`;
  world.codes.push({ phone: signIn.phone, code: signIn.code });
  world.events.emit('code', signIn.phone, signIn.code);
  return ask(signIn, {
    __typename: 'AuthStrategyStepValidatePincode',
    stepId: 'pin',
    title: 'Код подтверждения',
    phoneNumber: prettyPhone(signIn.phone),
    resendDelay: 30_000,
  });
}

/** The customer has to confirm on their phone, outside the app. */
const askOperator = (signIn: SignIn) =>
  ask(signIn, {
    __typename: 'AuthStrategyStepValidateMobileId',
    stepId: 'mobileId',
    title: 'Подтвердите номер',
    phoneNumber: prettyPhone(signIn.phone),
    resendDelay: 30_000,
  });

const beginStep = (signIn: SignIn, context: Context) =>
  signIn.step === 'operator' ? askOperator(signIn) : sendCode(signIn, context);

const loginAddress = (customer: Customer, { origin, world }: Context) =>
  `${origin}/brel/v2/auth/login?key=${makeLogin(world, customer)}`;

function finish(signIn: SignIn, context: Context, isNew: boolean): AuthStrategyUseResult {
  const { customers, signIns } = context.world;
  signIns.delete(signIn.id);
  const customer = customers.find(({ phone }) => phone === signIn.phone)!;
  const result: AuthStrategyResultSuccess = {
    __typename: 'AuthStrategyResultSuccess',
    answer: { events: isNew ? [{ __typename: 'AuthStrategyAnalyticEventRegister', type: 'register' }] : [] },
    auth: signIn.type === 'phone' ? { loginUrl: loginAddress(customer, context) } : null,
  };
  return answerOf(signIn, result);
}

/** The number has been confirmed. */
function acceptPhone(signIn: SignIn, context: Context): AuthStrategyUseResult {
  if (signIn.type === 'changePhone') signedIn(context).phone = signIn.phone;
  if (context.world.customers.some(({ phone }) => phone === signIn.phone))
    return finish(signIn, context, false);
  signIn.step = 'name';
  return ask(signIn, {
    __typename: 'AuthStrategyStepFillUserInfo',
    stepId: 'name',
    title: 'Как вас зовут?',
    requestedFields: [{ fieldId: 'name', type: 'text', required: true }],
  });
}

/** The operator confirms the number before the app asks for the second time. */
function askAfterStep(signIn: SignIn, context: Context): AuthStrategyUseResult | null {
  if (signIn.step !== 'operator') return null;
  if (signIn.isAskedAfter) return acceptPhone(signIn, context);
  signIn.isAskedAfter = true;
  return null;
}

function register(signIn: SignIn, name: string, context: Context): AuthStrategyUseResult {
  if (!name) return refuse(signIn, 'EMPTY_NAME', 'Введите имя', 'name');
  context.world.customers.push(
    aCustomer({
      id: context.world.nextId(),
      name,
      phone: signIn.phone,
      email: null,
      isEmailConfirmed: false,
      gender: null,
      joinedOn: dayOf(context.world.clock.now()),
      avatar: null,
      cityId: null,
      placeId: null,
    }),
  );
  return finish(signIn, context, true);
}

function submit(signIn: SignIn, payload: AuthStrategyStepPayload, context: Context): AuthStrategyUseResult {
  const { AuthStrategyStepValidatePin: pin, AuthStrategyStepFillUserInfo: info } = payload;
  switch (signIn.step) {
    case 'operator': // the customer prefers a code
      return sendCode(signIn, context);
    case 'pin':
      return pin?.pincode === signIn.code
        ? acceptPhone(signIn, context)
        : refuse(signIn, 'BAD_PINCODE', 'Неверный код', 'pincode');
    case 'name':
      return register(signIn, info?.name?.trim() ?? '', context);
  }
}

/** The sign-in has ended, or the stand has restarted since. */
const noSuchSignIn: AuthStrategyUseResult = {
  strategy: { type: 'phone' },
  result: { __typename: 'AuthStrategyResultError', answer: { errors: [{ code: 'NO_SUCH_SIGN_IN' }] } },
};

export const authAnswers = {
  authStrategyStart: ({ type, initialState }, context) => {
    const phone = toNumber(initialState.phoneNumber ?? '');
    const signIn: SignIn = {
      id: crypto.randomUUID(),
      type: type === 'changePhone' ? type : 'phone',
      phone,
      code: '',
      step: phone === phones.confirmedByOperator ? 'operator' : 'pin',
    };
    if (phone === phones.locked)
      throw new GraphQLError('The account is locked', { extensions: { statusCode: 423 } });
    if (phone.length < 10) return refuse(signIn, 'BAD_PHONE', 'Проверьте номер', 'phoneNumber');
    const isTaken = context.world.customers.some((each) => each.phone === phone);
    if (type === 'changePhone' && isTaken)
      return refuse(signIn, 'PHONE_TAKEN', 'Этот номер уже занят', 'phoneNumber');
    context.world.signIns.set(signIn.id, signIn);
    return beginStep(signIn, context);
  },
  authStrategyUse: ({ method, payload, strategyDescriptor }, context) => {
    const { signIns } = context.world;
    const signIn = signIns.get(strategyDescriptor ?? '');
    if (method === 'goBack') {
      signIns.delete(strategyDescriptor ?? '');
      return null;
    }
    if (!signIn) return noSuchSignIn;
    if (method === 'waitForStepSubmit') return askAfterStep(signIn, context);
    return method === 'submitStep' ? submit(signIn, payload ?? {}, context) : beginStep(signIn, context);
  },
} satisfies Partial<Query>;
