import type { ButtonTabData } from '@/component';
import { isSettled } from '@/core/mvc';
import { TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { WarriorLotteryService } from '@/model/service/common/summon/WarriorLotteryService';
import { AbstractPopupMediator } from '@/view';
import type { WarriorMeetLotteryWishView } from './WarriorMeetLotteryWishView';

export class WarriorMeetLotteryWishViewMediator extends AbstractPopupMediator<WarriorMeetLotteryWishView> {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.on('TAB_SELECTED', this, ({ data }: ButtonTabData<number>) => view.selectTab(data));
    view.on('WISH_SELECT', this, this.onSelect);
    view.on('WARRIOR_CLICK', this, this.takeBack);
    view.switchBtn.on('click', this, this.takeBack);
  }

  private onSelect(formId: number): void {
    const { warrior, actived } = GameData.warriorData.formMap[formId];
    const isAllowed = (warrior.recruited && actived) || formId === this.view.lottery.meetWarriorFormId;
    if (isAllowed) this.getService(WarriorLotteryService).meetWarriorId(formId);
    else TipsView.showAlert('尚未擁有該夥伴');
  }

  /** Not while another wish is on its way: the server takes back what it holds by then. */
  private takeBack(): void {
    const wish = this.view.lottery.meetWarriorFormId;
    if (isSettled(wish > 0)) this.onSelect(wish);
  }
}
