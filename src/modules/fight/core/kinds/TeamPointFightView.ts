import { GameConfig } from '@/conf/GameConfig';
import { FightView } from '../FightView';

/** No spirits take part, so the goal stands in their place. */
const TITLE_Y = 130;

/** A fight of several players: none of them may give it up for the others. */
export class TeamPointFightView extends FightView {
  override checkGiveUpEnable(): boolean {
    return false;
  }

  override checkFightCondition(): void {
    this.fightConditionView.y = TITLE_Y;
    this.fightConditionView.showText(this.getConditionDesc());
  }

  override getConditionDesc(): string {
    const point = GameConfig.getTeamPointTemplate(this.record.defender.playerId)?.point ?? 0;
    return GameConfig.getPvePointTemplate(point)?.getSuccDesc() ?? '';
  }
}
