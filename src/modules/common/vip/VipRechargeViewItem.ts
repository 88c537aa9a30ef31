import { dressPrice, RecordCell, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { gold } from '@/component/layout/tokens';
import type { ShopItemTemplate } from '@/conf/shop/shop';
import { AssetsUtil } from '@/media/AssetsUtil';
import type { ShopItem } from '@/model/meta/shop/ShopItem';
import { NORMAL_RECHARGE_LIST } from './VipRechargeView';
import type layout from './VipRechargeViewItem.layout';

export interface VipRechargeViewItem extends Named<typeof layout> {}

/** An offer of jade. A tap raises "RECHARGE" with the good. */
export class VipRechargeViewItem extends RecordCell<ShopItem, ShopItemTemplate, 'buy'> {
  protected override readonly events = { buy: 'RECHARGE' };

  constructor() {
    super();
    this.createView('VipRechargeViewItem');
    this.on('click', this, () => this.raise('buy'));
  }

  protected describe(good: ShopItem): ShopItemTemplate {
    return good.getTemplate();
  }

  protected draw(offer: ShopItemTemplate): void {
    const award = offer.awardItem ?? offer.otherAwards[0];
    const title = award ? `${award.num}${award.getTemplate().name}` : offer.name;
    writeIn(this.titleBox, title, { on: 'dark', font: 'title', size: 26, color: gold[100], align: 'center' });
    this.heap.skin = AssetsUtil.getGiftUrl(`jade_${NORMAL_RECHARGE_LIST.indexOf(offer.id) + 1}`);
    dressPrice(this.button, offer.getPayItemTemplate());
  }
}
