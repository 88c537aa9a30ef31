/*
 * Announces newly opened features on one panel: their signs in a row, their names joined in the
 * title, and a line of text for each that has one. The constructor makes one icon per feature in
 * the same order, and both createChildren and the mediator's closing flight pair the two lists by
 * index. showHandler then brings panel and signs in. A click on the view or Escape closes it.
 */
import { turnForever } from '@/component/decoration/motions';
import type { Named } from '@/component/layout';
import { motion, space } from '@/component/layout/tokens';
import { CloseCountDown } from '@/component/result/CloseCountDown';
import { Ease, Image, Tween } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import type { Feature } from '@/model/meta/feature/Feature';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { AbstractPopup } from '@/view';
import type layout from './FeatureOpenView.layout';

const TURN_MS = 20_000;
/** The panel ends below the name, and grows with each line. */
const WITHOUT_TEXT = 176;
const LINE = 32;
/** The signs share the sun. */
const SIGN = { size: 168, x: 360, y: -74 };
const SIGNS_WIDTH = 288;

export interface FeatureOpenView extends Named<typeof layout> {}

/** Announces what the player can do from now on. */
export class FeatureOpenView extends AbstractPopup {
  override celebrates = true;
  readonly icons: readonly Image[];

  constructor(readonly features: readonly Feature[]) {
    super();
    this.icons = features.map(() => new Image());
  }

  override createChildren(): void {
    super.createChildren();
    const { features, icons } = this;
    // A feature without a template adds neither name nor text, yet keeps its icon.
    const templates = features.flatMap((feature) => feature.getTemplate() ?? []);
    // Two signs get 144 each and stand at 288 and 432, either side of 360. A single one stands at
    // 360 in its full 168.
    const pitch = SIGNS_WIDTH / icons.length;
    const size = icons.length > 1 ? pitch - space.s : SIGN.size;
    for (const [i, icon] of icons.entries()) {
      icon.skin = AssetsUtil.getOpenFeatureIconUrl(features[i].id);
      icon.size(size, size).pivot(size / 2, size / 2);
      this.addChild(icon).pos(SIGN.x + pitch * (i - (icons.length - 1) / 2), SIGN.y);
    }
    this.nameLabel.text = templates.map(({ name }) => name).join('·');
    const texts = templates.map(({ featureDesc, staticDesc }) => featureDesc || staticDesc).filter(Boolean);
    this.descLabel.text = texts.join('\n');
    // One text keeps the layout's height of 250. Two make 176 + 2 × 32 = 240, none leaves 176.
    if (texts.length !== 1) this.height = WITHOUT_TEXT + texts.length * LINE;
    Object.assign(this.addChild(new CloseCountDown('beside')), { centerX: 0, bottom: -62 });
    this.on('click', this, this.onClose);
  }

  override showHandler(): void {
    super.showHandler();
    const ms = SpeedUtil.transformTime(motion.unroll);
    Tween.from(this.bg, { scaleX: 0.2, alpha: 0 }, ms, Ease.cubicOut);
    // The last argument delays the signs by the same span, so they land once the panel has
    // unrolled.
    for (const icon of this.icons) Tween.from(icon, { scaleX: 2, scaleY: 2, alpha: 0 }, ms, Ease.backOut, null, ms);
    turnForever(this.halo, TURN_MS);
  }

  override onEscape(): boolean {
    this.onClose();
    return true;
  }
}
