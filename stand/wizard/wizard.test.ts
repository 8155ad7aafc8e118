import { readFileSync } from 'node:fs';
import type { ExecutionResult } from 'graphql';
import { beforeEach, expect, it } from 'vitest';
import type { wizardRunInput } from '@contract/inputs.generated';
import { answer } from '../answer';
import { aContext, makeWorld, type World } from '../world';

/** What the app asks for, and no less: each field of each question is drawn. */
const query = readFileSync('src/features/wizard/api/WizardRun.graphql', 'utf8');

type Reply = {
  sessionId: string;
  events: { type: string }[];
  errors: { questionId?: number; message: string }[];
  result: {
    type: string;
    node: { id: number; questions: { id: number; type: string }[] };
    answers: { questionId: number; answers: unknown[] }[];
  };
};

let world: World;
beforeEach(() => {
  world = makeWorld();
});

async function run(input: Partial<wizardRunInput> & Pick<wizardRunInput, 'method'>): Promise<Reply> {
  const context = aContext({ world, customer: world.customers[0] });
  const result = await answer({ query, variables: { input: { sessionId: '', ...input } } }, context);
  const { data, errors } = result as ExecutionResult;
  expect(errors).toBeUndefined();
  return data!.wizardRun as Reply;
}

const chose = (questionId: number, id: string) => ({ questionId, answers: [{ type: 'AnswerChoice', id }] });

it('keeps what was answered, at the slide that is asked for, and counts a repeated step once', async () => {
  const { sessionId, result } = await run({ method: 'Resume', parameters: { nodeId: 10, domain: 'UK' } });
  expect(result.node.id).toBe(10);
  const answers = [chose(11, 'leak')];
  for (const _time of ['once', 'again'])
    expect((await run({ method: 'Submit', sessionId, nodeId: 10, answers })).result.node.id).toBe(20);
  const opened = await run({ method: 'Resume', parameters: { nodeId: 10, domain: 'UK' } });
  expect(opened).toMatchObject({ sessionId, result: { node: { id: 10 }, answers } });
});
