import { GameConfig } from '@/conf/GameConfig';
import { FightView } from '../FightView';

/** A fight of the gu tower, with what each of its stars asks for. */
export class GuTowerFightView extends FightView {
  override checkFightCondition(): void {
    const point = GameConfig.getGuTowerPointTemplate(this.record.defender.playerId);
    if (point) this.fightConditionView.showStars(point.starDesc);
  }
}
