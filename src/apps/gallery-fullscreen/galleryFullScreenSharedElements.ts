import type { GalleryFullScreenParams } from './GalleryFullScreen';

/** The picture that grows out of its preview, and at the end back into it. */
export function galleryFullScreenSharedElements({ params }: { params?: object }): string[] {
  const { images, initialIndex } = params as GalleryFullScreenParams;
  const id = images[initialIndex]?.id;
  return id ? [id] : [];
}
