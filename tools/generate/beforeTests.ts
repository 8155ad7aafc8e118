// Tests take the modules of the GraphQL operations as these are now, also if they are started by `npx vitest`.
import { root } from '../expo';
import { generate } from './generate';

export function setup(): void {
  const { errors } = generate(root);
  if (errors.length > 0) throw new Error(errors.join('\n'));
}
