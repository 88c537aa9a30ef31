import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { basename, join } from 'node:path';
import { TitleSlices } from '@/engine/text/titleSlices';
import { font } from '../art/tokens';
import { unpackWoff2 } from './woff2';

export interface FontOptions {
  fontFiles: string[];
  loadSystemFonts: boolean;
  defaultFontFamily: string;
}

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
    const file = join(this.folder, `${basename(slice, '.woff2')}.otf`);
    if (existsSync(file)) return file;
    mkdirSync(this.folder, { recursive: true });
    const draft = `${file}.${process.pid}`;
    writeFileSync(draft, unpackWoff2(publicFile(slice)!));
    renameSync(draft, file);
    return file;
  }
}
