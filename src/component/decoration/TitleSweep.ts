import { ColorFilter, clock, type Graphics, Image, type Matrix, Sprite } from '@/engine';

const BAND = 'ui/customother/title_mask.png';
const BAND_WIDTH = 200;
const PIXELS_A_MS = 10 / 30;
const PAUSE_MS = 2000;
const WHITE_GOLD = '#FFF2CC';
/** How much of the title's own colours the light leaves, so that its strokes stay apart from their rim. */
const KEPT = 0.85;
const ADDED = 0.55;
/** The rim of a text reaches beyond its box. */
const RIM = 10;

/** Shows what another sprite draws, in the same place. */
class Twin extends Sprite {
  constructor(private readonly original: Sprite) {
    super();
    this.alpha = original.alpha;
    this.addChildren(...twinsOf(original.children));
  }

  override get ownGraphics(): Graphics | null {
    return this.original.ownGraphics;
  }

  override get localMatrix(): Matrix {
    return this.original.localMatrix;
  }
}

const twinsOf = (sprites: readonly Sprite[]): Twin[] =>
  sprites.filter((s) => s.visible && !s.isMask && !(s instanceof TitleSweep)).map((s) => new Twin(s));

/**
 * A band of light that crosses a title, pauses, and comes again; down an upright one. The title may be a picture, a text or
 * a box of them, and may change: the light is a brighter twin of whatever it shows.
 */
export class TitleSweep extends Sprite {
  private readonly band = new Image(BAND);
  /** Since the crossing began; below 0 during the pause. */
  private passed = 0;

  /** It ends with the title. Dark writing on paper takes a `color` that stands out from the paper. */
  static over(title: Sprite, color = WHITE_GOLD): TitleSweep {
    return title.addChild(new TitleSweep(title, color));
  }

  private constructor(
    private readonly title: Sprite,
    color: string,
  ) {
    super();
    this.mouseEnabled = false;
    this.visible = false;
    this.filters = [lightOf(color)];
    this.mask = this.addChild(this.band);
    clock.eachFrame(this, this, this.onTitleFrame);
  }

  override get ownGraphics(): Graphics | null {
    return this.title.ownGraphics;
  }

  private onTitleFrame(ms: number): void {
    if (!this.title.isSeen) return;
    this.passed += ms;
    if (this.passed < 0) return;
    if (!this.visible) this.begin();
    const { x, y, width, height } = this.title.getOwnBounds();
    const way = this.passed * PIXELS_A_MS - BAND_WIDTH;
    const isUpright = height > width;
    this.band.rotation = isUpright ? 90 : 0;
    if (isUpright) this.band.size(BAND_WIDTH, width + 2 * RIM).pos(x + width + RIM, y + way);
    else this.band.size(BAND_WIDTH, height + 2 * RIM).pos(x + way, y - RIM);
    if (way >= Math.max(width, height)) this.pause();
  }

  private begin(): void {
    this.addChildren(...twinsOf(this.title.children));
    this.title.setChildIndex(this, this.title.numChildren);
    this.visible = true;
  }

  private pause(): void {
    for (const twin of this.children.filter((child) => child !== this.band)) twin.destroy();
    this.visible = false;
    this.passed = -PAUSE_MS;
  }
}

function lightOf(color: string): ColorFilter {
  const filter = ColorFilter.brightness(KEPT);
  for (const i of [0, 1, 2]) filter.add[i] = (Number.parseInt(color.slice(1 + 2 * i, 3 + 2 * i), 16) / 255) * ADDED;
  return filter;
}
