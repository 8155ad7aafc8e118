import type { Size } from '@libs/uikit-rn/gallery/fitImage';
import type { Zoom } from '@libs/uikit-rn/gallery/zoom';
import type { PhotoPart } from '@platform/files';

/** The largest frame with these proportions that fits into the available space. */
export function fitFrame(wanted: Size, room: Size): Size {
  const scale = Math.min(room.width / wanted.width, room.height / wanted.height);
  return { width: wanted.width * scale, height: wanted.height * scale };
}

/** The size at which a photo just fills the frame. */
export function coverFrame(photo: Size, frame: Size): Size {
  const scale = Math.max(frame.width / photo.width, frame.height / photo.height);
  return { width: photo.width * scale, height: photo.height * scale };
}

/** The part of the photo inside the frame, in whole pixels and within the photo's edges. */
export function partInFrame(photo: Size, frame: Size, { scale, x, y }: Zoom): PhotoPart {
  const pixel = (coverFrame(photo, frame).width / photo.width) * scale;
  const width = Math.min(Math.round(frame.width / pixel), photo.width);
  const height = Math.min(Math.round(frame.height / pixel), photo.height);
  const start = (middle: number, length: number, most: number) =>
    Math.min(Math.max(Math.round(middle - length / 2), 0), most - length);
  return {
    originX: start(photo.width / 2 - x / pixel, width, photo.width),
    originY: start(photo.height / 2 - y / pixel, height, photo.height),
    width,
    height,
  };
}
