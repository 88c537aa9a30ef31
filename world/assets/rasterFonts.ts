import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, mkdtempSync, readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { basename, dirname, join } from 'node:path';
import { TitleSlices } from '@/engine/text/titleSlices';
import { font } from '../art/tokens';
import { unpackWoff2 } from './woff2';

export interface FontOptions {
  fontFiles: string[];
  loadSystemFonts: boolean;
  defaultFontFamily: string;
}

const MEMORY = '/dev/shm';

/** A file that is shipped as it is. */
export function publicFile(address: string): Buffer | null {
  const file = new URL(`../../public/${address}`, import.meta.url);
  return existsSync(file) ? readFileSync(file) : null;
}

/** The title font for words in pictures. The renderer reads no compressed fonts, so slices are laid out beside the pictures. */
export class RasterFonts {
  /** Another cut of the font has another. */
  readonly digest = createHash('sha1').update(publicFile(TitleSlices.FIRST)!).digest('hex').slice(0, 12);
  private readonly slices = new TitleSlices(JSON.parse(String(publicFile(TitleSlices.LIST))));
  private readonly folder: string;
  /** For fonts that find no room beside the pictures. It ends with the process. */
  private spare?: string;

  constructor(pictures: string) {
    this.folder = join(pictures, `font-${this.digest}`);
  }

  /** Only the slices that a drawing needs. The system's fonts are searched only for what they lack: that is slow. */
  of(svg: string): FontOptions {
    const wanted = (svg.match(/[\u{80}-\u{10ffff}]/gu) ?? []).map((char) => this.slices.fileOf(char));
    const slices = svg.includes('<text') ? [...new Set([TitleSlices.FIRST, ...wanted])] : [];
    return {
      fontFiles: slices.flatMap((slice) => (slice ? this.unpacked(slice) : [])),
      loadSystemFonts: slices.includes(null),
      defaultFontFamily: font,
    };
  }

  private unpacked(slice: string): string {
    const name = `${basename(slice, '.woff2')}.otf`;
    const known = [this.folder, this.spare].flatMap((folder) => (folder ? join(folder, name) : [])).find(existsSync);
    if (known) return known;
    const font = unpackWoff2(publicFile(slice)!);
    try {
      return keep(join(this.folder, name), font);
    } catch {
      this.spare ??= makeSpare();
      return keep(join(this.spare, name), font);
    }
  }
}

/** Another process may read it at any moment, so it comes into place whole. */
function keep(file: string, font: Uint8Array): string {
  const draft = `${file}.${process.pid}`;
  mkdirSync(dirname(file), { recursive: true });
  try {
    writeFileSync(draft, font);
    renameSync(draft, file);
  } finally {
    rmSync(draft, { force: true });
  }
  return file;
}

/** In memory where the system has a folder there: the temporary one is often on the same full disk. */
function makeSpare(): string {
  const folder = mkdtempSync(join(existsSync(MEMORY) ? MEMORY : tmpdir(), 'fonts-'));
  process.once('exit', () => rmSync(folder, { recursive: true, force: true }));
  return folder;
}
