import { WarriorRoleRankView, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { AreaActivityId } from '@/conf/activity/ActivityId';
import { TextUtil } from '@/media/TextUtil';
import { GameData } from '@/model/meta/GameData';
import { RoleData } from '@/model/meta/look/RoleData';
import type { WorshipPlayer } from '@/model/meta/tournament/TournamentData';
import { follow } from '@/model/meta/Updater';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { AbstractFullPopup } from '@/view';
import type layout from './AreaBattlePreView.layout';

/** From the left: place, x, and how much higher he stands. */
const STANDS = [
  [2, 24, 0],
  [1, 270, 44],
  [3, 516, -10],
];

export interface AreaBattlePreView extends Named<typeof layout> {}

/** Between two runs: when the next one begins, and who were the best of the last. */
export class AreaBattlePreView extends AbstractFullPopup {
  private readonly stands = new Map<number, WarriorRoleRankView>();

  override createChildren(): void {
    super.createChildren();
    for (const [place, x, lift] of STANDS) {
      this.stands.set(place, this.top3View.addChild(new WarriorRoleRankView()).pos(x, -lift));
    }
    writeIn(this.ruleBox, '五日初賽積累積分，<#o>前32名<#n>晉級決賽', { align: 'center', color: onPaper.soft });
    follow(this, GameData.battleData, this.drawBest);
    follow(this, GameData.areaActivityData, this.onTime);
    this.timerLoop(1000, this, this.onTime);
    this.drawBest();
    this.onTime();
  }

  /** The next run has begun: there is nothing to count down to. */
  offTime(): void {
    this.clearTimer(this, this.onTime);
  }

  private onTime(): void {
    const opens = GameData.areaActivityData.getAreaActivity(AreaActivityId.AREA_BATTLE)?.getActivityNextOpenTime() ?? 0;
    const rest = GameResource.getFormatTimeCN(Math.max(0, opens - DateUtil.now()));
    const time = { font: 'title', size: 48, color: onPaper.bad, align: 'center' } as const;
    writeIn(this.timeBox, opens ? rest : '敬請期待', time);
    writeIn(this.dateBox, opens ? DateUtil.format(opens, '{YYYY}.{MM}.{DD} {hh}:{mm}') : '', { align: 'center' });
  }

  private drawBest(): void {
    for (const [place, stand] of this.stands) {
      const best = GameData.battleData.top3List.find(({ finalsRank }) => finalsRank === place);
      const name = best ? TextUtil.escape(best.name) : '虛位以待';
      stand.setData(best ? roleOf(best) : null, place, GameResource.fill('第{0}名 {1}', place, name));
    }
  }
}

const roleOf = ({ id, bodyAssets }: WorshipPlayer) => Object.assign(new RoleData(), { id, bodyAssets });
