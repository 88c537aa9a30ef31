import { EffectView, PieRing } from '@/component';
import { ink, onDark } from '@/component/layout/tokens';
import { ConstantTemplate } from '@/conf/ConstantTemplate';
import { HuntBowTemplate } from '@/conf/career/career';
import { clock, Image, Sprite } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import type { HuntPrey } from '@/model/meta/career/Hunt';
import { DateUtil } from '@/utils/DateUtil';
import { ageText } from '../ageText';
import type { Walker } from './huntMotion';

/** The side of a prey of scale 1. */
const FULL_SIZE = 400;
export const SPEED_UNIT = 6301;
const FREEZE_MS = 3000;
/** The ring never shows less. */
const LEAST_HEALTH = 0.05;
const [FLASH_MOST, FLASH_LEAST] = [0.8, 0.2];
const [FLASH_BEGIN, FLASH_STEP] = [0.4, 0.05];
/** What it is drawn for; the effects are, too. */
const DRAWN_SIZE = 240;

/** A demon on the field, with what is left of its health around it. Its middle is its own point. */
export class HunterGamePreyView extends Sprite implements Walker {
  readonly radius: number;
  /** Degrees from straight down. */
  heading = 0;
  isInside = false;
  isAttack = false;
  /** It stands still until then. */
  stopTime = 0;

  private readonly ring: PieRing;
  private readonly body: Image;
  private readonly redMask: Image;
  private ice: EffectView | null = null;
  private flash = 0;

  constructor(readonly huntPrey: HuntPrey) {
    super();
    const { id, scale } = huntPrey.getTemplate();
    const size = Math.floor(scale * FULL_SIZE);
    const middle = -size / 2;
    this.radius = size / 2;
    this.mouseEnabled = false;
    this.ring = new PieRing({
      skin: 'ui/hunt/hp_ring.png',
      ground: 'ui/hunt/hp_ring_bg.png',
      size,
      least: LEAST_HEALTH,
    });
    this.body = new Image(AssetsUtil.getHunterUrl(`prey_${id}.png`));
    this.redMask = new Image('ui/hunt/red_mask.png');
    this.addChildren(this.ring.pos(middle, middle), this.body, this.redMask);
    for (const image of [this.body, this.redMask]) image.size(size, size).pivot(size / 2, size / 2);
    this.redMask.alpha = 0;
    this.drawAge();
    huntPrey.on('E_HP_UPDATE', this, this.onHpUpdate);
    this.onHpUpdate();
  }

  /** In px a ms. */
  getSpeed(): number {
    return ConstantTemplate.getNumberValue(SPEED_UNIT) * this.huntPrey.getTemplate().speed;
  }

  onHpUpdate(): void {
    const { hp, maxHp } = this.huntPrey;
    this.ring.share = hp / maxHp;
  }

  /** An arrow of that bow has struck it. */
  showHit({ type, hitEff }: HuntBowTemplate): void {
    const isFrozen = type === HuntBowTemplate.FREEZING;
    if (isFrozen) this.stopTime = DateUtil.now() + FREEZE_MS;
    if (!hitEff) {
      if (isFrozen) this.showIce();
      return;
    }
    const effect = this.addChild(EffectView.create());
    const onFrame = (frame: number) => {
      if (isFrozen && frame === effect.effect?.key) this.showIce();
    };
    effect.setData(hitEff, true, false, { scale: this.drawnScale }, onFrame, () => effect.recover());
  }

  hideEff(): void {
    this.ice?.recover();
    this.ice = null;
  }

  /** It is about to get through. */
  showRedMask(): void {
    if (!this.flash) this.flash = FLASH_BEGIN;
  }

  /** It sways as it walks, and stands while the ice holds it. True while it walks. */
  live(): boolean {
    if (this.flash) this.drawFlash();
    if (this.stopTime > DateUtil.now()) return false;
    if (this.ice) this.hideEff();
    this.body.rotation = 5 * Math.sin(clock.now / 170 + this.huntPrey.id);
    return true;
  }

  private get drawnScale(): number {
    return (this.radius * 2) / DRAWN_SIZE;
  }

  private showIce(): void {
    this.ice ??= this.addChild(EffectView.create()).setData('arrow_ice_buff', true, true, { scale: this.drawnScale });
  }

  private drawFlash(): void {
    const { redMask } = this;
    redMask.alpha = Math.max(0, Math.min(1, redMask.alpha + this.flash));
    if (this.flash > 0 && redMask.alpha >= FLASH_MOST) this.flash = -FLASH_STEP;
    else if (this.flash < 0 && redMask.alpha <= FLASH_LEAST) this.flash = FLASH_STEP;
  }

  private drawAge(): void {
    const label = this.addChild(new Sprite());
    label.graphics.fillText(ageText(this.huntPrey.age), 0, this.radius - 16, {
      font: 'title',
      size: 24,
      color: onDark.number,
      stroke: ink[900],
      strokeWidth: 5,
      align: 'center',
      valign: 'middle',
    });
  }
}
