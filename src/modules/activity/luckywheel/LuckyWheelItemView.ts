import { CLAIM_TOOLTIP_DELAY } from '@/component';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { gold } from '@/component/layout/tokens';
import type { AwardItem } from '@/conf/item/AwardItem';
import { Dispatcher, Ease, stamp, Tween } from '@/engine';
import type { LuckyWheelItem } from '@/model/meta/activity/LuckyWheelItem';
import { LuckyWheelNormalView } from './LuckyWheelNormalView';

const SIZE = 88;
const REACH = 206;
const SHAKES = 12;
const SHAKE_MS = 40;

/** A large award, or the final prize, which the player chooses here. */
export class LuckyWheelItemView extends LuckyWheelNormalView {
  constructor(item: LuckyWheelItem) {
    super(item, SIZE, REACH);
  }

  /** Null while none is chosen. */
  setFinalAward(award: AwardItem | null): void {
    const { itemView, holder } = this;
    itemView.showCell = !award;
    itemView.dataSource = award;
    holder.graphics.clear();
    TextureUtil.drawSkin(holder.graphics, 'plate', -58, SIZE / 2 - 2, 116, 34);
    holder.graphics.fillText(award ? '最終大獎' : '設定大獎', 0, SIZE / 2 + 15, {
      font: 'title',
      size: 20,
      color: gold[100],
      align: 'center',
      valign: 'middle',
    });
  }

  /** A tap on the final prize asks for another one. */
  letChoose(): void {
    this.holder.name = 'finalAward';
    this.itemView.tooltipDelay = CLAIM_TOOLTIP_DELAY;
    this.holder.on('mousedown', null, () => stamp(this.holder));
    this.holder.on('click', this, () => Dispatcher.dispatch(this, 'SELECT_FINAL'));
  }

  shakeItem(left = SHAKES): void {
    const tilt = left ? (left % 2 ? 9 : -9) : 0;
    Tween.to(this.itemView, { rotation: tilt }, SHAKE_MS, Ease.linear, () => left && this.shakeItem(left - 1));
  }
}
