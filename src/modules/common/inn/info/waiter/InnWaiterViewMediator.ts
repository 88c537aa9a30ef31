import type { Notice } from '@/core/mvc';
import { CommonRuleView, TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { InnProfession } from '@/model/meta/inn/InnProfession';
import type { Warrior } from '@/model/meta/warrior/Warrior';
import { InnStaffService } from '@/model/service/common/inn/InnStaffService';
import { AbstractPopupMediator } from '@/view';
import type { InnWaiterView } from './InnWaiterView';

const RULE = 1103;
const { WAITER } = InnProfession;

export class InnWaiterViewMediator extends AbstractPopupMediator<InnWaiterView> {
  override onRegister(): void {
    const { view } = this;
    super.onRegister();
    view.on('WARRIOR_CLICK', this, this.onWarrior);
    view.on('PROFESSION_CLICK', this, this.dismiss);
    view.ruleBtn.clickHandler = () => CommonRuleView.alert(RULE);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('INN_PROFESSION_UPDATE', ({ data }: Notice<'INN_PROFESSION_UPDATE'>) => this.view.fly(data));
  }

  override onReconnected(): void {
    this.view.showPlaces();
  }

  private onWarrior({ templateId }: Warrior): void {
    const { innData } = GameData;
    const place = innData.getProfessionByWarriorId(templateId, WAITER);
    const free = innData.getEmptyProfession();
    if (place) this.dismiss(place);
    else if (free) this.getService(InnStaffService).changeStaff(free, templateId);
    else TipsView.showAlert('店員已經滿啦！');
  }

  private dismiss(place: InnProfession): void {
    if (GameData.innData.getStaffCount(WAITER) === 1) TipsView.showAlert('少俠！客棧不能沒有跑堂呀！');
    else this.getService(InnStaffService).changeStaff(place, 0);
  }
}
