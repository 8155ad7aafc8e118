/**
 * In points. `diameter` is the size of the round version, which "xl" doesn't have. Despite its name, `dotRadius` is
 * the width of the online dot. Its offsets are measured from the right and bottom edges.
 */
export const AvatarSizes = {
  xs: {
    width: 30,
    height: 40,
    diameter: 24,
    cornerRadius: 8,
    dotBorderWidth: 2,
    dotRadius: 8,
    dotOffset: -1,
    dotOffsetCircled: 0,
    maskOffset: -1,
    maskOffsetCircled: -6,
  },
  s: {
    width: 48,
    height: 64,
    diameter: 36,
    cornerRadius: 12,
    dotBorderWidth: 2,
    dotRadius: 8,
    dotOffset: 0,
    dotOffsetCircled: 2,
    maskOffset: -1,
    maskOffsetCircled: -6,
  },
  m: {
    width: 60,
    height: 80,
    diameter: 44,
    cornerRadius: 18,
    dotBorderWidth: 3,
    dotRadius: 8,
    dotOffset: 0,
    dotOffsetCircled: 2,
    maskOffset: 1,
    maskOffsetCircled: -6,
  },
  l: {
    width: 78,
    height: 104,
    diameter: 44,
    cornerRadius: 18,
    dotBorderWidth: 3,
    dotRadius: 10,
    dotOffset: 1,
    dotOffsetCircled: 2,
    maskOffset: 2,
    maskOffsetCircled: -6,
  },
  xl: {
    width: 102,
    height: 136,
    diameter: 0,
    cornerRadius: 18,
    dotBorderWidth: 3,
    dotRadius: 10,
    dotOffset: 3,
    dotOffsetCircled: 2,
    maskOffset: 1,
    maskOffsetCircled: -6,
  },
};

export type AvatarSize = keyof typeof AvatarSizes;
export type AvatarShape = { size: AvatarSize; circled?: boolean };

export function getWidthAndHeightValue({ size, circled }: AvatarShape) {
  const { width, height, diameter } = AvatarSizes[size];
  return circled ? { width: diameter, height: diameter } : { width, height };
}

/** The border surrounds the picture without covering it. */
export function getContainerWidthAndHeightWithBorder({
  borderWidth = 0,
  ...shape
}: AvatarShape & { borderWidth?: number }) {
  const { width, height } = getWidthAndHeightValue(shape);
  return { width: width + 2 * borderWidth, height: height + 2 * borderWidth };
}

export const getBorderRadius = ({ size, circled }: AvatarShape) => ({
  borderRadius: circled ? 100 : AvatarSizes[size].cornerRadius,
});

/** The position of the online dot in the avatar's lower right corner. */
export function dotPlace({ size, circled }: AvatarShape) {
  const { dotRadius, dotOffset, dotOffsetCircled } = AvatarSizes[size];
  return { width: dotRadius, offset: circled ? dotOffsetCircled : dotOffset };
}

/** The hole cut out of the avatar to leave a ring around the online dot. */
export function dotHole({ size, circled }: AvatarShape) {
  const { dotRadius, dotBorderWidth, maskOffset, maskOffsetCircled } = AvatarSizes[size];
  const { width, height } = getWidthAndHeightValue({ size, circled });
  const inset = ((dotRadius - (circled ? maskOffsetCircled : maskOffset) - 1) * width) / 100;
  return { x: width - inset, y: height - inset, radius: dotRadius / 2 + dotBorderWidth };
}
