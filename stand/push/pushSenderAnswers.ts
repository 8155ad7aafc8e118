import type { Context } from '../world';

/** What the push-sender knows about a phone, identified by its installation ID. */
export type MarketingDevice = { opt_in: number; opt_in_sys: number; token: string | null };

export const pushSenderAnswers = {
  device: ({ uuid }: { uuid: string }, { world }: Context) => world.marketingDevices.get(uuid) ?? null,
  deviceLogin: ({ uuid, ...device }: MarketingDevice & { uuid: string }, { world }: Context) => {
    world.marketingDevices.set(uuid, device);
    return { result: true };
  },
};
