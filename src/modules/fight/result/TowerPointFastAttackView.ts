import { GameConfig } from '@/conf/GameConfig';
import type { TowerPointTemplate } from '@/conf/trial/trial';
import { FastAttackView } from './FastAttackView';
import { passedLines } from './passedLines';

const TRIAL_TOWER = 6;

/** A floor of the trial tower that was passed without a fight. */
export class TowerPointFastAttackView extends FastAttackView {
  readonly template: TowerPointTemplate;

  constructor(pointId: number) {
    const template = GameConfig.getTowerPointTemplate(pointId)!;
    super({ type: TRIAL_TOWER, guard: pointId, awards: template.award });
    this.template = template;
  }

  protected override drawDetails(): void {
    for (const line of passedLines(this.record.defender.playerId)) this.drawInfo(...line);
  }
}
