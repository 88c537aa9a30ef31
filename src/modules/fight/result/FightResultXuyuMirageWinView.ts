import { GameConfig } from '@/conf/GameConfig';
import type { XuyuMirageTemplate } from '@/conf/trial/trial';
import { GameData } from '@/model/meta/GameData';
import { FightResultInfoWinView, LOWER, UPPER } from './FightResultInfoWinView';

/** A stretch of the mirage, and what it has opened. */
export class FightResultXuyuMirageWinView extends FightResultInfoWinView {
  protected override drawDetails(): void {
    const passed = GameConfig.getXuyuMirageTemplate(this.record.defender.playerId);
    if (!passed) return;
    this.drawInfo(UPPER, '恭喜您戰勝須臾幻境第{0}境第{1}重', passed.stage, passed.grade);
    this.drawNext(passed, GameConfig.getXuyuMirageTemplate(passed.nextId));
  }

  private drawNext({ stage }: XuyuMirageTemplate, next: XuyuMirageTemplate | null): void {
    if (!next) this.drawInfo(LOWER, '已通關，敬請期待更多關卡');
    else if (next.stage === stage) this.drawInfo(LOWER, '解鎖<#o>須臾幻境第{0}境第{1}重<#n>', stage, next.grade);
    else if (GameData.profile.level >= next.level) this.drawInfo(LOWER, '已通關，重置關卡進入下一境');
    else this.drawInfo(LOWER, '已通關，{0}級重置可進入下一境', next.level);
  }
}
