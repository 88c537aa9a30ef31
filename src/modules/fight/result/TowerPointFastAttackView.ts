import { GameConfig } from '@/conf/GameConfig';
import { FastAttackView } from './FastAttackView';
import { passedLines } from './passedLines';

const TRIAL_TOWER = 6;

/** A floor of the trial tower that was passed without a fight. */
export class TowerPointFastAttackView extends FastAttackView {
  constructor(pointId: number) {
    const template = GameConfig.getTowerPointTemplate(pointId)!;
    super({ type: TRIAL_TOWER, guard: pointId, awards: template.award });
  }

  protected override drawDetails(): void {
    for (const line of passedLines(this.record.defender.playerId)) this.drawInfo(...line);
  }
}
