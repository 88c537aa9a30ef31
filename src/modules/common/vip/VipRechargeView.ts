import { ActivityHead, GiftGrid, ListEntrance, SheetHeight } from '@/component';
import type { Named } from '@/component/layout';
import { MONEY_SHOP } from '@/conf/goods';
import { GameData } from '@/model/meta/GameData';
import { AbstractFullPopup } from '@/view';
import { VipHeader } from './VipHeader';
import type layout from './VipRechargeView.layout';
import { VipRechargeViewItem } from './VipRechargeViewItem';

export const NORMAL_RECHARGE_LIST = [101, 102, 103, 104, 105, 106];

export interface VipRechargeView extends Named<typeof layout> {}

/** Jade for money, in six sizes. */
export class VipRechargeView extends AbstractFullPopup {
  override createChildren(): void {
    super.createChildren();
    const picture = 'ui/bg/vip/recharge.jpg';
    this.headBox.addChild(new ActivityHead({ picture, pictureFoot: 970, title: '靈玉儲值', mark: '玉', across: true }));
    this.paperBox.addChild(new VipHeader(true));
    const grid = this.offerBox.addChild(new GiftGrid(VipRechargeViewItem));
    new ListEntrance(grid, 'wave');
    this.addChild(new SheetHeight(grid));
    grid.array = NORMAL_RECHARGE_LIST.flatMap((id) => GameData.shopData.getShop(MONEY_SHOP)?.itemMap[id] ?? []);
  }
}
