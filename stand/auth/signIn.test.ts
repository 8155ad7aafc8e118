import { expect, it } from 'vitest';
import { answer } from '../answer';
import { makeStand } from '../stand';
import { aContext } from '../world';
import { spendLogin, readToken } from './sessions';

const strategy = 'strategy { strategyDescriptor }';
const result = `result {
  __typename
  ... on AuthStrategyResultSuccess { answer { events { __typename } } auth { loginUrl } step { __typename } }
  ... on AuthStrategyResultRetry { answer { errors { code param } } }
}`;
const start = `query Start($phoneNumber: String) {
  signIn: authStrategyStart(type: phone, initialState: { phoneNumber: $phoneNumber }) { ${strategy} ${result} }
}`;
const use = `query Use($method: AuthStrategyUseMethodType!, $payload: AuthStrategyStepPayload, $id: String) {
  signIn: authStrategyUse(method: $method, payload: $payload, strategyDescriptor: $id) { ${strategy} ${result} }
}`;

type SignIn = {
  strategy: { strategyDescriptor: string };
  result: {
    answer: { events: { __typename: string }[]; errors: { code: string; param: string }[] };
    auth: { loginUrl: string } | null;
    step: { __typename: string } | null;
  };
};

function phone() {
  const { world } = makeStand('newcomer');
  const context = aContext({ world });
  const ask = async (query: string, variables: Record<string, unknown>) => {
    const { data } = (await answer({ query, variables }, context)) as { data: { signIn: SignIn | null } };
    return data.signIn;
  };
  return {
    world,
    start: async (phoneNumber: string) => (await ask(start, { phoneNumber }))!,
    use: (id: string, method: string, payload?: object) => ask(use, { id, method, payload }),
  };
}

it('registers a newcomer, and knows the phone the next time', async () => {
  const { world, start: begin, use: go } = phone();
  const first = await begin('+7 (900) 111-22-33');
  const id = first.strategy.strategyDescriptor;
  expect(first.result.step).toEqual({ __typename: 'AuthStrategyStepValidatePincode' });

  const pin = (pincode: string) => ({ AuthStrategyStepValidatePin: { pincode } });
  const wrong = await go(id, 'submitStep', pin('0000'));
  expect(wrong?.result.answer.errors).toEqual([{ code: 'BAD_PINCODE', param: 'pincode' }]);
  await go(id, 'restartStep');
  const [old, code] = world.codes.map((sent) => sent.code);
  expect((await go(id, 'submitStep', pin(old!)))?.result.answer.errors).toHaveLength(1);
  const named = await go(id, 'submitStep', pin(code!));
  expect(named?.result.step).toEqual({ __typename: 'AuthStrategyStepFillUserInfo' });

  const done = await go(id, 'submitStep', { AuthStrategyStepFillUserInfo: { name: 'Нина' } });
  expect(done?.result).toMatchObject({
    step: null,
    answer: { events: [{ __typename: 'AuthStrategyAnalyticEventRegister' }] },
  });
  expect((await go(id, 'restartStep'))?.result).toMatchObject({ __typename: 'AuthStrategyResultError' });
  const key = new URL(done!.result.auth!.loginUrl).searchParams.get('key')!;
  const token = spendLogin(world, key)!;
  expect(readToken(world, token)).toMatchObject({ isValid: true, customer: { name: 'Нина', cityId: null } });
  expect(spendLogin(world, key)).toBeUndefined();

  const again = await begin('79001112233');
  const back = await go(again.strategy.strategyDescriptor, 'submitStep', pin(world.codes.at(-1)!.code));
  expect(back?.result).toMatchObject({ step: null, answer: { events: [] } });
});

it('gives no step to go back to from the code', async () => {
  const { start: begin, use: go } = phone();
  const { strategyDescriptor } = (await begin('79001112233')).strategy;
  expect(await go(strategyDescriptor, 'goBack')).toBeNull();
});
