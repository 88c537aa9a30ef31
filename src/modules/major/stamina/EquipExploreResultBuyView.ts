import type { Named } from '@/component/layout';
import { JADE } from '@/conf/goods';
import { GameData } from '@/model/meta/GameData';
import { Quote } from '@/model/service/common/pay/Quote';
import { DateUtil } from '@/utils/DateUtil';
import { AbstractPopup } from '@/view';
import type layout from './EquipExploreResultBuyView.layout';
import { StaminaWayView } from './StaminaWayView';
import { buyPrice, byDeals, byFeast, byPill, byPurchase, PILL, staminaCounter } from './staminaWays';

export interface EquipExploreResultBuyView extends Named<typeof layout> {}

/** The four ways to more stamina. */
export class EquipExploreResultBuyView extends AbstractPopup {
  readonly quote = new Quote(buyPrice);
  readonly pill = new StaminaWayView('useBtn');
  readonly purchase = new StaminaWayView('buyBtn');
  readonly feast = new StaminaWayView('feastBtn');
  readonly deals = new StaminaWayView('giftBtn');

  override createChildren(): void {
    super.createChildren();
    this.wayBox.addChildren(this.pill, this.purchase, this.feast, this.deals);
    staminaCounter().onUpdate(this, this.draw);
    for (const id of [PILL, JADE]) GameData.itemData.getDefaultItem(id).onUpdate(this, this.draw);
    GameData.profile.activityData.onUpdate(this, this.draw);
    DateUtil.onTimer(this, this.drawFeast);
    this.draw();
  }

  draw(): void {
    const cd = staminaCounter();
    this.staminaBar.value = Math.min(1, cd.getValue() / Math.max(1, cd.getMax()));
    this.staminaBar.label = `${cd.getValue()}/${cd.getMax()}`;
    this.pill.setData(byPill());
    this.purchase.setData(byPurchase());
    this.quote.read();
    this.deals.setData(byDeals());
    this.drawFeast();
  }

  private drawFeast(): void {
    this.feast.setData(byFeast());
  }
}
