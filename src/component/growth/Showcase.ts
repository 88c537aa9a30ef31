import type { Named } from '@/component/layout';
import { quality } from '@/component/layout/tokens';
import { Dispatcher, drawPicture, Image, Rect, Sprite, View } from '@/engine';
import { GestureSlidView } from '../control/GestureSlidView';
import { turnForever } from '../decoration/motions';
import { BonesEditView } from '../role/BonesEditView';
import { FcView } from '../warrior/FcView';
import { type BannerData, QualityBanner } from './QualityBanner';
import { qualityIndex } from './qualityIndex';
import type layout from './Showcase.layout';
import { FIGURE, type Figure, preload, ShowcaseFigure } from './ShowcaseFigure';

const SCENERY = { url: 'ui/bg/showcase_land.png', height: 1100 };
const DISC = { url: 'ui/bg/showcase_disc.png', size: 720, aboveFeet: 470 };
const HALO = { url: 'ui/bg/showcase_halo.png', size: 540, turnMs: 90_000 };
/** The feet stand just above the plate of power. */
const FOOT = 48;
const POWER_Y = 30;
/** Of the arrows' middle above the foot, and what the banner leaves free above that. */
const ARROWS = { y: 130, room: 44 };
const BANNER = { middle: 61, y: 34 };
/** Beyond this a figure would blur. */
const LARGEST = 1.1;
const POWER_SCALE = 1.3;
/** Arrows are thin; fingers aren't. */
const ARROW_AREA = new Rect(-28, -30, 88, 118);

export interface ShowcaseData extends BannerData {
  figure: Figure | null;
  power?: number;
  /** Only the figure shows, without a banner: an empty place. */
  bare?: boolean;
  /** The scale at which this one stops growing, when something lies around it. */
  largest?: number;
}

export interface ShowcaseOptions<Entry> {
  describe: (entry: Entry) => ShowcaseData;
  /** Without a size it fills the box that it is put in. The figure grows with the height. */
  width?: number;
  height?: number;
  /** The scale at which it stops growing, for figures that are as broad as they are tall. */
  largest?: number;
  /** Hills behind the disc, which fade into the page at the foot. True by default. */
  scenery?: boolean;
  /** The kind of screen, by which the sheet of figures knows their places: "common" by default. */
  offsetType?: string;
  /** The first entry follows the last. True by default. */
  loop?: boolean;
}

// biome-ignore lint/correctness/noUnusedVariables: it merges with the class only with the same parameters
export interface Showcase<Entry> extends Named<typeof layout> {}

/**
 * One hero, weapon or spirit, large before the disc of its quality, with its banner and its power. Given several, it has
 * arrows and takes swipes: as the new one comes in, it raises "E_SWITCH" with that entry and the direction, 1 or -1.
 * The plate of power hangs over its lower edge, so add it after the panel that stands there.
 */
export class Showcase<Entry> extends View {
  readonly banner = new QualityBanner();
  readonly fcView = new FcView('center');
  readonly figure = new ShowcaseFigure();
  /** Its `mouseEnabled` false takes no swipes, and makes the arrows deaf. */
  readonly slider = new GestureSlidView();
  private readonly page = Object.assign(new Sprite(), { setData: (entry?: Entry) => this.show(entry ?? null) });
  private entries: readonly Entry[] = [];
  private shown: Entry | null = null;
  private largest: number | undefined;

  constructor(private readonly options: ShowcaseOptions<Entry>) {
    super();
    const { width, height, scenery = true, offsetType = 'common' } = options;
    const { slider, figure, banner, fcView } = this;
    this.createView('Showcase');
    if (scenery) this.sceneryView.addChild(new Image(SCENERY.url));
    this.page.addChild(figure);
    this.figureBox.addChild(Object.assign(slider, { left: 0, right: 0, top: 0, bottom: 0 }));
    this.addChildren(banner, fcView.enlarge(POWER_SCALE));
    figure.bonesView.offsetType = offsetType;
    if (figure.bonesView.checkEditor()) this.addEditor();
    for (const [arrow, direction] of [
      [this.leftBtn, -1],
      [this.rightBtn, 1],
    ] as const) {
      arrow.hitArea = ARROW_AREA;
      arrow.on('click', this, () => slider.mouseEnabled && slider.step(direction));
    }
    slider.on('GESTURE_SLID', this, (entry, direction) => Dispatcher.dispatch(this, 'E_SWITCH', entry, direction));
    turnForever(this.haloView, HALO.turnMs);
    if (width) this.width = width;
    else this.left = this.right = 0;
    if (height) this.height = height;
    else this.top = this.bottom = 0;
    this.setData([]);
    this.arrange();
  }

  /** The entry that shows. */
  get current(): Entry | null {
    return this.shown;
  }

  /** Shows one of the entries at once: the first, unless another is named. */
  setData(entries: readonly Entry[], current: Entry | undefined = entries[0]): void {
    this.entries = entries;
    this.slider.setData(entries, this.page, entries.indexOf(current), this.options.loop ?? true);
  }

  /** Slides to an entry that was chosen elsewhere. It raises nothing. */
  slideTo(entry: Entry): void {
    const index = this.entries.indexOf(entry);
    this.slider.upSelectIndex(index, index - this.slider.selectIndex);
  }

  /** The entry has changed. Its power counts to the new value. */
  redraw(): void {
    this.draw(true);
  }

  override changeSize(): void {
    super.changeSize();
    if (this.slider?.parent) this.arrange();
  }

  private addEditor(): void {
    const { bonesView } = this.figure;
    bonesView.editView = this.addChild(Object.assign(new BonesEditView(), { centerX: 0, top: 0 }));
    bonesView.checkEditor();
  }

  private arrange(): void {
    const { width, height, sceneryView } = this;
    const largest = this.largest ?? this.options.largest ?? LARGEST;
    const scale = Math.min(largest, (height - FOOT) / FIGURE.height, width / FIGURE.width);
    const feet = height - FOOT;
    const cover = Math.max(1, height / SCENERY.height);
    sceneryView.scale(cover).scrollRect = new Rect(0, SCENERY.height - height / cover, width / cover, height / cover);
    this.figure.scale(scale).pos(width / 2, feet);
    this.discBox.scale(scale).pos(width / 2, feet - DISC.aboveFeet * scale);
    this.fcView.pos(width / 2, height - POWER_Y);
    this.leftBtn.y = this.rightBtn.y = height - ARROWS.y * scale;
    this.fitBanner();
  }

  /** A long name with many stars would reach the arrow on a short stage. */
  private fitBanner(): void {
    const { banner } = this;
    const scale = Math.max(0.6, Math.min(1, (this.leftBtn.y - ARROWS.room - BANNER.y) / banner.height));
    banner.scale(scale).pos(BANNER.middle - (banner.width * scale) / 2, BANNER.y);
    this.figure.keepOff(banner);
  }

  private show(entry: Entry | null): void {
    const { slider, entries } = this;
    this.shown = entry;
    this.draw(false);
    for (const [arrow, direction] of [
      [this.leftBtn, -1],
      [this.rightBtn, 1],
    ] as const) {
      const index = slider.neighbour(direction);
      arrow.visible = index >= 0;
      const next = index >= 0 && this.options.describe(entries[index]).figure;
      if (next) preload(next);
    }
  }

  private draw(counts: boolean): void {
    const data = this.shown === null ? null : this.options.describe(this.shown);
    this.figure.show(data?.figure ?? null);
    this.banner.setData(data?.bare ? null : data);
    this.largest = data?.largest;
    this.arrange();
    this.fcView.visible = data?.power !== undefined;
    this.fcView.setValue(data?.power ?? 0, counts);
    const tint = quality[qualityIndex(data?.color ?? 1)].line;
    for (const [{ graphics }, { url, size }] of [
      [this.discView, DISC],
      [this.haloView, HALO],
    ] as const) {
      graphics.clear();
      drawPicture(graphics, url, -size / 2, -size / 2, size, size, { tint });
    }
  }
}
