import { skinGrid, skinUrl } from '@/component/layout/skins';
import { onPaper } from '@/component/layout/tokens';
import { Image, type Rect, Sprite } from '@/engine';
import { TextUtil } from '@/media/TextUtil';
import { NO_WORDS, type Shape } from './Hint';

const TEXT_SIZE = 22;
const TEXT_WIDTH = 320;
const SHORTEST_LINE = 5 * TEXT_SIZE;
const PADDING = 18;
/** Where a sentence may go on in the next line. */
const PAUSE = /[，。！？](?!(<[^>]*>)*$)/g;
/** So far from the ends of the words their tail stays, and so far it reaches into them. */
const TAIL = { corner: 24, seam: 4 };

/** What a hint says, with a tail that leads to what it means. */
export class GuideBubble extends Sprite {
  /** The sizes that it can take, from the widest on. */
  shapes: readonly Shape[] = [NO_WORDS];

  private readonly ground = this.addChild(new Image(skinUrl('bubble')));
  private readonly tail = this.addChild(new Image(skinUrl('bubbleTail')));
  private readonly label = this.addChild(TextUtil.createHtmlDivElement(TEXT_SIZE, true, onPaper.text));
  /** How its lines break in each of the shapes. */
  private ways: { markup: string; width: number }[] = [];

  constructor() {
    super();
    this.visible = false;
    this.ground.sizeGrid = skinGrid('bubble')!;
    this.tail.anchorX = 0.5;
    this.label.style.leading = 4;
    this.label.pos(PADDING, PADDING * 0.8);
  }

  set hasTail(value: boolean) {
    this.tail.visible = value;
  }

  write(text: string): void {
    this.visible = !!text;
    this.ways = text ? this.waysOf(text) : [];
    this.shapes = text ? this.ways.map((_, shape) => this.take(shape)) : [NO_WORDS];
  }

  take(shape: number): Shape {
    const { ground, label } = this;
    const way = this.ways[shape];
    if (!way) return NO_WORDS;
    label.style.width = way.width;
    label.innerHTML = way.markup;
    ground.size(label.contextWidth + PADDING * 2, label.contextHeight + PADDING * 1.6);
    return { width: ground.width, height: ground.height };
  }

  /** Lets its tail point at a place beside it. On which side of it this stands, `across` and `down` tell. */
  aim({ x, y, width, height }: Rect, across: number, down: number): void {
    const { ground, tail } = this;
    const placeTail = (side: number, at: number, length: number) => {
      if (side) return side < 0 ? length - TAIL.seam : TAIL.seam;
      const corner = Math.min(TAIL.corner, length / 2);
      return Math.max(corner, Math.min(length - corner, at));
    };
    tail.pos(placeTail(across, x + width / 2, ground.width), placeTail(down, y + height / 2, ground.height));
    tail.rotation = across ? across * 90 : down < 0 ? 0 : 180;
  }

  /** In one line if there is room, with a line for each clause, or in shorter lines of the same length. */
  private waysOf(text: string): { markup: string; width: number }[] {
    const { label } = this;
    const markup = TextUtil.parse(text, null, TextUtil.colorBrightMap);
    const clauses = markup.replace(PAUSE, '$&\n');
    label.style.width = 0;
    label.innerHTML = markup;
    const lines = clauses.split('\n').length + 1;
    const short = Math.ceil(label.contextWidth / lines / TEXT_SIZE) * TEXT_SIZE;
    return [
      { markup, width: TEXT_WIDTH },
      ...(clauses === markup ? [] : [{ markup: clauses, width: TEXT_WIDTH }]),
      ...(short < SHORTEST_LINE ? [] : [{ markup, width: short }]),
    ];
  }
}
