import { Sprite } from '../display/Sprite';
import { Handler } from '../event/Handler';
import { AssetsPool } from '../loader/AssetsPool';
import { loader } from '../loader/Loader';
import { Texture } from '../texture/Texture';
import { View } from '../ui/View';
import { makeInlineButton } from './inlineButton';
import { PLAIN_TEXT, type TextLook } from './Label';
import { type InlineImage, parseMarkup, type RichRun } from './markup';
import { drawRichPart, imageSize } from './richDrawing';
import { type InlineSize, RichLayout } from './richLayout';

export interface RichStyle extends Omit<TextLook, 'text' | 'padding' | 'overflow'> {
  /** Where lines wrap and within which they are aligned. 0: the sprite's set width, else the widest line. */
  width: number;
  height: number;
  /** Moves the text down. */
  top: number;
  /** Pictures and buttons are left out: for texts from outside, which must make the game fetch nothing. */
  wordsOnly: boolean;
}

const pictures = new AssetsPool();

/** Links are easier to hit than their letters are high. */
const LINK_MARGIN = 6;

/**
 * Text with colours, links, pictures and buttons, written in the markup of `markup.ts`. Everything is laid out as soon as
 * `innerHTML` is set, so that its size can be asked for in the next line. A tap on a link, or on a button that has
 * one, raises "link" with its path.
 */
export class RichText extends View {
  private readonly values: RichStyle = {
    ...PLAIN_TEXT,
    width: 0,
    height: 0,
    top: 0,
    wordsOnly: false,
  };
  /** Changes show with the next picture, or as soon as the text's size is read. */
  readonly style: RichStyle = new Proxy(this.values, {
    set: (values, name, value) => {
      if (Reflect.get(values, name) !== value) {
        Reflect.set(values, name, value);
        this.invalidate();
      }
      return true;
    },
  });

  private markup = '';
  private runs: RichRun[] = [];
  private readonly buttons = new Map<RichRun, Sprite>();
  private readonly links: Sprite[] = [];
  private layout: RichLayout | null = null;
  private shownCount = -1;

  get innerHTML(): string {
    return this.markup;
  }

  set innerHTML(markup: string) {
    this.markup = markup;
    this.layout = null;
    this.update();
  }

  /** Size of the text itself, whatever size the sprite was given. */
  get contextWidth(): number {
    return this.update().width;
  }

  get contextHeight(): number {
    return this.update().height;
  }

  /** Characters in all; a picture counts as one. */
  get textLength(): number {
    return this.update().count;
  }

  /** How many characters show; -1 for all of them. */
  get showCount(): number {
    return this.shownCount;
  }

  set showCount(count: number) {
    if (count === this.shownCount) return;
    this.shownCount = count;
    if (this.layout) this.draw(this.layout);
  }

  protected override sizeChanged(): void {
    super.sizeChanged();
    this.invalidate();
  }

  protected override measureWidth(): number {
    return this.values.width || this.contextWidth;
  }

  protected override measureHeight(): number {
    return this.values.height || this.contextHeight;
  }

  private invalidate(): void {
    this.layout = null;
    this.callLater(this, this.update);
  }

  private update(): RichLayout {
    if (this.layout) return this.layout;
    const { fontSize: size, color, bold, wordsOnly } = this.values;
    const runs = parseMarkup(this.markup, { size, color, bold, link: null });
    this.runs = wordsOnly ? runs.filter(({ type }) => type === 'text') : runs;
    this.makeButtons();
    const width = this.values.width || (this.hasWidth ? this.width : 0);
    this.layout = new RichLayout(this.runs, { ...this.values, width }, (run) => this.sizeOf(run));
    this.draw(this.layout);
    this.placeLinks(this.layout);
    this.contentChanged();
    return this.layout;
  }

  private makeButtons(): void {
    for (const button of this.buttons.values()) button.destroy();
    this.buttons.clear();
    for (const run of this.runs) {
      if (run.type !== 'button') continue;
      const button = this.addChild(makeInlineButton(run.key, run.params));
      if (run.params.link) button.on('click', this, this.followLink, [run.params.link]);
      this.buttons.set(run, button);
    }
  }

  private sizeOf(run: RichRun): InlineSize {
    if (run.type === 'image') return this.sizeOfImage(run.image);
    const button = this.buttons.get(run);
    return button ? { width: button.width, height: button.height } : { width: 0, height: 0 };
  }

  private sizeOfImage(image: InlineImage): InlineSize {
    const { src, atlas, width, height } = image;
    pictures.putItem(src, this);
    if ((width === undefined || height === undefined) && !Texture.find(src)) {
      loader.load(atlas ?? src, Handler.create(this, this.onPicture));
    }
    return imageSize(image);
  }

  private onPicture(loaded: unknown): void {
    if (loaded) this.invalidate();
  }

  private draw(layout: RichLayout): void {
    this.graphics.clear();
    const { font, stroke, strokeColor } = this.values;
    const ink = { font, stroke: stroke ? strokeColor : null, strokeWidth: stroke };
    const top = this.topOf(layout);
    for (const part of layout.parts) {
      const count = this.shownCount < 0 ? part.count : Math.min(part.count, this.shownCount - part.start);
      const button = this.buttons.get(part.run);
      if (button) button.pos(part.x, top + part.y).visible = count > 0;
      else drawRichPart(this.graphics, part, part.x, top + part.y, ink, count);
    }
  }

  private topOf(layout: RichLayout): number {
    const { valign, top } = this.values;
    const height = this.values.height || (this.hasHeight ? this.height : 0);
    const share = !height || valign === 'top' ? 0 : valign === 'middle' ? 0.5 : 1;
    return top + (height - layout.height) * share;
  }

  /** Links take taps through sprites of their own, so that taps beside them go where they belong. */
  private placeLinks(layout: RichLayout): void {
    for (const link of this.links.splice(0)) link.destroy();
    const top = this.topOf(layout);
    for (const { run, x, y, width, height } of layout.parts) {
      const path = run.format.link;
      if (!path || run.type === 'button') continue;
      const link = this.addChild(new Sprite());
      link.pos(x, top + y - LINK_MARGIN).size(width, height + LINK_MARGIN * 2);
      link.on('click', this, this.followLink, [path]);
      this.links.push(link);
    }
  }

  private followLink(path: string): void {
    this.event('link', path);
  }
}
