import { PassBuyView } from '@/component';
import { AwardItem } from '@/conf/item/AwardItem';
import type { Permit } from '@/model/meta/activity/Permit';

/** What a stage of a permit brings once it is bought, and the jade that comes back at once. */
export class BuyPermitView extends PassBuyView {
  constructor(readonly permitType: Permit) {
    const template = permitType.getTemplate();
    const shopItem = template.getShopItemTemplate();
    const awards = permitType.permitGoalList.flatMap((goal) => goal.getTemplate().payAwards);
    super({
      title: template.name,
      first: { text: '購買總計獲得以下獎勵', awards: AwardItem.mergeAwardItemList(awards) },
      second: { text: '現在購買立即<#o>全額返現<#n>靈玉', awards: [shopItem?.awardItem ?? []].flat() },
      money: shopItem?.getPayItemTemplate()?.money ?? 0,
      pricePattern: '{0}NT$購買',
    });
  }
}
