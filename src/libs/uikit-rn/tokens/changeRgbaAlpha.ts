/** Changes the opacity of a colour in the format used by the tokens. Other colours are returned unchanged. */
export function changeRgbaAlpha(color: string, alpha: number): string {
  const parts = (/rgba\((.*)\)$/.exec(color)?.[1] ?? '').split(', ');
  if (parts.length < 4) return color;
  parts[3] = String(alpha);
  return `rgba(${parts.join(', ')})`;
}
