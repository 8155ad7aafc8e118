export type Size = { width: number; height: number };

/** Scales a tall picture to the height of the frame. A wide one is only made smaller, to fit the width. */
export function fitImage({ width, height }: Size, frame: Size): Size {
  if (!width || !height) return { width: 0, height: 0 };
  const isRelativelyTaller = height / frame.height > width / frame.width;
  if (!isRelativelyTaller && width <= frame.width) return { width, height };
  const scale = isRelativelyTaller ? frame.height / height : frame.width / width;
  return { width: width * scale, height: height * scale };
}
