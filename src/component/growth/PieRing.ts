import { skins, skinUrl } from '@/component/layout/skins';
import { type Callback, Ease, Image, Sprite, Tween, View } from '@/engine';
import { SpeedUtil } from '@/utils/SpeedUtil';

export interface PieRingOptions {
  /** The picture, and what lies whole behind it. By default the kit's ring in its groove. */
  skin?: string;
  ground?: string;
  /** Both are drawn this wide and high. */
  size?: number;
  /** Degrees, 0 to the right: -90 is the top. */
  start?: number;
  /** The degrees of a share of 1: 360 by default. Below 0 it runs against the clock. */
  span?: number;
  /** So much shows even of a share of 0. */
  least?: number;
}

/** A picture that shows through a pie: a bar that goes round. */
export class PieRing extends View {
  private readonly ring: Image;
  private readonly pie = new Sprite();
  private value = 0;

  constructor(private readonly options: PieRingOptions = {}) {
    super();
    const { skin, ground = skin ? '' : skinUrl('ringBg'), size = skins.ringBg.width } = options;
    this.size(size, size);
    this.addChild(new Image(ground)).size(size, size);
    this.ring = this.addChild(new Image(skin ?? skinUrl('ringFill'))).size(size, size);
    this.shown = 0;
  }

  /** What shows just now, from 0 to 1. Setting it ends a tween. */
  get share(): number {
    return this.value;
  }

  set share(share: number) {
    Tween.clearAll(this);
    this.shown = clamp(share);
  }

  /** Goes on from what shows. */
  tweenTo(share: number, ms = 400, done: Callback = null): void {
    Tween.to(this, { shown: clamp(share) }, SpeedUtil.transformTime(ms), Ease.sineOut, done, 0, true);
  }

  protected get shown(): number {
    return this.value;
  }

  protected set shown(share: number) {
    const { ring, pie, width } = this;
    const { start = -90, span = 360, least = 0 } = this.options;
    const sweep = span * Math.max(least, share);
    this.value = share;
    ring.visible = sweep !== 0;
    ring.mask = Math.abs(sweep) < 360 ? pie : null;
    pie.graphics.clear();
    // It reaches the picture's corners.
    pie.graphics.drawPie(
      width / 2,
      width / 2,
      width * 0.72,
      start + Math.min(0, sweep),
      start + Math.max(0, sweep),
      '#000000',
    );
  }
}

/** 0 of 0 is nothing. */
const clamp = (share: number) => Math.max(0, Math.min(1, share || 0));
