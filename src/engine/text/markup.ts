/**
 * The markup of `RichText` is a small, closed part of HTML, read by the game itself and never by the browser:
 *
 * | tag | meaning |
 * |---|---|
 * | `<font color="#ff9c27" size="24">…</font>` | colour and size, also written `<span style="color:#ff9c27;font-size:24px">` |
 * | `<b>…</b>` | bold, also `<strong>` |
 * | `<br>`, a line feed | next line; `<p>…</p>` and `<div>…</div>` stand on lines of their own |
 * | `<a href="path">…</a>` | a link: a tap raises "link" with the path |
 * | `<img src="…" …>` | a picture in the line, see `InlineImage` |
 * | `<button key="…" …>` | a button in the line, see `buttonTag` |
 *
 * Tags may overlap: each end closes the last open tag of its own kind. Other tags are left out and their text stays;
 * a "<" that begins no tag is text. `escapeText` makes any text safe to put between tags and into attributes.
 */

/** A picture in the text. Lengths in stage units; those left out are the picture's own, margins are 0. */
export interface InlineImage {
  src: string;
  /** The atlas that holds the picture, when it has none of its own. */
  atlas?: string;
  /** "100%" fills the text's width between the margins, as separator lines do. */
  width?: number | '100%';
  height?: number;
  left?: number;
  right?: number;
  top?: number;
  bottom?: number;
  /** Moves the picture without taking room. */
  dx?: number;
  dy?: number;
  /** "top,right,bottom,left[,repeat]", as everywhere. */
  grid?: string;
}

export interface TextFormat {
  color: string;
  size: number;
  bold: boolean;
  /** The path of the link that the text belongs to. */
  link: string | null;
}

export type RichRun =
  | { type: 'text'; text: string; format: TextFormat }
  | { type: 'image'; image: InlineImage; format: TextFormat }
  | { type: 'button'; key: string; params: Record<string, string>; format: TextFormat };

const ESCAPES: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;' };
const ENTITIES = new Map([
  ['lt', '<'],
  ['gt', '>'],
  ['amp', '&'],
  ['quot', '"'],
  ['apos', "'"],
  ['nbsp', '\u00a0'],
]);

/** Shows every sign of a text as it is, in markup and in the game's own tags alike. */
export function escapeText(text: string): string {
  return text.replace(/[&<>"]/g, (sign) => ESCAPES[sign]);
}

export function imageTag(image: InlineImage): string {
  return `<img${attributes(image)}>`;
}

/** A button whose look and texts are settled by the hook registered for its key. */
export function buttonTag(key: string, params: Record<string, string | number> = {}): string {
  return `<button${attributes({ ...params, key })}>`;
}

function attributes(values: object): string {
  return Object.entries(values)
    .filter(([, value]) => value !== undefined && value !== null)
    .map(([name, value]) => ` ${name}="${escapeText(String(value))}"`)
    .join('');
}

const TAG = /<(\/?)([a-z][a-z0-9]*)((?:\s+[\w-]+(?:\s*=\s*(?:"[^"]*"|'[^']*'|[^\s"'>]+))?)*)\s*\/?>/gi;
const ATTRIBUTE = /([\w-]+)\s*=\s*(?:"([^"]*)"|'([^']*)'|([^\s"'>]+))/g;

/** Reads markup into runs of one look each. Nothing in it can fail: what isn't markup is text. */
export function parseMarkup(markup: string, base: TextFormat): RichRun[] {
  return new MarkupReader(base).read(markup);
}

class MarkupReader {
  private readonly runs: RichRun[] = [];
  private readonly fonts: Pick<TextFormat, 'color' | 'size'>[] = [];
  private readonly links: string[] = [];
  private bold = 0;
  /** Whether a paragraph has ended or begun here, so that its text starts on a new line. */
  private atParagraph = false;
  private format: TextFormat;

  constructor(private readonly base: TextFormat) {
    this.format = base;
  }

  read(markup: string): RichRun[] {
    let at = 0;
    for (const match of markup.matchAll(TAG)) {
      this.addText(markup.slice(at, match.index));
      at = match.index + match[0].length;
      this.addTag(match[2].toLowerCase(), !!match[1], match[3]);
    }
    this.addText(markup.slice(at));
    return this.runs;
  }

  private addText(source: string): void {
    const text = decode(this.atParagraph ? source.replace(/^[ \t\r\n]+/, '') : source);
    if (!text) return;
    this.beginLine();
    const last = this.runs[this.runs.length - 1];
    if (last?.type === 'text' && last.format === this.format) last.text += text;
    else this.runs.push({ type: 'text', text, format: this.format });
  }

  /** Puts the end of a line before the first text of a paragraph, unless the line is empty anyway. */
  private beginLine(): void {
    if (!this.atParagraph) return;
    this.atParagraph = false;
    const last = this.runs[this.runs.length - 1];
    if (last && !(last.type === 'text' && last.text.endsWith('\n'))) this.addText('\n');
  }

  private addTag(name: string, closes: boolean, source: string): void {
    switch (name) {
      case 'br':
        this.beginLine();
        this.addText('\n');
        return;
      case 'p':
      case 'div':
        this.atParagraph = true;
        return;
      case 'b':
      case 'strong':
        this.bold = Math.max(0, this.bold + (closes ? -1 : 1));
        break;
      case 'font':
      case 'span':
        if (closes) this.fonts.pop();
        else this.fonts.push(this.readFont(readAttributes(source)));
        break;
      case 'a':
        if (closes) this.links.pop();
        else this.links.push(readAttributes(source).href ?? '');
        break;
      case 'img':
        this.addImage(readAttributes(source));
        return;
      case 'button':
        this.addButton(readAttributes(source));
        return;
      default:
        return;
    }
    const { color, size } = this.fonts[this.fonts.length - 1] ?? this.base;
    this.format = {
      color,
      size,
      bold: this.bold > 0 || this.base.bold,
      link: this.links[this.links.length - 1] || this.base.link,
    };
  }

  private readFont({ color, size, style = '' }: Record<string, string>): Pick<TextFormat, 'color' | 'size'> {
    color ??= /(?:^|;)\s*color\s*:\s*([^;]+)/i.exec(style)?.[1] ?? '';
    size ??= /(?:^|;)\s*font-size\s*:\s*([\d.]+)px/i.exec(style)?.[1] ?? '';
    return { color: readColor(color) ?? this.format.color, size: Number.parseFloat(size) || this.format.size };
  }

  private addImage(values: Record<string, string>): void {
    if (!values.src) return;
    this.beginLine();
    const { src, atlas, grid } = values;
    const image: InlineImage = { src, atlas, grid };
    if (values.width === '100%') image.width = '100%';
    else image.width = readLength(values.width);
    for (const name of ['height', 'left', 'right', 'top', 'bottom', 'dx', 'dy'] as const) {
      image[name] = readLength(values[name]);
    }
    this.runs.push({ type: 'image', image, format: this.format });
  }

  private addButton({ key, ...params }: Record<string, string>): void {
    if (!key) return;
    this.beginLine();
    this.runs.push({ type: 'button', key, params, format: this.format });
  }
}

function readAttributes(source: string): Record<string, string> {
  const values: Record<string, string> = {};
  for (const [, name, double, single, bare] of source.matchAll(ATTRIBUTE)) {
    values[name] = decode(double ?? single ?? bare);
  }
  return values;
}

function readLength(value: string | undefined): number | undefined {
  const length = Number.parseFloat(value ?? '');
  return Number.isFinite(length) ? length : undefined;
}

/** The game's own colours are "#rrggbb"; notices written in an editor also hold "rgb(…)". */
function readColor(value: string): string | null {
  const color = value.trim();
  if (/^#([0-9a-f]{3}|[0-9a-f]{6})$/i.test(color)) return color;
  const rgb = /^rgb\(\s*(\d+)\s*,\s*(\d+)\s*,\s*(\d+)\s*\)$/i.exec(color);
  if (!rgb) return null;
  return `#${rgb
    .slice(1)
    .map((part) => Math.min(255, Number(part)).toString(16).padStart(2, '0'))
    .join('')}`;
}

function decode(source: string): string {
  if (!source.includes('&')) return source;
  return source.replace(/&(?:([a-z]+)|#(\d{1,7}));/g, (all, name, code) => {
    if (!code) return ENTITIES.get(name) ?? all;
    return Number(code) <= 0x10ffff ? String.fromCodePoint(Number(code)) : all;
  });
}
