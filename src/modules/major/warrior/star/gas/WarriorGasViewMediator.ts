import { STEPS } from '@/component/growth/NodeTrack';
import { TipsView } from '@/core/ui';
import { Point } from '@/engine';
import { GameUtil } from '@/model/meta/GameUtil';
import type { WarriorFormState } from '@/model/meta/warrior/WarriorFormState';
import { WarriorGrowthService } from '@/model/service/common/warrior/WarriorGrowthService';
import { AbstractFullPopupMediator } from '@/view';
import { WarriorGasUpgradeCmd } from '../../../commands';
import { shownLevel } from './gasLevels';
import type { WarriorGasView } from './WarriorGasView';

/** From the breakthrough's light to the sparks, and from their landing to the result. */
const WAIT_MS = { sparks: 300, result: 400 };
const SPARKS = { count: 30, width: 500, burstMs: 100, flyMs: 320 };

export class WarriorGasViewMediator extends AbstractFullPopupMediator<WarriorGasView> {
  override closeWhenPopup = false;
  override hideTopChat = true;

  override onRegister(): void {
    super.onRegister();
    this.view.upgradeBtn.on('click', this, this.onUpgrade);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('WARRIOR_GAS_UPGRADE', this.onGasUpgradeShow);
    this.onNotify('REQUEST_REFUSED', ({ data }) => data.method === 'upgradeGas' && this.view.release());
  }

  private onUpgrade(): void {
    const { view } = this;
    const form = view.warrior.getForm();
    const node = form.gasStageAttributeList[form.gasStage];
    if (view.copyWarrior || !node) return;
    if (!form.checkFullAwaken()) TipsView.showAlert('夥伴圓滿覺醒後可繼續提升', '圓滿覺醒：天階覺醒，且覺醒技能滿級');
    else if (GameUtil.checkItemConsumeList(node.getGasStageConsumeList(), false, true)) {
      view.hold();
      this.getService(WarriorGrowthService).onUpgradeGas(form.templateId);
    }
  }

  private onGasUpgradeShow(): void {
    const { view } = this;
    const [before, form] = [view.copyWarrior?.getForm(), view.warrior.getForm()];
    if (!before) return;
    if (before.gasLevel === form.gasLevel) view.gasItemView.advanceTo(form.gasStage, () => view.release());
    else
      view.gasItemView.advanceTo(STEPS + 1, () => view.timerOnce(WAIT_MS.sparks, this, () => this.flySparks(before)));
  }

  /** What the ring has gathered goes into the pentagon. */
  private flySparks(before: WarriorFormState): void {
    const { view } = this;
    const { x, y, width, height } = view.formationView;
    const goal = new Point(x + width / 2, y + height / 2);
    const landed = () => {
      if (view.destroyed) return;
      TipsView.showEffect('tavern_open_card', view, goal.x, goal.y);
      view.timerOnce(WAIT_MS.result, this, () => this.showUpgradeAlert(before));
    };
    TipsView.showFlyEffect(view.roleBox.localToGlobal(new Point()), goal, landed, view, SPARKS);
  }

  private showUpgradeAlert(before: WarriorFormState): void {
    const node = before.gasStageAttributeList[STEPS];
    this.view.release();
    WarriorGasUpgradeCmd.start({
      oldLevel: shownLevel(before),
      newLevel: shownLevel(this.view.warrior.getForm()),
      attrStr: node.getEffectiveName() + node.getPerValueDesc(),
    });
  }
}
