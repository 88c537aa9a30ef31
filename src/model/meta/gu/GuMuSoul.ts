import { GameConfig } from '@/conf/GameConfig';
import type { GuMuSoulStageTemplate } from '@/conf/gu/gu';
import { Updater } from '@/model/meta/Updater';

/** The part of the gu mother that is trained: a stage has levels, a level a bar and perhaps balls. */
export class GuMuSoul extends Updater {
  /** From 0. */
  guMuSoulStage = 0;
  /** Levels finished within the stage. */
  guMuSoulLevel = 0;
  guMuSoulExp = 0;
  /** Trainings so far. */
  guMuSoulTrainConsumes = 0;
  guMuBallExp: number[] = [];
  /** The care that she needs: 1 eat, 2 bathe, 3 play; 0 for none. */
  guMuSoulCurrEvent = 0;
  lastGuMuSoulEventTime = 0;

  /** The level that is trained now. Null at the top. */
  getNextSoulStageTemplate(): GuMuSoulStageTemplate | null {
    return GameConfig.getGuMuSoulStageTemplate(this.guMuSoulStage, this.guMuSoulLevel + 1);
  }

  /** The last finished level. Null before the first. */
  getGuMuSoulTemplate(): GuMuSoulStageTemplate | null {
    const { guMuSoulStage: stage, guMuSoulLevel: level } = this;
    if (level) return GameConfig.getGuMuSoulStageTemplate(stage, level);
    return GameConfig.getGroup('guMuSoulStage', 'stage', stage - 1).at(-1) ?? null;
  }

  /** Her figure changes with the stages. */
  getGuMuAssetsId(): number {
    return (this.getNextSoulStageTemplate() ?? this.getGuMuSoulTemplate())?.assetsId ?? 0;
  }

  get isFullGuMuSoulExp(): boolean {
    const next = this.getNextSoulStageTemplate();
    return !!next && this.guMuSoulExp >= next.exp;
  }

  /** Also true of a level without balls. */
  isFullGuMuSoulBall(): boolean {
    const balls = this.getNextSoulStageTemplate()?.ballExp ?? [];
    return balls.every((most, i) => (this.guMuBallExp[i] ?? 0) >= most);
  }

  /** A breakthrough is due. */
  get isFullGuMuSoul(): boolean {
    return this.isFullGuMuSoulExp && this.isFullGuMuSoulBall();
  }

  /** Once the bar is full, training fills the balls. */
  get isShowGuMuBall(): boolean {
    return !!this.getNextSoulStageTemplate()?.ballExp.length;
  }

  initSoulBall(): void {
    this.guMuBallExp = (this.getNextSoulStageTemplate()?.ballExp ?? []).map(() => 0);
  }
}
