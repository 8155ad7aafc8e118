import type { AuthStrategyResultSuccess, AuthStrategyUseResult, Query } from '../answers.generated';
import { signedIn } from '../client/clientAnswers';
import { aCustomer, prettyPhone, type Customer } from '../client/customers';
import type { Context } from '../world';
import { makeLogin } from './sessions';

/** A sign-in, or a change of the phone number, that has begun and waits for its code or its name. */
export type SignIn = {
  id: string;
  type: 'phone' | 'changePhone';
  phone: string;
  code: string;
  step: 'pin' | 'name';
};

/** The number with its country's code, also when it is written as people dial it at home: "8 916 …". */
const toNumber = (phone: string) => phone.replaceAll(/\D/g, '').replace(/^8(?=9\d{9}$)/, '7');

const answerOf = (
  { id, type, step }: SignIn,
  result: AuthStrategyUseResult['result'],
): AuthStrategyUseResult => ({
  strategy: { strategyDescriptor: id, stepDescriptor: `${id}-${step}`, name: type, type },
  result,
});
/** What the customer has to do next. */
const ask = (signIn: SignIn, step: AuthStrategyResultSuccess['step']) =>
  answerOf(signIn, { __typename: 'AuthStrategyResultSuccess', answer: { events: [] }, step });
const refuse = (signIn: SignIn, code: string, message: string, param: string) =>
  answerOf(signIn, { __typename: 'AuthStrategyResultRetry', answer: { errors: [{ code, message, param }] } });

/** "Sends" a new code, which the terminal shows. */
function sendCode(signIn: SignIn, { world }: Context): AuthStrategyUseResult {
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

function checkCode(signIn: SignIn, code: string, context: Context): AuthStrategyUseResult {
  if (code !== signIn.code) return refuse(signIn, 'BAD_PINCODE', 'Неверный код', 'pincode');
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
      avatar: null,
      cityId: null,
      placeId: null,
    }),
  );
  return finish(signIn, context, true);
}

export const authAnswers = {
  authStrategyStart: ({ type, initialState }, context) => {
    const phone = toNumber(initialState.phoneNumber ?? '');
    const signIn: SignIn = {
      id: crypto.randomUUID(),
      type: type === 'changePhone' ? type : 'phone',
      phone,
      code: '',
      step: 'pin',
    };
    if (phone.length < 10) return refuse(signIn, 'BAD_PHONE', 'Проверьте номер', 'phoneNumber');
    const isTaken = context.world.customers.some((each) => each.phone === phone);
    if (type === 'changePhone' && isTaken)
      return refuse(signIn, 'PHONE_TAKEN', 'Этот номер уже занят', 'phoneNumber');
    context.world.signIns.set(signIn.id, signIn);
    return sendCode(signIn, context);
  },
  authStrategyUse: ({ method, payload, strategyDescriptor }, context) => {
    const { signIns } = context.world;
    const signIn = signIns.get(strategyDescriptor ?? '');
    if (method === 'waitForStepSubmit') return null;
    if (method === 'goBack') {
      signIns.delete(strategyDescriptor ?? '');
      return null;
    }
    if (!signIn) throw new Error('No such sign-in has begun');
    if (method !== 'submitStep') return sendCode(signIn, context);
    return signIn.step === 'pin'
      ? checkCode(signIn, payload?.AuthStrategyStepValidatePin?.pincode ?? '', context)
      : register(signIn, payload?.AuthStrategyStepFillUserInfo?.name?.trim() ?? '', context);
  },
} satisfies Partial<Query>;
