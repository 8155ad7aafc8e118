type Size = { width?: number | null; height?: number | null };

/** A picture's proportions: very wide, wide, roughly square or tall. */
type AspectRatioType = 'U' | 'W' | 'S' | 'V';

export type AlbumImage<Image extends Size = Size> = Image & {
  aspectRatio: number;
  aspectRatioType: AspectRatioType;
  /** The picture's share of its row, such as "50%". */
  gridBasis: string;
};

/** The ideal share of a row for each type of picture. */
const weights: Record<AspectRatioType, number> = { U: 0.74, W: 0.5, S: 0.35, V: 0.255 };

function typeOf(ratio: number): AspectRatioType {
  if (!ratio || !Number.isFinite(ratio)) return 'S'; // its size is unknown
  if (ratio >= 16 / 9) return 'U';
  if (ratio >= 1.2) return 'W';
  return ratio >= 5 / 6 ? 'S' : 'V';
}

/** Fills each row with up to three pictures, or two in the first row. */
function fillRows(types: AspectRatioType[]): number[][] {
  const rows: number[][] = [[]];
  let [space, places] = [1, 2];
  for (const weight of types.map((type) => weights[type])) {
    if (places === 0 || weight > space) {
      rows.push([]);
      [space, places] = [1, 3];
    }
    rows.at(-1)!.push(weight);
    space -= weight;
    places -= 1;
  }
  return rows;
}

function composeImageGrid(types: AspectRatioType[]): number[][] {
  if (types.length === 1) return [[1]];
  if (types.length === 3) {
    const [first, ...others] = types;
    if (first === 'W' || first === 'U') return [[1], others.map((type) => weights[type])];
    if (types.every((type) => type === 'V')) return [[1, 1, 1]];
  }
  return fillRows(types);
}

/** Arranges a message's pictures in rows. */
export function composeAlbum<Image extends Size>(images: readonly Image[]): AlbumImage<Image>[][] {
  const measured = images.map((image) => {
    const aspectRatio = Math.floor(((image.width ?? 1) / (image.height ?? 1)) * 100) / 100;
    return { ...image, aspectRatio, aspectRatioType: typeOf(aspectRatio) };
  });
  const left = measured.values();
  return composeImageGrid(measured.map(({ aspectRatioType }) => aspectRatioType)).map((row) => {
    const sum = row.reduce((total, weight) => total + weight, 0);
    return row.map((weight) => ({
      ...left.next().value!,
      gridBasis: `${Math.floor((weight / sum) * 100)}%`,
    }));
  });
}
