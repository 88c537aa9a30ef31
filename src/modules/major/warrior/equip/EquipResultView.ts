import { AttrRows, Rays } from '@/component';
import type { Named } from '@/component/layout';
import { motion } from '@/component/layout/tokens';
import { Ease, Tween, View } from '@/engine';
import type { WarriorChain } from '@/model/meta/warrior/WarriorChain';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { chainGains } from './chainGains';
import type layout from './EquipResultView.layout';

const STAY_MS = 10_000;

export interface EquipResultView extends Named<typeof layout> {}

/** A chain level without skills, told on the hero's own page. It goes with a tap, or by itself. */
export class EquipResultView extends View {
  constructor(readonly chain: WarriorChain) {
    super();
    this.createView('EquipResultView');
    this.raysView.addChild(new Rays(560));
    const rows = this.attrBox.addChild(new AttrRows());
    rows.setData(chainGains(chain));
    rows.play();
    Tween.from(this, { alpha: 0 }, SpeedUtil.transformTime(motion.unroll), Ease.cubicOut);
    this.on('click', this, this.onClose);
    this.timerOnce(STAY_MS, this, this.onClose);
  }

  private onClose(): void {
    this.event('CLOSE');
  }
}
