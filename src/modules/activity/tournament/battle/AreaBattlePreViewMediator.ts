import { CommonRuleView } from '@/core/ui';
import { BattleService } from '@/model/service/activity/tournament/BattleService';
import { AbstractFullPopupMediator } from '@/view';
import type { AreaBattlePreView } from './AreaBattlePreView';

const RULE = 2701;

export class AreaBattlePreViewMediator extends AbstractFullPopupMediator<AreaBattlePreView> {
  override closeOtherPopup = false;

  private readonly battle = this.getService(BattleService);

  override onRegister(): void {
    super.onRegister();
    this.view.rule.on('click', null, () => CommonRuleView.alert(RULE));
  }

  /** The hub takes its place as soon as there is a run. */
  override listNotify(): void {
    super.listNotify();
    this.onNotify('AREA_ACTIVITY_START', ({ data }) => data === this.battle.activity && this.enter());
    this.onNotify('AREA_BATTLE_REFRESH_VIEW', () => this.removeMediator(this));
  }

  override onReconnected(): void {
    if (this.battle.stage) this.enter();
  }

  private enter(): void {
    this.view.offTime();
    this.battle.getBattleInfo();
  }
}
