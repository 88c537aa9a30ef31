import { ActivityHead, GiftGrid, ListEntrance, Stamp, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { GameConfig } from '@/conf/GameConfig';
import { MONEY_SHOP } from '@/conf/goods';
import type { ProfileActivityData } from '@/model/meta/activity/ProfileActivityData';
import { GameData } from '@/model/meta/GameData';
import { follow } from '@/model/meta/Updater';
import { AbstractFullPopup } from '@/view';
import type layout from './DailyDealGiftView.layout';
import { DailyDealGiftViewItem } from './DailyDealGiftViewItem';

/** The pack that is the whole day's set. */
export const ALL_DEALS = 2427;

export interface DailyDealGiftView extends Named<typeof layout> {}

/** The deals of the day, one by one or all at once for less. */
export class DailyDealGiftView extends AbstractFullPopup {
  private readonly grid = new GiftGrid(DailyDealGiftViewItem);
  private readonly stamp = new Stamp();
  private record: ProfileActivityData | null = null;

  override createChildren(): void {
    super.createChildren();
    const look = { picture: 'ui/bg/vip/deals.jpg', pictureFoot: 970, title: '大俠禮包', mark: '俠', across: true };
    this.headBox.addChild(new ActivityHead(look));
    writeIn(this.titleBox, '今日禮包，0點更新', { font: 'title', size: 28 });
    this.packBox.addChild(this.grid);
    this.stampBox.addChild(this.stamp);
    new ListEntrance(this.grid, 'slide');
  }

  setData(record: ProfileActivityData): void {
    this.record = record;
    // What was bought for money shows in the shop alone.
    follow(this, [record, GameData.shopData.getShop(MONEY_SHOP)], this.onUpdate);
    this.onUpdate();
  }

  onUpdate(): void {
    const { record, allBtn, grid } = this;
    if (!record) return;
    const deals = record.dailyDealGiftList;
    const isOver = record.allDailyDealGiftBought;
    const price = GameConfig.getShopItemTemplate(ALL_DEALS)?.getPayItemTemplate()?.money ?? 0;
    const single = deals.reduce(
      (sum, deal) => sum + (deal.getShopItem()?.getTemplate().getPayItemTemplate()?.money ?? 0),
      0,
    );
    const canBuy = record.canBuyAllDailyDealGift();
    grid.array = deals;
    writeIn(this.offerBox, '一鍵購買今日全部', { font: 'title', size: 28 });
    const note = canBuy ? `單買共${single}NT$，立省<#c>${single - price}NT$<#n>` : '已單獨購買，明日再來';
    writeIn(this.noteBox, isOver ? '明日0點更新' : note, { size: 22, color: onPaper.soft });
    allBtn.visible = !isOver;
    allBtn.disabled = !canBuy;
    allBtn.label = `${price}NT$ 購買`;
    this.stamp.show(isOver ? '已購買' : '');
  }
}
