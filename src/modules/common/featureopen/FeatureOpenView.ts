import { turnForever } from '@/component/decoration/motions';
import type { Named } from '@/component/layout';
import { motion } from '@/component/layout/tokens';
import { CloseCountDown } from '@/component/result/CloseCountDown';
import { Ease, Tween } from '@/engine';
import type { Feature } from '@/model/meta/feature/Feature';
import { AssetsUtil } from '@/utils/AssetsUtil';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { AbstractPopup } from '@/view';
import type layout from './FeatureOpenView.layout';

const TURN_MS = 20_000;
/** The panel ends below the name. */
const WITHOUT_TEXT = 176;

export interface FeatureOpenView extends Named<typeof layout> {}

/** Announces what the player can do from now on. */
export class FeatureOpenView extends AbstractPopup {
  override celebrates = true;

  constructor(readonly feature: Feature) {
    super();
  }

  override createChildren(): void {
    super.createChildren();
    const template = this.feature.getTemplate();
    this.icon.skin = AssetsUtil.getOpenFeatureIconUrl(this.feature.id);
    this.nameLabel.text = template?.name ?? '';
    const text = template?.featureDesc || template?.staticDesc || '';
    this.descLabel.text = text;
    if (!text) this.height = WITHOUT_TEXT;
    Object.assign(this.addChild(new CloseCountDown('beside')), { centerX: 0, bottom: -62 });
    this.on('click', this, this.onClose);
  }

  override showHandler(): void {
    super.showHandler();
    const ms = SpeedUtil.transformTime(motion.unroll);
    Tween.from(this.bg, { scaleX: 0.2, alpha: 0 }, ms, Ease.cubicOut);
    Tween.from(this.icon, { scaleX: 2, scaleY: 2, alpha: 0 }, ms, Ease.backOut, null, ms);
    turnForever(this.halo, TURN_MS);
  }

  override onEscape(): boolean {
    this.onClose();
    return true;
  }
}
