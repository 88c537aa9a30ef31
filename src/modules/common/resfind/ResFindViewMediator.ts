import { JADE } from '@/conf/goods';
import { CommonRuleView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import { QuestsDailyService } from '@/model/service/common/quests/QuestsDailyService';
import { AbstractPopupMediator } from '@/view';
import { ResFindItemView } from './ResFindItemView';
import type { ResFindView } from './ResFindView';

export class ResFindViewMediator extends AbstractPopupMediator<ResFindView> {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.on(ResFindItemView.FIND_RES, this, this.findOne);
    view.findBtn.on('click', this, this.findAll);
    view.ruleBtn.on('click', null, () => CommonRuleView.alert(view.ruleType));
    // Whoever has looked is not reminded again today.
    this.endReminder(`${GameData.profile.id}FIND_RES_TIP`, () => this.getService(QuestsDailyService).checkResFindRed());
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('RES_FIND_SUCC', () => this.view.draw());
  }

  private findOne(id: number): void {
    const entry = GameData.resFindData.resFindMap[id];
    this.find([id], entry.getResFindTemplate().getConsumeNum(entry.findCount));
  }

  private findAll(): void {
    const left = GameData.resFindData.getFindList().filter(({ findCount }) => findCount > 0);
    this.find(
      left.map(({ templateId }) => templateId),
      this.view.price,
    );
  }

  private find(ids: number[], price: number): void {
    if (GameUtil.checkItem(JADE, price, true, true)) this.getService(QuestsDailyService).findRes(ids);
  }
}
