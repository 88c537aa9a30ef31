import { brotliDecompressSync } from 'node:zlib';

const tags =
  'cmap head hhea hmtx maxp name OS/2 post cvt  fpgm glyf loca prep CFF  VORG EBDT EBLC gasp hdmx kern LTSH PCLT VDMX vhea vmtx BASE GDEF GPOS GSUB EBSC JSTF MATH CBDT CBLC COLR CPAL SVG  sbix acnt avar bdat bloc bsln cvar fdsc feat fmtx fvar gvar hsty just lcar mort morx opbd prop trak Zapf Silf Glat Gloc Feat Sill';

/** Lays a compressed font out as OpenType. Only for fonts with PostScript outlines: their tables are stored as they are. */
export function unpackWoff2(file: Buffer): Buffer {
  if (file.toString('latin1', 0, 8) !== 'wOF2OTTO') throw new Error('The title font has to have PostScript outlines.');
  const count = file.readUInt16BE(12);
  let at = 48;
  const number = () => {
    let value = 0;
    for (;;) {
      const byte = file[at++];
      value = value * 128 + (byte & 127);
      if (byte < 128) return value;
    }
  };
  const tables = Array.from({ length: count }, () => {
    const known = file[at++] & 63;
    const tag = known < 63 ? tags.slice(known * 5, known * 5 + 4) : file.toString('latin1', at, (at += 4));
    return { tag, length: number() };
  });
  const data = brotliDecompressSync(file.subarray(at, at + file.readUInt32BE(20)));

  const head = Buffer.alloc(12 + 16 * count);
  head.write('OTTO', 'latin1');
  head.writeUInt16BE(count, 4);
  const parts: Uint8Array[] = [head];
  let from = 0;
  let to = head.length;
  const places = tables.map(({ tag, length }) => {
    const place = { tag, length, to };
    const padding = (4 - (length % 4)) % 4;
    parts.push(data.subarray(from, from + length), Buffer.alloc(padding));
    from += length;
    to += length + padding;
    return place;
  });
  places.sort((a, b) => (a.tag < b.tag ? -1 : 1));
  places.forEach((place, i) => {
    const entry = 12 + 16 * i;
    head.write(place.tag, entry, 'latin1');
    head.writeUInt32BE(place.to, entry + 8);
    head.writeUInt32BE(place.length, entry + 12);
  });
  return Buffer.concat(parts);
}
