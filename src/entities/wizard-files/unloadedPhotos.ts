import type { UnloadedPhotosQuery } from './api/UnloadedPhotos.generated';

/** A photo that is to join an order. */
export type OrderMediaItem = {
  orderId: number;
  /** The photo's address on this device, to the letter: the server knows the photo by it. */
  url: string;
};

/** The photos that the server still waits for. */
export const selectUnloadedPhotos = (answer: UnloadedPhotosQuery | undefined): OrderMediaItem[] =>
  (answer?.getClientUnuploadedFiles?.ordersWithUnuploadedFiles ?? []).flatMap((order) =>
    order?.orderId
      ? (order.unuploadedFiles ?? []).map((file) => ({
          orderId: Number(order.orderId),
          url: file?.url ?? '',
        }))
      : [],
  );
