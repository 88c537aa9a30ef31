import { GameConfig } from '@/conf/GameConfig';
import { FastAttackView } from './FastAttackView';
import { LOWER, UPPER } from './FightResultInfoWinView';

const ELEMENTS = 34;

/** A guard of the elements who has fled. */
export class ElementFastAttackView extends FastAttackView {
  constructor(pointId: number) {
    super({ type: ELEMENTS, guard: pointId, awards: [] });
  }

  protected override drawDetails(): void {
    const point = GameConfig.getElementPointTemplate(this.record.defender.playerId);
    if (!point) return;
    this.drawInfo(UPPER, '<#o>{0}<#n>聞風而逃', point.name);
    this.drawInfo(LOWER, '第{0}層的靈氣暴動加劇了', point.tier);
  }
}
