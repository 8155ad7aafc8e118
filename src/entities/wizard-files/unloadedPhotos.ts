import type { UnloadedPhotosQuery } from './api/UnloadedPhotos.generated';

/** A photo that belongs to an order. */
export type OrderMediaItem = {
  orderId: number;
  /** The photo's exact address on this device, which the server uses to identify it. */
  url: string;
};

/** The photos the server is still waiting for. */
export const selectUnloadedPhotos = (answer: UnloadedPhotosQuery | undefined): OrderMediaItem[] =>
  (answer?.getClientUnuploadedFiles?.ordersWithUnuploadedFiles ?? []).flatMap((order) =>
    order?.orderId
      ? (order.unuploadedFiles ?? []).map((file) => ({
          orderId: Number(order.orderId),
          url: file?.url ?? '',
        }))
      : [],
  );
