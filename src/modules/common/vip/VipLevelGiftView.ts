import { ButtonTab, ButtonTabData, ButtonTabDataList, type Gift, GiftCard, limitText } from '@/component';
import type { Named } from '@/component/layout';
import { VipGiftTemplate } from '@/conf/shop/VipGiftTemplate';
import { GameData } from '@/model/meta/GameData';
import type { Updater } from '@/model/meta/Updater';
import { AbstractPopup } from '@/view';
import type layout from './VipLevelGiftView.layout';
import { isBought, isGiftWaiting, levelToBuy, priceOf } from './vipLevels';

const COLUMNS = 2;
const [HEIGHT, ONE_ROW] = [978, 574];

/** Raises "E_BUY_GIFT" with the gift's id. */
class VipLevelGiftCard extends GiftCard<VipGiftTemplate> {
  protected override readonly events = { buy: 'E_BUY_GIFT' };

  protected describe(gift: VipGiftTemplate): Gift {
    const level = levelToBuy(gift);
    this.button.name = `gift${gift.id}`;
    return {
      title: `貴賓${gift.needLevel}禮包`,
      awards: gift.awards,
      price: priceOf(gift),
      limit: limitText('限購', isBought(gift) ? 0 : 1, 1),
      soldOut: isBought(gift),
      locked: GameData.profile.vip < level && `貴賓${level}可購買`,
    };
  }

  protected override alsoFollows(): Updater[] {
    return [GameData.profile];
  }

  protected override payloadOf({ id }: VipGiftTemplate): number {
    return id;
  }
}

export interface VipLevelGiftView extends Named<typeof layout> {}

/** The gifts that VIP levels offer once each: for jade on one tab, for money on the other. */
export class VipLevelGiftView extends AbstractPopup {
  isDiamond = true;

  private readonly tabs = new ButtonTabDataList(
    [new ButtonTabData('靈玉禮包', true), new ButtonTabData('尊享禮包', false)],
    180,
    62,
  );

  override createChildren(): void {
    super.createChildren();
    this.tabList.itemRender = ButtonTab;
    this.tabList.array = this.tabs.itemList;
    this.giftList.itemRender = VipLevelGiftCard;
    this.on('TAB_SELECTED', this, ({ data }: ButtonTabData<boolean>) => {
      this.onUpdate(data);
      this.giftList.scrollTo(0);
    });
    this.onUpdate(true);
  }

  onUpdate(isDiamond: boolean): void {
    this.isDiamond = isDiamond;
    this.tabs.selectByData(isDiamond);
    const gifts = giftsOf(isDiamond);
    this.giftList.array = gifts;
    // As high as its wares, as far as the stage allows.
    this.height = gifts.length > COLUMNS ? HEIGHT : ONE_ROW;
    if (this.parent) this.layout();
    for (const tab of this.tabs.itemList) tab.setTipNum(giftsOf(tab.data).some(isGiftWaiting) ? 1 : 0);
  }
}

const giftsOf = (isDiamond: boolean) =>
  VipGiftTemplate.getGiftListByType(isDiamond ? VipGiftTemplate.TYPE_GOODS : VipGiftTemplate.TYPE_MONEY);
