/*
 * Shows one pack: its figure on the poster, kind, name, percentage, price, awards and the time
 * left. createChildren sets up what is the same for all packs, setData takes the gift and has draw
 * follow it, and draw fills in what depends on the gift. Since draw runs again when the gift
 * changes, it must replace what it put there before.
 */
import { AwardStrip, CountDownView, lightButton, lightPoster, TitleSweep, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { skinUrl } from '@/component/layout/skins';
import { gold, onDark } from '@/component/layout/tokens';
import { GameConfig } from '@/conf/GameConfig';
import type { Sprite } from '@/engine';
import type { AfterRechargeGift } from '@/model/meta/shop/AfterRechargeGift';
import { follow } from '@/model/meta/Updater';
import { AbstractPopup } from '@/view';
import type layout from './AfterRechargeView.layout';
import { highlights } from './highlights';

/** Where the highlight stands on the poster. */
const STAND = { x: 424, y: 530 };

export interface AfterRechargeView extends Named<typeof layout> {}

/** The pack that is on offer after the first payment. It goes on to the next one by itself. */
export class AfterRechargeView extends AbstractPopup {
  private readonly awardList = new AwardStrip(104, 'center');
  private readonly timeView = new CountDownView();
  private gift: AfterRechargeGift | null = null;
  private highlight: Sprite | null = null;

  override createChildren(): void {
    super.createChildren();
    lightPoster(this, 410, 262);
    lightButton(this.buyBtn);
    TitleSweep.over(this.titleLabel);
    this.awardBox.addChild(this.awardList).width = this.awardBox.width;
    this.timeBox.addChild(this.timeView).anchorX = 0;
    writeIn(this.worthBox, '超值', { on: 'picture', font: 'title', size: 36 });
  }

  setData(gift: AfterRechargeGift | null): void {
    this.gift = gift;
    // The mediator hands the gift over once, when it registers. Later changes reach the window
    // through this.
    follow(this, gift, this.draw);
    this.draw();
  }

  private draw(): void {
    const { gift } = this;
    if (!gift) return;
    const { giftType, showItem, percent } = gift.getTemplate();
    const item = GameConfig.getItemTemplate(showItem);
    const kind = highlights[giftType];
    // The former figure goes first, or each redraw would stack another on top of it.
    this.highlight?.destroy();
    // The figure is made from the id that the item points to, or from showItem itself when there
    // is no such target. A type that has no entry in highlights gives no figure, and neither kind
    // nor name is passed on for writing.
    this.highlight = kind ? this.posterBox.addChild(kind.create(item?.target || showItem)) : null;
    this.highlight?.pos(STAND.x, STAND.y);
    writeIn(this.kindBox, kind?.label, { on: 'picture', font: 'title', size: 52, color: gold[100] });
    writeIn(this.nameBox, kind && item?.name, { on: 'picture', font: 'title', size: 28 });
    writeIn(this.percentBox, `${percent}%`, { on: 'picture', font: 'title', size: 80, color: onDark.number });
    this.awardList.setAwards(gift.getShopItemTemplate()?.otherAwards ?? []);
    this.buyBtn.label = `${gift.price}NT$`;
    this.timeView.setData(gift.endTime, '{0}後消失', null, null, skinUrl('veil'), { color: onDark.number });
  }
}
