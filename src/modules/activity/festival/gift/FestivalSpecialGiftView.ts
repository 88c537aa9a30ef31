/*
 * Shows the weapon packs as tabs, with one pack on the stage. `showWeapons` fills the tabs once
 * the list is there; `tabOf` and `faceOf` turn a pack into its tab and into what the stage
 * displays.
 */
import { ButtonTabData, limitText, priceText } from '@/component';
import { ActivityId } from '@/conf/activity/ActivityId';
import type { FestivalSpecialGift } from '@/model/meta/festival/FestivalSpecialGift';
import { GameData } from '@/model/meta/GameData';
import { follow } from '@/model/meta/Updater';
import { GameResource } from '@/utils/GameResource';
import { priceOf } from '../../shared/FestivalGiftCard';
import { type PackFace, PackStageView } from '../../shared/PackStageView';

/** Packs with a weapon of the player's choice. */
export class FestivalSpecialGiftView extends PackStageView<FestivalSpecialGift> {
  constructor() {
    super({ activityId: ActivityId.FESTIVAL_WEAPON_PACKS, picture: 'ui/bg/festival/weapons.jpg' });
  }

  /** They have come. */
  showWeapons(): void {
    const { weapons } = GameData.festivalData;
    const gifts = weapons.list;
    const isLeft = ({ buyCount, limitNum }: FestivalSpecialGift) => buyCount < limitNum;
    // The tabs are built only while there are none, so a later call keeps the player's tab. It
    // opens on the first pack with purchases left: one bought 1 time of 1 is passed over.
    if (!this.showGiftList.length) this.showPacks(gifts, gifts.find(isLeft));
    follow(this, weapons, this.draw);
    this.draw();
  }

  protected tabOf(gift: FestivalSpecialGift): ButtonTabData<FestivalSpecialGift> {
    return new ButtonTabData(gift.desc, gift);
  }

  /**
   * A price of 30 in money puts "30NT$" on the button. A price in goods leaves "購買" there and adds
   * the cost to the note, unless the pack is sold out.
   */
  protected faceOf(gift: FestivalSpecialGift): PackFace {
    const price = priceOf(gift);
    const money = price && 'money' in price ? GameResource.fill('{0}NT$', price.money) : '';
    const soldOut = !gift.checkLimitBuy();
    const limit = limitText(gift.limitType, gift.left, gift.limitNum);
    const isForGoods = price && !money && !soldOut;
    return {
      title: gift.desc,
      assets: gift.assets,
      awards: gift.awards,
      ratio: gift.rebateRatio,
      soldOut,
      note: isForGoods ? `${limit}　花費：${priceText(price)}` : limit,
      price: money || '購買',
    };
  }
}
