import { RuleId } from '@/conf/feature/RuleId';
import { CommonRuleView } from '@/core/ui';
import type { TotalFloorAward } from '@/model/meta/festival/GoalAward';
import { GameData } from '@/model/meta/GameData';
import { FestivalMonsterRankDetailCmd } from '../../../commands';
import type { AwardStop } from '../../../shared/stops';
import { FestivalMonsterMediator } from '../FestivalMonsterMediator';
import type { FestivalMonsterRankView } from './FestivalMonsterRankView';

export class FestivalMonsterRankViewMediator extends FestivalMonsterMediator<FestivalMonsterRankView> {
  override onRegister(): void {
    const { view } = this;
    super.onRegister();
    view.on('E_CLICK', this, ({ record: award }: AwardStop<TotalFloorAward>) => {
      if (award.available) this.festival.receiveMonsterTotalAward();
    });
    view.btnRank.on('click', null, () => FestivalMonsterRankDetailCmd.start());
    view.ruleBtn.on('click', null, () => CommonRuleView.alert(RuleId.FESTIVAL_BEAST));
    this.ask();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('FESTIVAL_MONSTER_GET_RANK_SUCC', () => this.view.setData(GameData.festivalData.beast));
    this.onNotify('FESTIVAL_MONSTER_RECEIVE_TOTAL', () => this.view.updateStageBar());
  }

  override onStartAgain(): void {
    this.ask();
  }

  override onReconnected(): void {
    this.ask();
  }

  private ask(): void {
    this.festival.getMonsterTotalAwards();
    this.festival.getMonsterRank();
  }
}
