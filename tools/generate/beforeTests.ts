// Updates the modules of the GraphQL operations before tests, even if they are started with `npx vitest`.
import { root } from '../expo';
import { generate } from './generate';

export function setup(): void {
  const { errors } = generate(root);
  if (errors.length > 0) throw new Error(errors.join('\n'));
}
