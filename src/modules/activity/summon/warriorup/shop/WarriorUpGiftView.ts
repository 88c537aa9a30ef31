import { type Gift, GiftCard, GiftGrid, ListEntrance, limitText, type Price } from '@/component';
import { GameConfig } from '@/conf/GameConfig';
import type { WarriorUpGiftTemplate } from '@/conf/summon/summon';
import { View } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import type { WarriorUpType } from '@/model/meta/summon/WarriorUpType';
import { follow } from '@/model/meta/Updater';

export const priceOf = ({ shopId, consume }: WarriorUpGiftTemplate): Price =>
  GameConfig.getShopItemTemplate(shopId)?.getPayItemTemplate() ?? consume;

/** Raises "E_BUY" with its pack. */
class WarriorUpGiftViewItem extends GiftCard<WarriorUpGiftTemplate> {
  protected describe(gift: WarriorUpGiftTemplate): Gift {
    const { desc: title, award, shopId, limitType, limitNum } = gift;
    const left = GameData.upData.typeDic[gift.type].getGiftLeft(gift);
    return {
      title,
      price: priceOf(gift),
      soldOut: left <= 0,
      awards: award.length ? award : (GameConfig.getShopItemTemplate(shopId)?.otherAwards ?? []),
      limit: limitNum > 0 ? limitText(limitType === 1 ? '本期限購' : limitType, left, limitNum) : '不限購',
    };
  }
}

/** The packs of the theme: those that can be bought first. */
export class WarriorUpGiftView extends View {
  private readonly itemList = new GiftGrid(WarriorUpGiftViewItem);

  constructor(readonly upType: WarriorUpType) {
    super();
    Object.assign(this, { left: -18, right: -18, top: 0, bottom: 0 });
  }

  override createChildren(): void {
    super.createChildren();
    this.addChild(this.itemList);
    new ListEntrance(this.itemList, 'slide');
    follow(this, this.upType, this.draw);
    this.draw();
  }

  private draw(): void {
    const { upType } = this;
    const isSoldOut = (gift: WarriorUpGiftTemplate) => +(upType.getGiftLeft(gift) <= 0);
    this.itemList.array = [...upType.warriorGiftList].sort(
      (a, b) => isSoldOut(a) - isSoldOut(b) || a.order - b.order || a.id - b.id,
    );
  }
}
