import { GoodsCard, ShelfShopView, type Ware } from '@/component';
import { onPaper } from '@/component/layout/tokens';
import { ANTIQUE_STONE, JADE } from '@/conf/goods';
import { CounterId } from '@/conf/profile/CounterId';
import { GameData } from '@/model/meta/GameData';
import type { MazeData } from '@/model/meta/maze/MazeData';
import type { MazeShopItem } from '@/model/meta/maze/MazeShopItem';
import { follow } from '@/model/meta/Updater';
import { GameResource } from '@/utils/GameResource';

/** Raises "E_BUY" with the good. */
class MazeShopViewItem extends GoodsCard<MazeShopItem> {
  protected describe(good: MazeShopItem): Ware {
    const { awardItem, consumeItem } = good.getTemplate();
    return { award: awardItem!, price: consumeItem, soldOut: good.bought };
  }
}

/** What a trader in the maze has brought down. */
export class MazeShopView extends ShelfShopView {
  private mazeData: MazeData | null = null;

  constructor(readonly pointId: number) {
    super({ title: '迷宮行商', card: MazeShopViewItem });
  }

  override createChildren(): void {
    super.createChildren();
    this.setCurrency(ANTIQUE_STONE);
  }

  setData(mazeData: MazeData | null): void {
    this.mazeData = mazeData;
    follow(this, mazeData, this.draw);
    this.draw();
  }

  /** How often he may still be asked for other goods today. */
  get refreshesLeft(): number {
    const count = GameData.profile.getVipTemplate()?.mazeShopCount ?? 0;
    return Math.max(0, count - GameData.profile.getCd(CounterId.MAZE_SHOP_REFRESHES).getBuyCount());
  }

  draw(): void {
    const goods = this.mazeData?.mazeShopItemList.filter(({ pointId }) => pointId === this.pointId) ?? [];
    this.setGoods([...goods].sort((a, b) => a.templateId - b.templateId));
    // He always has some: they are on their way.
    this.nothingView.visible = false;
    const price = { id: JADE, num: GameData.profile.getCd(CounterId.MAZE_SHOP_REFRESHES).getPriceByBuyCount(1) };
    const left = GameResource.fill(
      '剩餘刷新次數：<{0}>{1}<#n>',
      this.refreshesLeft ? onPaper.good : onPaper.bad,
      this.refreshesLeft,
    );
    this.setRefresh(price, left);
  }
}
