import { CommonRuleView } from '@/core/ui';
import type { Button } from '@/engine';
import { ClanBattleService } from '@/model/service/common/clan/ClanBattleService';
import { type AbstractFullPopup, AbstractFullPopupMediator } from '@/view';
import type { ClanBattleCityCmd, ClanBattleInfoCmd, ClanBattlePreCmd } from '../commands';
import { ClanBattleRecordCmd } from '../commands';

const RULE = 1313;

interface BattleGround extends AbstractFullPopup {
  ruleBtn: Button;
  recordBtn: Button;
  rankBtn: Button;
}

/** Drives a full screen of the clan battle, with its rules, records and ranks at the foot. */
export abstract class BattleGroundMediator<
  V extends BattleGround,
  K extends ClanBattlePreCmd | ClanBattleInfoCmd | ClanBattleCityCmd,
> extends AbstractFullPopupMediator<V, K> {
  override closeWhenFullPopup = false;
  protected readonly service = this.getService(ClanBattleService);

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.ruleBtn.on('click', null, () => CommonRuleView.alert(RULE));
    view.recordBtn.on('click', null, () => ClanBattleRecordCmd.start());
    view.rankBtn.on('click', null, () => this.service.getClanBattleRankList());
  }
}
