import { AwardResultView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { WarriorService } from '@/model/service/common/warrior/WarriorService';
import { AbstractPopupMediator } from '@/view';
import type { WarriorResetLearnView } from './WarriorResetLearnView';

export class WarriorResetLearnViewMediator extends AbstractPopupMediator<WarriorResetLearnView> {
  /** It follows a recruit, who may have come from any popup. */
  override closeOtherPopup = false;

  override onRegister(): void {
    this.getService(WarriorService).warriorResetLearn();
    super.onRegister();
    this.view.okBtn.on('click', this, () => this.view.onClose());
  }

  /** What a draw's green partners have become has waited for the lesson. */
  override onRemove(): void {
    super.onRemove();
    const awardList = GameData.lotteryData.awardList.splice(0);
    if (awardList.length) AwardResultView.confirm({ awardList, content: '綠色夥伴自動分解為神魔令牌' });
  }
}
