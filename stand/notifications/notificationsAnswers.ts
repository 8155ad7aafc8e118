import type { Mutation } from '../answers.generated';

/** Phones that are to be told about orders, by their push tokens. */
export const notificationsAnswers = {
  deviceLogin: ({ input: { token } }, { world }) => {
    world.devices.add(token);
    return { result: true };
  },
  deviceLogout: ({ input: { token } }, { world }) => ({ result: world.devices.delete(token) }),
} satisfies Partial<Mutation>;
