import type { ThreeLoginGiftTemplate } from '@/conf/activity/activity';
import { GameData } from '@/model/meta/GameData';
import { ThreeLoginService } from '@/model/service/activity/circle/ThreeLoginService';
import { AbstractPopupMediator } from '@/view';
import type { ThreeLoginView } from './ThreeLoginView';

export class ThreeLoginViewMediator extends AbstractPopupMediator<ThreeLoginView> {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.on('E_THREE_LOGIN_RECEIVE', this, (gift: ThreeLoginGiftTemplate) =>
      this.getService(ThreeLoginService).receiveThreeLoginGift(gift),
    );
    view.setData(GameData.profile.activityData);
  }

  override onReconnected(): void {
    this.view.setData(GameData.profile.activityData);
  }
}
