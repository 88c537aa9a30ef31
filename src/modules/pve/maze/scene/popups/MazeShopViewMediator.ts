import { askForOne } from '@/component';
import { FormulaUtil } from '@/conf/FormulaUtil';
import { JADE } from '@/conf/goods';
import { CounterId } from '@/conf/profile/CounterId';
import { AlertView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import type { MazeShopItem } from '@/model/meta/maze/MazeShopItem';
import { payQuestion } from '@/model/service/common/pay/payQuestion';
import { MazeLevelService } from '@/model/service/pve/maze/MazeLevelService';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopupMediator } from '@/view';
import type { MazeShopView } from './MazeShopView';

export class MazeShopViewMediator extends AbstractPopupMediator<MazeShopView> {
  override lockMazePoint = true;
  override hideWhenShowVip = true;
  override hidePveSceneContent = false;
  override hideTopChat = true;
  private readonly service = this.getService(MazeLevelService);

  override onRegister(): void {
    const { view } = this;
    this.service.getMazeShopItemList(view.pointId);
    view.setData(GameData.mazeData);
    view.on('E_BUY', this, this.onBuy);
    view.refreshBtn.on('click', this, this.onRefresh);
    super.onRegister();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('ITEM_PATH', () => this.removeMediator(this));
  }

  override onReconnected(): void {
    this.service.getMazeShopItemList(this.view.pointId);
  }

  override onRemove(): void {
    this.view.setData(null);
    super.onRemove();
  }

  private onBuy(good: MazeShopItem): void {
    const { mazeData } = GameData;
    const buy = (isSilent: boolean) => {
      mazeData.shopBuyAlert = !isSilent;
      this.service.mazeShopBuy(this.view.pointId, good);
    };
    const price = good.getTemplate().consumeItem;
    if (mazeData.shopBuyAlert && price) askForOne(price, buy, { check: true });
    else buy(!mazeData.shopBuyAlert);
  }

  private onRefresh(): void {
    const refreshes = GameData.profile.getCd(CounterId.MAZE_SHOP_REFRESHES);
    const price = () => ({ id: JADE, num: FormulaUtil.evalMazeShopGold(refreshes.getBuyCount()) });
    const pay = () => this.service.refreshMazeShop(this.view.pointId);
    const note = () => GameResource.fill('（當前剩餘刷新次數：{0}）', this.view.refreshesLeft);
    // The service looks first whether any refresh is left, and then at his jade.
    AlertView.confirm(payQuestion({ price, text: '是否花費{0}刷新商品？', pay, note }, { yesHandler: pay }));
  }
}
