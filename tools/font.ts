/**
 * Makes the title font: the characters that the game uses, cut from a black CJK serif, as public/font/title.woff2.
 * Run it when new titles show characters in a thinner face:  node tools/run.mjs tools/font.ts [source.ttc|otf]
 */
import { existsSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import subsetFont from 'subset-font';

const root = fileURLToPath(new URL('..', import.meta.url));
const target = join(root, 'public/font/title.woff2');
/** What the font holds. Characters stay once they are in, so that texts of the server keep their face. */
const list = join(root, 'public/font/title.txt');

const sources = [
  '/usr/share/fonts/opentype/noto/NotoSerifCJK-Black.ttc',
  '/usr/share/fonts/noto-cjk/NotoSerifCJK-Black.ttc',
  '/usr/share/fonts/google-noto-serif-cjk-fonts/NotoSerifCJK-Black.ttc',
];
const searched = ['src', 'world', 'unversion', 'tools'];
const latin = Array.from({ length: 95 }, (_, i) => String.fromCodePoint(32 + i)).join('');
const always = `${latin}·×÷±—…‘’“”、。「」『』《》〈〉【】！（），：；？～・％＋－〇↑↓←→`;

const textOf = (folder: string): string =>
  readdirSync(folder, { withFileTypes: true })
    .map((f) => {
      const path = join(folder, f.name);
      if (f.isDirectory()) return textOf(path);
      return /\.(ts|json|html|txt)$/.test(f.name) && !/\.test\./.test(f.name) ? readFileSync(path, 'utf8') : '';
    })
    .join('');

/** A collection holds one face a language; the one whose name ends in TC has the Traditional Chinese forms. */
function traditionalFace(file: Buffer): Buffer {
  if (file.toString('latin1', 0, 4) !== 'ttcf') return file;
  const faces = Array.from({ length: file.readUInt32BE(8) }, (_, i) => singleFace(file, file.readUInt32BE(12 + 4 * i)));
  const name = Buffer.from('CJK TC', 'utf16le').swap16();
  return faces.find((face) => face.includes(name)) ?? faces[0];
}

function singleFace(file: Buffer, start: number): Buffer {
  const tables = file.readUInt16BE(start + 4);
  const head = Buffer.from(file.subarray(start, start + 12 + 16 * tables));
  const parts: Uint8Array[] = [head];
  let at = head.length;
  for (let i = 0; i < tables; i++) {
    const entry = 12 + 16 * i;
    const offset = head.readUInt32BE(entry + 8);
    const length = head.readUInt32BE(entry + 12);
    const padding = (4 - (length % 4)) % 4;
    head.writeUInt32BE(at, entry + 8);
    parts.push(file.subarray(offset, offset + length), Buffer.alloc(padding));
    at += length + padding;
  }
  return Buffer.concat(parts);
}

const source = process.argv[2] ?? sources.find(existsSync);
if (!source) {
  console.error('No black CJK serif found. On Debian: apt install fonts-noto-cjk-extra. Elsewhere: give its file.');
  process.exit(1);
}
const known = existsSync(list) ? readFileSync(list, 'utf8') : '';
const folders = searched.map((folder) => join(root, folder)).filter(existsSync);
const used = folders.map(textOf).join('');
const characters = [...new Set(always + known + used)].filter((c) => /[\p{Script=Han}\p{P}\p{S}\p{L}\p{N} ]/u.test(c));
characters.sort((a, b) => a.codePointAt(0)! - b.codePointAt(0)!);
const text = characters.join('');
const font = await subsetFont(traditionalFace(readFileSync(source)), text, {
  targetFormat: 'woff2',
  noLayoutClosure: true,
  noHinting: true,
});
writeFileSync(target, font);
writeFileSync(list, text);
console.log(`${characters.length} characters, ${Math.round(font.length / 1024)} kB`);
