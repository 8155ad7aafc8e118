import type { GalleryFullScreenParams } from './GalleryFullScreen';

/** The picture that grows out of its preview, and shrinks back when the gallery closes. */
export function galleryFullScreenSharedElements({ params }: { params?: object }): string[] {
  const { images, initialIndex } = params as GalleryFullScreenParams;
  const id = images[initialIndex]?.id;
  return id ? [id] : [];
}
