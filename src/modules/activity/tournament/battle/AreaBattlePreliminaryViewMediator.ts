import { CounterId } from '@/conf/profile/CounterId';
import { GameData } from '@/model/meta/GameData';
import { BattleService } from '@/model/service/activity/tournament/BattleService';
import { AbstractPopupMediator } from '@/view';
import { AreaBattleScoreAwardCmd } from '../../commands';
import type { AreaBattlePreliminaryView } from './AreaBattlePreliminaryView';

export class AreaBattlePreliminaryViewMediator extends AbstractPopupMediator<AreaBattlePreliminaryView> {
  private readonly battle = this.getService(BattleService);

  override onRegister(): void {
    super.onRegister();
    const { view, battle } = this;
    view.on('INIT_PRELIMINARY_FIGHT', this, this.challenge);
    view.addBtn.on('click', null, () => battle.buyAttackCount(GameData.profile.getCd(CounterId.AREA_BATTLE)));
    view.refreshBtn.on('click', null, () => battle.refreshChallengeList());
    view.scoreBtn.on('click', null, () => AreaBattleScoreAwardCmd.start());
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('AREA_BATTLE_REFRESH_AWARD_RED', () => this.view.refreshAwardRed());
  }

  /** Without challenges the player buys some first. */
  private challenge(targetId: number): void {
    const cd = GameData.profile.getCd(CounterId.AREA_BATTLE);
    if (cd.getValue() > 0) this.battle.challenge(targetId);
    else this.battle.buyAttackCount(cd, targetId);
  }
}
