import type { Notice } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import { GiftService } from '@/model/service/common/shop/GiftService';
import { AbstractFullPopupMediator } from '@/view';
import type { MineView } from './MineView';
import type { PickButton } from './PickButton';

export class MineViewMediator extends AbstractFullPopupMediator<MineView> {
  override hideRes = true;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.setData(GameData.profile.commonData);
    for (const pick of [view.ironPick, view.goldPick]) pick.on('click', null, () => view.choosePick(pick));
    view.ironCollectBtn.on('click', this, () => this.dig(view.ironPick));
    view.goldCollectBtn.on('click', this, () => this.dig(view.goldPick));
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('FIND_MINE_FIND', this.onFound);
  }

  override onReconnected(): void {
    this.view.setData(GameData.profile.commonData);
  }

  private dig({ itemId }: PickButton): void {
    if (GameUtil.checkItem(itemId, 1, true, true)) this.getService(GiftService).findMine(itemId, 1);
  }

  private onFound({ data: [num, , lastRate] }: Notice<'FIND_MINE_FIND'>): void {
    if (num > 0) this.view.onAnimation(num, lastRate);
  }
}
