/*
 * Shows what the skill of a point's guard does, beside the guard's picture. The defender's
 * `playerId` serves as the id of the point; without point or skill nothing is shown.
 */
import { GameConfig } from '@/conf/GameConfig';
import { AssetsUtil } from '@/media/AssetsUtil';
import { FightView } from '../FightView';

/** A point of the elements, with what its guard can do. */
export class ElementPointFightView extends FightView {
  override checkFightCondition(): void {
    const point = GameConfig.getElementPointTemplate(this.record.defender.playerId);
    const skill = point?.getSkillTemplate();
    if (!point || !skill) return;
    const picture = AssetsUtil.getFightUrl(`element_character_${point.characterId}.png`);
    this.fightConditionView.showText(skill.getDesc(1), picture);
  }
}
