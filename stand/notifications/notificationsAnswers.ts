import type { Mutation } from '../answers.generated';
import type { World } from '../world';

/** Phones registered for order notifications, identified by their push tokens. */
export const notificationsAnswers = {
  deviceLogin: ({ input: { token } }, { world }) => {
    world.devices.add(token);
    return { result: true };
  },
  deviceLogout: ({ input: { token } }, { world }) => ({ result: world.devices.delete(token) }),
} satisfies Partial<Mutation>;

/** The push tokens that currently receive notifications, by type. */
export const registeredPhones = ({ devices, marketingDevices }: World) => ({
  order: [...devices],
  marketing: [...marketingDevices.values()].filter((device) => device.opt_in).map(({ token }) => token),
});
