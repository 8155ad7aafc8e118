import type { ChatFiles } from '../api/chatClient';
import type { MessageImage, WidgetMessage } from '../api/records';

type Photos = { files: ChatFiles; images: readonly MessageImage[] };

/** Photos of messages that haven't arrived, by message key. The device only stores the messages themselves. */
const kept = new Map<string, Photos>();

export const keepPhotos = ($key: string, photos: Photos) => void kept.set($key, photos);
export const findPhotos = ($key: string): Photos | undefined => kept.get($key);
export const forgetPhotos = ($key: string) => void kept.delete($key);

export function withPhotos(message: WidgetMessage): WidgetMessage {
  const photos = message.__typename === 'ImageMessage' && findPhotos(message.$key);
  return photos ? { ...message, images: [...photos.images] } : message;
}
