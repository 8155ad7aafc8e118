type Measures = {
  /** The maximum height of a sheet. */
  full: number;
  /** 0 until they have been measured. */
  title: number;
  content: number;
  /** The space between the title and the list. */
  space: number;
  bottomInset: number;
};

/** A sheet with a short list is as high as its content. Others fill the screen. */
export function getInfoListHeight({ full, title, content, space, bottomInset }: Measures): number {
  if (title === 0 || content === 0) return full;
  const height = title + content + space;
  return height < full / 2 ? height + bottomInset : full;
}
