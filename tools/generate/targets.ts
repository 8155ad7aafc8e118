import type { Target } from './module';

const schema = 'contract/schema';
const hooks = '@core/gql/operations';

/** The owners of operations, by folder. The longest match wins. */
export const targets: Target[] = [
  { folder: 'src', schema, hooks, client: 'dizezuzu' },
  { folder: 'src/features/auth', schema, hooks, client: 'veltoxrn' },
  // The sign-in widget sends its documents itself.
  { folder: 'src/features/auth/strategy', schema, client: 'npm', gap: '\n' },
  { folder: 'src/features/chat-widget', schema, hooks: '@core/gql/chatOperations', client: 'dizezuzu' },
  {
    folder: 'src/entities/notifications/push',
    schema: 'contract/push',
    hooks: '@entities/notifications/push/operations',
    prefix: 'Marketing',
  },
];
