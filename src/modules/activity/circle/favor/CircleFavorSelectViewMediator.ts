import { ActivityId } from '@/conf/activity/ActivityId';
import { CircleFavorWarrior } from '@/model/meta/circle/CircleFavorWarrior';
import { GameData } from '@/model/meta/GameData';
import { ActivityScreenMediator } from '../../shared/ActivityScreenMediator';
import type { CircleFavorSelectView } from './CircleFavorSelectView';

export class CircleFavorSelectViewMediator extends ActivityScreenMediator<CircleFavorSelectView> {
  override closeOtherPopup = false;
  protected override readonly activityId = ActivityId.CIRCLE_FAVOR;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.on('E_SELECT', this, this.onSelect);
    view.confirmBtn.on('click', this, () => this.removeMediator(this));
  }

  private onSelect(partner: CircleFavorWarrior): void {
    const { FLAG_OWNED, FLAG_PICKED } = CircleFavorWarrior;
    const { circleActivityData: data } = GameData;
    if (partner.hasFlag(FLAG_PICKED) || !partner.hasFlag(FLAG_OWNED)) return;
    data.circleFavorWarriorList.find((one) => one.hasFlag(FLAG_PICKED))?.removeFlag(FLAG_PICKED);
    data.temporaryFormId = partner.formId;
    data.update();
    partner.addFlag(FLAG_PICKED);
  }
}
