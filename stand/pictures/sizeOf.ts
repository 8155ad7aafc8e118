/** The size of a PNG or JPEG picture in pixels. Empty for other files. */
export async function sizeOf(file: File): Promise<{ width?: number; height?: number }> {
  const bytes = Buffer.from(await file.arrayBuffer());
  if (bytes.toString('latin1', 1, 4) === 'PNG')
    return { width: bytes.readUInt32BE(16), height: bytes.readUInt32BE(20) };
  // A JPEG consists of blocks, each with a type and length. Types C0 to CF contain the size, with three exceptions.
  let place = 2;
  while (bytes[0] === 0xff && bytes[place] === 0xff && place + 9 < bytes.length) {
    const kind = bytes[place + 1]!;
    if (kind >= 0xc0 && kind <= 0xcf && ![0xc4, 0xc8, 0xcc].includes(kind))
      return { height: bytes.readUInt16BE(place + 5), width: bytes.readUInt16BE(place + 7) };
    place += 2 + bytes.readUInt16BE(place + 2);
  }
  return {};
}
