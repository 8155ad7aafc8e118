export type Size = { width: number; height: number };

/** Makes a picture as large as the frame allows. */
export function fillFrame({ width, height }: Size, frame: Size): Size {
  if (!width || !height) return { width: 0, height: 0 };
  const scale = Math.min(frame.width / width, frame.height / height);
  return { width: width * scale, height: height * scale };
}

/** Scales a tall picture to the height of the frame. A wide one is only shrunk to fit the width, never enlarged. */
export function fitImage(size: Size, frame: Size): Size {
  const isRelativelyTaller = size.height / frame.height > size.width / frame.width;
  return isRelativelyTaller || size.width > frame.width ? fillFrame(size, frame) : size;
}
