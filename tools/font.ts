// Cuts the title font into the slices of public/font. They hold all 13,000 characters of Big5, so new texts need no new cut.
// Another face does, and so do new titles on the main screen, which belong into the first slice:
// node tools/run.mjs tools/font.ts <black serif.ttc|otf> [--first <more characters>] [texts whose characters are frequent …]
import { readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { parseArgs } from 'node:util';
import subsetFont from 'subset-font';
import { TitleSlices } from '../src/engine/text/titleSlices';
import { notices } from '../world/operator/notices';
import { rowsOf } from '../world/sheets';
import { files } from './digest';
import { root } from './setup.mjs';

/** Ideographs in each slice of frequent characters. A hundred weigh some 23 kB. */
const FURTHER = 200;

/** The first slice loads before play. It holds what stands in the title font until the first scene is there. */
const START = ['src/component/loading', 'src/modules/common/main', 'src/modules/common/surface'];
/** The ferry, where the story begins, and the reeds beside it. */
const FIRST_SCENES = [1001, 1005];
/** The story and its side lines stand beside the scene. */
const SHOWN_QUESTS = [1, 5];

/** It holds every character, and says nothing of their use. */
const TABLE = 'pinYinTable.ts';

const latin = Array.from({ length: 95 }, (_, i) => String.fromCodePoint(32 + i)).join('');
const SIGNS = `${latin}·×÷±—…‘’“”、。「」『』《》〈〉【】！（），：；？～・％＋－／＝〇↑↓←→★☆●○◆◇▲▼`;

/** The ideographs of texts, the most frequent first. */
function ideographsOf(texts: string[]): string[] {
  const counts = new Map<string, number>();
  for (const text of texts) {
    for (const char of text.match(/\p{Script=Han}/gu) ?? []) {
      counts.set(char, (counts.get(char) ?? 0) + 1);
    }
  }
  return [...counts.keys()].sort((a, b) => counts.get(b)! - counts.get(a)!);
}

const read = (path: string) => readFileSync(path, 'utf8');
const codeOf = (folder: string) =>
  [...files(join(root, folder))]
    .filter((path) => /(?<!\.test|\.samples)\.ts$/.test(path) && !path.endsWith(TABLE))
    .map(read);

function textsOfStart(): string[] {
  const code = [
    'src/modules/login/server/ServerInfoView.layout.ts',
    'src/modules/login/server/NoticeView.layout.ts',
    'src/modules/common/name/NameView.layout.ts',
    'world/game/profile.ts',
    'world/operator/servers.ts',
  ].map((file) => read(join(root, file)));
  const rows = [
    ...rowsOf('feature').filter(({ pos }) => pos),
    ...rowsOf('pveScene'),
    ...rowsOf('pvePoint').filter(({ scene = 0 }) => FIRST_SCENES.includes(scene)),
    ...rowsOf('openMineType'),
    ...rowsOf('quests').filter(({ type = 0 }) => SHOWN_QUESTS.includes(type)),
  ];
  return [
    ...code,
    ...START.flatMap(codeOf),
    ...rows.map(({ name = '' }) => name),
    ...notices.map(({ title }) => title),
  ];
}

function big5(): string[] {
  const pairs: number[] = [];
  for (let high = 0xa4; high <= 0xf9; high++) for (let low = 0x40; low <= 0xfe; low++) pairs.push(high, low, 32);
  return new TextDecoder('big5').decode(new Uint8Array(pairs)).match(/[\u4e00-\u9fff]/g)!;
}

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

const { values, positionals } = parseArgs({ options: { first: { type: 'string' } }, allowPositionals: true });
const [source, ...texts] = positionals;
if (!source) {
  console.error('Name the font. On Debian, fonts-noto-cjk-extra brings NotoSerifCJK-Black.ttc.');
  process.exit(1);
}

const first = ideographsOf([...textsOfStart(), values.first ?? '']);
// The client's own words stand on its screens; the world's are names and stories.
const byUse = [...ideographsOf(codeOf('src')), ...ideographsOf([...codeOf('world'), ...texts.map(read)])];
const frequent = [...new Set(byUse)].filter((char) => !first.includes(char));
const lists = [SIGNS + first.join('')];
for (let i = 0; i < frequent.length; i += FURTHER) lists.push(frequent.slice(i, i + FURTHER).join(''));

const slices = new TitleSlices(lists);
const contents = new Map<string, string>();
for (const char of new Set([...lists.join(''), ...big5()])) {
  const file = slices.fileOf(char)!;
  contents.set(file, (contents.get(file) ?? '') + char);
}

const face = traditionalFace(readFileSync(source));
for (const old of files(join(root, 'public/font'))) if (old.endsWith('.woff2')) rmSync(old);
for (const [file, text] of contents) {
  const font = await subsetFont(face, text, { targetFormat: 'woff2', noLayoutClosure: true, noHinting: true });
  writeFileSync(join(root, 'public', file), font);
  console.log(`${file}: ${[...text].length} characters, ${Math.round(font.length / 1000)} kB`);
}
writeFileSync(join(root, 'public', TitleSlices.LIST), `${JSON.stringify(lists, null, 2)}\n`);
