/*
 * Decides what a tap on a partner or on a waiter's place means, and passes hirings and dismissals
 * to the staff service. The view changes nothing by itself: INN_PROFESSION_UPDATE brings the
 * changed place, and only then does the picture fly. The checks ask staff.waiterOf rather than the
 * place alone, so that changes still under way count as well.
 */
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
  private readonly staff = this.getService(InnStaffService);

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

  private get places(): InnProfession[] {
    // Locked places are left out, so they are neither offered to a partner nor counted as
    // occupied.
    return GameData.innData.getProfessionListByType(WAITER).filter(({ active }) => active);
  }

  /** Whoever is on his way to a place already isn't sent home by a second tap. */
  private onWarrior({ templateId }: Warrior): void {
    const { places, staff } = this;
    const place = places.find((one) => staff.waiterOf(one) === templateId);
    const free = places.find((one) => !staff.waiterOf(one));
    // A second tap dismisses only when the place itself already holds the warrior. If just
    // waiterOf names him, none of the branches applies and the tap does nothing.
    if (place?.warriorId === templateId) this.dismiss(place);
    else if (!place && free) staff.changeStaff(free, templateId);
    else if (!place) TipsView.showAlert('店員已經滿啦！');
  }

  private dismiss(place: InnProfession): void {
    const { places, staff } = this;
    // The last waiter can't be sent away. If two are at work and waiterOf already gives nobody for
    // one of them, the count is 1 and the other has to stay.
    if (places.filter((one) => staff.waiterOf(one)).length === 1) TipsView.showAlert('少俠！客棧不能沒有跑堂呀！');
    else staff.changeStaff(place, 0);
  }
}
