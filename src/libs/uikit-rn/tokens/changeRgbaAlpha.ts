/** A translucent variant of a colour in the form of the tokens. A colour in any other form comes back as it is. */
export function changeRgbaAlpha(color: string, alpha: number): string {
  const parts = (/rgba\((.*)\)$/.exec(color)?.[1] ?? '').split(', ');
  if (parts.length < 4) return color;
  parts[3] = String(alpha);
  return `rgba(${parts.join(', ')})`;
}
