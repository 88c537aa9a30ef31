/*
 * Opens the team work pack shop on the circle activity data and carries out purchases. A click on
 * a pack comes in as "E_BUY_CLICK", and onBuy gives askForPack the price together with two ways to
 * get the pack, through payment or through the team work service.
 */
import { askForPack } from '@/component';
import { AreaActivityId } from '@/conf/activity/ActivityId';
import type { CircleTeamWorkGift } from '@/model/meta/circle/CircleTeamWorkGift';
import { GameData } from '@/model/meta/GameData';
import { CircleTeamWorkService } from '@/model/service/activity/circle/CircleTeamWorkService';
import { PaymentService } from '@/model/service/common/shop/PaymentService';
import type { CircleTeamWorkGiftCmd } from '../../commands';
import { ActivityScreenMediator } from '../../shared/ActivityScreenMediator';
import { priceOf } from '../../shared/FestivalGiftCard';
import type { CircleTeamWorkGiftView } from './CircleTeamWorkGiftView';

export class CircleTeamWorkGiftViewMediator extends ActivityScreenMediator<
  CircleTeamWorkGiftView,
  CircleTeamWorkGiftCmd
> {
  override hideRes = true;

  protected override get activity() {
    return GameData.areaActivityData.getAreaActivity(AreaActivityId.CIRCLE_TEAM_WORK);
  }

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.on('E_BUY_CLICK', this, this.onBuy);
    view.setData(GameData.circleActivityData);
  }

  private onBuy(gift: CircleTeamWorkGift): void {
    const template = gift.getShopItemTemplate();
    // Both ways are closures, so nothing is charged or requested while they are put together.
    // Without a shop item template `pay` does nothing; `buy` needs just the gift's id.
    const ways = {
      pay: () => template && this.getService(PaymentService).recharge(template),
      buy: () => this.getService(CircleTeamWorkService).buyTeamWorkGift(gift.id),
    };
    askForPack(priceOf(gift), ways, true);
  }
}
