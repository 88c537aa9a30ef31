import { writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { GameConfig } from '@/conf/GameConfig';
import type { BattleData } from '@/model/meta/tournament/BattleData';
import { follow } from '@/model/meta/Updater';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopup } from '@/view';
import type layout from './AreaBattleScoreAwardView.layout';
import { AreaBattleScoreAwardViewItem } from './AreaBattleScoreAwardViewItem';

export interface AreaBattleScoreAwardView extends Named<typeof layout> {}

/** What the scores of the preliminaries bring: first what waits, last what was received. */
export class AreaBattleScoreAwardView extends AbstractPopup {
  private battleData!: BattleData;

  override createChildren(): void {
    super.createChildren();
    this.awardList.itemRender = AreaBattleScoreAwardViewItem;
  }

  setData(battleData: BattleData): void {
    this.battleData = battleData;
    follow(this, battleData, this.draw);
    this.draw();
  }

  private draw(): void {
    const { myBattlePreScore, battleAwardPre } = this.battleData;
    const score = GameResource.fill('我的積分：<#ff9c27>{0}<#n>', myBattlePreScore);
    writeIn(this.scoreBox, score, { on: 'dark', font: 'title', size: 26, align: 'center' });
    const order = ({ id, score }: { id: number; score: number }) =>
      (battleAwardPre.includes(id) ? 2 : 0) + (myBattlePreScore >= score ? 0 : 1);
    const awards = GameConfig.getSheetList('battlePreAward', 'id');
    this.awardList.array = awards.sort((a, b) => order(a) - order(b) || a.id - b.id);
  }
}
