/*
 * Shows one prize of the ring, in a larger cell if it is a grand one. setAward fills the cell and
 * checkMask paints its state from the award's `prized` flag. The flag has to be set before
 * checkMask is called, since the cell only reads it.
 */
import { ItemView, Stamp } from '@/component';
import { skinUrl } from '@/component/layout/skins';
import { TipsView } from '@/core/ui';
import { drawPicture, Ease, Tween } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import type { RechargeLotteryAward } from '@/model/meta/activity/RechargeLotteryData';
import { SpeedUtil } from '@/utils/SpeedUtil';

const SIZES = { grand: [108, 98], usual: [80, 73] } as const;
const COVER_MS = 320;
/** How far the light of a grand prize reaches. */
const GLOW = 30;
const BURST = 'strengthen_succ';

/** A prize on the ring. One that was drawn is covered and stamped. */
export class RechargeLotteryItemView extends ItemView {
  lotteryItem: RechargeLotteryAward | null = null;
  private readonly glow = this.addLayer(0);
  private readonly cover = this.addLayer(60);
  private readonly mark = new Stamp(true);

  constructor(isGrand: boolean) {
    super(...SIZES[isGrand ? 'grand' : 'usual']);
    const { cellSize, cover } = this;
    drawPicture(cover.graphics, skinUrl('wareCover'), 0, 0, cellSize, cellSize);
    this.addChild(this.mark).pos(cellSize / 2, cellSize / 2);
    // Loaded ahead, because the burst plays at the moment the prize is drawn.
    AssetsUtil.preLoadEffect(BURST);
  }

  setAward(award: RechargeLotteryAward): void {
    this.lotteryItem = award;
    this.dataSource = award.awardItem;
    this.checkMask();
  }

  /** `isNew`: it was drawn just now. */
  checkMask(isNew = false): void {
    const { lotteryItem, cover, glow, mark, cellSize } = this;
    const isGone = !!lotteryItem?.prized;
    cover.visible = isGone;
    mark.reset();
    mark.show(isGone ? '已抽中' : '');
    glow.graphics.clear();
    // Only a grand prize still to be won glows. For a cellSize of 108 the picture is 168 wide and
    // starts 30 outside the cell.
    if (!isGone && lotteryItem?.hornId) {
      const size = cellSize + 2 * GLOW;
      drawPicture(glow.graphics, 'ui/rechargelottery/big_award_bg.png', -GLOW, -GLOW, size, size);
    }
    // A board that is merely filled or refreshed stops here; the fade and the burst belong to a
    // fresh draw.
    if (!isNew) return;
    Tween.from(cover, { alpha: 0 }, SpeedUtil.transformTime(COVER_MS), Ease.sineInOut);
    TipsView.showEffect(BURST, this, cellSize / 2, cellSize / 2);
  }
}
