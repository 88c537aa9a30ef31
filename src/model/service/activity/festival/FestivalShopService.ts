/*
 * Fetches the goods of the festival shop, buys from them and shows what was received. Both answers
 * update `GameData.festivalShopData`, the list as a whole and a purchase only for its own good.
 * The start of the activity just has that data check itself and requests nothing.
 */
import { ActivityId } from '@/conf/activity/ActivityId';
import { AwardItem } from '@/conf/item/AwardItem';
import { type Answers, Service } from '@/core/mvc';
import { AwardResultView, type Goods } from '@/core/ui';
import type { FestivalShopItem } from '@/model/meta/festival/FestivalShopItem';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import type { Fields } from '@/model/meta/Updater';
import { REMOTE } from './FestivalEventService';

declare module '@/core/mvc' {
  interface Answers {
    65401: ({ templateId: number } & Fields<FestivalShopItem>)[];
    65402: { templateId: number; bought: number; awards: Goods[] };
  }
  interface Notifications {
    FESTIVAL_SHOP_BUY: FestivalShopItem | undefined;
  }
}

/** The shop of the festival's merchant, who stays at the inn. */
export class FestivalShopService extends Service {
  override onRegister() {
    super.onRegister();
    this.onRpc(65401, this.setFestivalShopList);
    this.onRpc(65402, this.setFestivalShopBuy);
    this.onActivity(ActivityId.FESTIVAL_SHOP, { start: () => GameData.festivalShopData.checkActivity() });
  }

  getFestivalShopList(): void {
    this.rpc(REMOTE, 'getFestivalShopList');
  }

  festivalShopBuy({ templateId, consumeItem: { id, num } }: FestivalShopItem, count: number): void {
    // The whole price must be at hand: 4 pieces at 3 each need 12 of the item, otherwise no
    // request is sent.
    if (GameUtil.checkItem(id, num * count, true, true)) this.rpcOnce(REMOTE, 'festivalShopBuy', [templateId, count]);
  }

  private setFestivalShopList(records: Answers[65401]) {
    const { festivalShopData } = GameData;
    festivalShopData.setGoods(records);
    festivalShopData.checkActivity();
    festivalShopData.update();
  }

  private setFestivalShopBuy({ templateId, bought, awards }: Answers[65402]) {
    this.answered('festivalShopBuy', templateId);
    const { festivalShopData } = GameData;
    const good = festivalShopData.festivalShopActivityMap[templateId];
    if (good) {
      // The server sends the new total, so it replaces the old number and is not added to it.
      good.bought = bought;
      good.update();
    }
    festivalShopData.update();
    // For a template that is not in the map `good` is undefined, and listeners get just that. The
    // awards are shown all the same.
    this.notify('FESTIVAL_SHOP_BUY', good);
    AwardResultView.alert({ awardList: AwardItem.generate(awards) });
  }
}
