import { skinGrid, skins, skinUrl } from '@/component/layout/skins';
import { onDark, onPaper } from '@/component/layout/tokens';
import { type Callback, drawPicture, Ease, Label, measureTextWidth, runCallback, Sprite, Tween, View } from '@/engine';
import { GameResource } from '@/utils/GameResource';
import { SpeedUtil } from '@/utils/SpeedUtil';

const SIZE = 24;
const GAIN_SIZE = 20;
const STAR = 30;
const BAND_GAP = 6;
/** Within a band, beside and above what it holds. */
const PADDING = 24;
const PADDING_Y = 7;
const GAP = 20;
const COLUMN_GAP = 30;
const ARROW_ROOM = skins.riseArrow.width + GAP;
/** They stay on their panel. */
const SLIDE = { ms: 240, step: 100, way: 48 };

/** A text, a number, stars, or a cell of any kind, which then belongs to the rows. */
export type AttrValue = string | number | { stars: number; skin?: string } | Sprite;

export interface AttrLine {
  name: string;
  value: AttrValue;
  /** What it will be, behind an arrow. There is none at the top level. */
  next?: AttrValue | null;
  /** What is added to it, as "+320", where there is no next value. */
  gain?: string | number | null;
}

export interface AttrRowsOptions {
  width?: number;
  /** One column stands on bands; two are bare, for the small room of a panel. */
  columns?: 1 | 2;
  dark?: boolean;
  /** The least height of a line. */
  lineHeight?: number;
}

/** Where a part of a line stands: `align` is the share of the room beside it that lies to its left. */
interface Slot {
  x: number;
  width: number;
  align: number;
}

/** What something is and what it will be, in lines. It is as high as they are. */
export class AttrRows extends View {
  private readonly options: Required<AttrRowsOptions>;
  /** Each holds the lines that stand side by side. */
  private rows: Sprite[] = [];
  private onEnd: Callback = null;

  constructor(options: AttrRowsOptions = {}) {
    super();
    this.options = { width: 560, columns: 1, dark: false, lineHeight: 44, ...options };
    this.size(this.options.width, 0);
  }

  /** New lines stand in place at once, and end a play. */
  setData(lines: readonly AttrLine[]): void {
    const { columns } = this.options;
    const before = this.rows;
    const slots = columns === 1 ? this.spread(lines) : this.pack(lines);
    const gap = columns === 1 ? BAND_GAP : 0;
    let y = 0;
    this.rows = [];
    for (let i = 0; i < lines.length; i += columns) {
      const row = this.addChild(this.createRow(lines.slice(i, i + columns), slots)).pos(0, y);
      this.rows.push(row);
      y += row.height + gap;
    }
    // Only now: cells that were given again have moved over.
    for (const row of before) row.destroy();
    this.height = Math.max(0, y - gap);
    this.finish();
  }

  /** Slides the lines in from the right, one after the other. `done` runs once: at the end, or with `finish`. */
  play(done: Callback = null): void {
    const { rows } = this;
    const [ms, step] = [SLIDE.ms, SLIDE.step].map((time) => SpeedUtil.transformTime(time));
    this.onEnd = done;
    rows.forEach((row, i) => {
      const end = i === rows.length - 1 ? () => this.finish() : null;
      row.x = SLIDE.way;
      row.alpha = 0;
      Tween.to(row, { x: 0, alpha: 1 }, ms, Ease.circOut, end, i * step, true);
    });
    if (!rows.length) this.finish();
  }

  /** Puts all in place. */
  finish(): void {
    const { onEnd } = this;
    this.onEnd = null;
    for (const row of this.rows) {
      Tween.clearAll(row);
      row.x = 0;
      row.alpha = 1;
    }
    runCallback(onEnd);
  }

  private get colors() {
    return this.options.dark ? onDark : onPaper;
  }

  /** Over the whole band: both values centred beside the arrow, or the only one at the right end. */
  private spread(lines: readonly AttrLine[]): Slot[] {
    const name = { x: PADDING, width: widest(lines.map((line) => line.name)), align: 0 };
    const x = name.width ? name.x + name.width + GAP : PADDING;
    const room = this.width - PADDING - x;
    if (!lines.some((line) => line.next != null || line.gain)) return [name, { x, width: room, align: 1 }];
    const width = (room - ARROW_ROOM) / 2;
    return [name, { x, width, align: 0.5 }, { x: x + width + ARROW_ROOM, width, align: 0.5 }];
  }

  /** From the left, each as wide as the widest of its kind. */
  private pack(lines: readonly AttrLine[]): Slot[] {
    const name = { x: 0, width: widest(lines.map((line) => line.name)), align: 0 };
    const value = { x: name.width + GAP, width: widest(lines.map((line) => line.value)), align: 0 };
    return [name, value, { x: value.x + value.width + ARROW_ROOM, width: Number.POSITIVE_INFINITY, align: 0 }];
  }

  private createRow(lines: readonly AttrLine[], slots: Slot[]): Sprite {
    const { columns, dark, lineHeight } = this.options;
    const row = new Sprite();
    lines.forEach((line, column) => {
      this.addLine(row, line, slots, (column * (this.width + COLUMN_GAP)) / 2);
    });
    const height = Math.max(lineHeight, ...row.children.map((part) => Math.floor(part.height) + 2 * PADDING_Y));
    for (const part of row.children) part.y = Math.round((height - part.height) / 2);
    const band = dark ? 'bandDark' : 'band';
    if (columns === 1) drawPicture(row.graphics, skinUrl(band), 0, 0, this.width, height, { grid: skinGrid(band) });
    return row.size(this.width, height);
  }

  private addLine(row: Sprite, { name, value, next, gain }: AttrLine, slots: Slot[], left: number): void {
    const { colors } = this;
    const [nameSlot, valueSlot, nextSlot] = slots;
    const put = (part: Sprite, { x, width, align }: Slot) => {
      row.addChild(part).x = Math.round(left + x + (align && (width - part.width) * align));
    };
    put(Object.assign(new Label(name), { fontSize: SIZE, color: colors.soft }), nameSlot);
    put(createValue(value, colors.text, valueSlot.width), valueSlot);
    if (next != null) {
      put(createArrow(), { x: nextSlot.x - ARROW_ROOM, width: ARROW_ROOM, align: 0.5 });
      put(createValue(next, colors.good, nextSlot.width), nextSlot);
    } else if (gain) {
      const text = typeof gain === 'number' && gain > 0 ? `+${textOf(gain)}` : textOf(gain);
      const color = text.startsWith('-') ? colors.bad : colors.good;
      put(Object.assign(new Label(text), { fontSize: GAIN_SIZE, bold: true, color }), nextSlot);
    }
  }
}

/** All digits, or a small gain would not show in a large value. */
const textOf = (value: string | number) =>
  typeof value === 'number' ? GameResource.getLongNumber(value, GameResource.TEN_MILLION) : value;

function widest(values: AttrValue[]): number {
  const widths = values.map((value) => {
    if (typeof value !== 'object') return measureTextWidth(textOf(value), SIZE, 'body', true);
    return value instanceof Sprite ? value.width : value.stars * STAR;
  });
  return Math.ceil(Math.max(0, ...widths));
}

/** A text that is too long for its room is a description: it gets smaller and wraps. */
function createValue(value: AttrValue, color: string, room: number): Sprite {
  if (value instanceof Sprite) return value;
  if (typeof value === 'object') {
    return value.stars ? createStars(value.stars, value.skin ?? skinUrl('star'), room) : createValue('無', color, room);
  }
  const label = Object.assign(new Label(textOf(value)), { fontSize: SIZE, bold: true, color });
  if (label.width <= room) return label;
  return Object.assign(label, { fontSize: GAIN_SIZE, bold: false, wordWrap: true, leading: 4, width: room });
}

/** Many of them overlap. */
function createStars(count: number, url: string, room: number): Sprite {
  const stars = new Sprite();
  const step = Math.min(STAR, (room - STAR) / Math.max(1, count - 1));
  for (let i = 0; i < count; i++) drawPicture(stars.graphics, url, i * step, 0, STAR, STAR);
  return stars.size(STAR + (count - 1) * step, STAR);
}

function createArrow(): Sprite {
  const { width, height } = skins.riseArrow;
  const arrow = new Sprite().size(width, height);
  drawPicture(arrow.graphics, skinUrl('riseArrow'), 0, 0, width, height);
  return arrow;
}
