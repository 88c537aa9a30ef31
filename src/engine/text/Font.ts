import { EventNode } from '../event/EventNode';

/**
 * A line is as high as this many times its size, whatever font the phone has, so that layouts agree everywhere.
 * The baseline lies where a Chinese character stands in the middle of its line.
 */
export const LINE_HEIGHT = 1.2;
export const BASELINE = 0.98;

/** Widths are read at one large size and scaled: letters are drawn without hinting, so they grow evenly. */
const MEASURED_SIZE = 100;
/** Texts whose width is remembered, a font. Beyond that the memory starts anew. */
const REMEMBERED = 5000;

/** Characters that numbers, prices and count-downs are made of stand alone, so that all texts share their pictures. */
const PARTS = /[\d:.,/+\-%×]|[^\d:.,/+\-%×]+/g;
const SHARED = /^[\d:.,/+\-%×]$/;
/** Nearly all that is measured alone: the same, and the dot between a name's parts. */
const SINGLES = '0123456789:.,/+-%×·';
/** Ideographs, kana and full-width marks: all fonts draw them one em wide. */
const WIDE = /^[\u3000-\u30ff\u3400-\u9fff\uf900-\ufaff\uff01-\uff60]+$/;
/** Browsers draw pairs such as 。」 closer together. */
const PAIRED_MARKS = /[\u3001-\u301f\uff01-\uff1f\uff3b-\uff60]{2}/;
const IDEOGRAPHS = /[\u4e00-\u9fff]+/;

const isIdeograph = (code: number) => code >= 0x4e00 && code <= 0x9fff;

export function isWide(char: string): boolean {
  const code = char.charCodeAt(0);
  return code >= 0x2e80 && (code < 0xff61 || code > 0xffdc);
}

let pen: CanvasRenderingContext2D | null | undefined;
let penFont = '';

/** What measures text. Without a page there is none, and widths are estimated. */
function measuringPen(): CanvasRenderingContext2D | null {
  if (pen === undefined) {
    pen = typeof document === 'undefined' ? null : document.createElement('canvas').getContext('2d');
    if (pen) preparePen(pen);
  }
  return pen;
}

/** All text is measured and drawn by a pen that was set up here, so that both agree. */
export function preparePen(pen: CanvasRenderingContext2D): void {
  pen.textBaseline = 'alphabetic';
  pen.lineJoin = 'round';
  if ('textRendering' in pen) pen.textRendering = 'geometricPrecision';
}

/** One of the game's few fonts. Widths are in em. */
export class Font {
  static readonly title = new Font('t', 'title, "Noto Serif TC", "Noto Serif CJK TC", "Songti TC", serif', 900);
  private static readonly body = new Font(
    'b',
    '"Noto Sans TC", "Noto Sans CJK TC", "PingFang TC", "Microsoft JhengHei", sans-serif',
    500,
  );
  private static readonly bold = new Font('B', Font.body.families, 700);

  /** Raises "change" when all texts have to be measured and drawn anew, and "titles" when only those with new letters are to be drawn. */
  static readonly events = new EventNode();
  /** Counts the arrivals. */
  static generation = 0;

  static get(name: string | undefined, bold = false): Font {
    return name === 'title' ? Font.title : bold ? Font.bold : Font.body;
  }

  /** Reads what nearly all texts need, so that no screen has to wait for it when it opens. */
  static measureAhead(): void {
    for (const font of [Font.title, Font.body, Font.bold]) font.width(SINGLES[0]);
  }

  /** More characters of the title font are here: these, or nobody knows which. */
  static redrawTitles(has?: (char: string) => boolean): void {
    Font.events.event('titles', has);
  }

  /** Drops all widths, since the letters they were read from have changed. */
  static forget(): void {
    for (const font of [Font.title, Font.body, Font.bold]) font.widths.clear();
    penFont = '';
    Font.generation++;
    Font.events.event('change');
  }

  private readonly widths = new Map<string, number>();

  private constructor(
    readonly id: string,
    private readonly families: string,
    private readonly weight: number,
  ) {}

  css(pixels: number): string {
    return `${this.weight} ${pixels}px ${this.families}`;
  }

  width(text: string): number {
    // Laying out long texts asks for one character after another.
    if (text.length === 1 && isIdeograph(text.charCodeAt(0))) return 1;
    const known = this.widths.get(text);
    if (known !== undefined) return known;
    let width = 0;
    for (const part of Font.split(text)) width += part === text ? this.read(text) : this.width(part);
    if (this.widths.size >= REMEMBERED) this.widths.clear();
    this.widths.set(text, width);
    return width;
  }

  /** The pieces of a text that are drawn by themselves: single characters of numbers, and what lies between them. */
  static split(text: string): string[] {
    return text.match(PARTS) ?? [];
  }

  static isShared(part: string): boolean {
    return SHARED.test(part);
  }

  private read(text: string): number {
    if (WIDE.test(text) && !PAIRED_MARKS.test(text)) return text.length;
    const pen = measuringPen();
    if (!pen) return estimate(text);
    // Every new ideograph takes the browser long, so it only measures what stands between them.
    const others = text.split(IDEOGRAPHS);
    if (others.length > 1) {
      let width = text.length - others.join('').length;
      for (const other of others) if (other) width += this.width(other);
      return width;
    }
    const font = this.css(MEASURED_SIZE);
    if (penFont !== font) pen.font = penFont = font;
    const measure = (part: string) => pen.measureText(part).width / MEASURED_SIZE;
    if (text.length !== 1 || !SINGLES.includes(text)) return measure(text);
    // The browser takes longer to find a font than to measure all of these.
    for (const single of SINGLES) this.widths.set(single, measure(single));
    return this.widths.get(text)!;
  }
}

function estimate(text: string): number {
  let width = 0;
  for (const char of text) width += isWide(char) || char.length > 1 ? 1 : 0.55;
  return width;
}
