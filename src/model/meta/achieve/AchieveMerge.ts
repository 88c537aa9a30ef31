import { GameData } from '@/model/meta/GameData';
import { Updater } from '@/model/meta/Updater';
import type { Achieve } from './Achieve';

/** The levels of one achievement, which lists show as one line: the first whose award was not taken yet. */
export class AchieveMerge extends Updater {
  private current: Achieve | null = null;

  /** In the order in which they come. */
  constructor(readonly achieves: readonly Achieve[]) {
    super();
    this.getNextAchieve();
  }

  /** What its line shows: the last level when all is done. */
  get achieve(): Achieve {
    return this.current ?? this.achieves[this.achieves.length - 1];
  }

  get mergeType(): number {
    return this.achieves[0].getTemplate().mergeType;
  }

  get smallType(): number {
    return this.achieves[0].getTemplate().smallType;
  }

  get reached(): boolean {
    return !!this.current?.reached;
  }

  /** All of it is done. */
  get received(): boolean {
    return !this.current;
  }

  /** Somebody has revealed its goal. */
  get helped(): boolean {
    return !!this.current && this.current.templateId in GameData.achieveData.hideAchieveUnlockMap;
  }

  /** Others can reveal its goal. */
  get canHelp(): boolean {
    return !!this.current?.isSecret();
  }

  /** Moves on to what comes next and gives it; null when nothing is left. */
  getNextAchieve(): Achieve | null {
    this.current = this.achieves.find((achieve) => !achieve.received) ?? null;
    return this.current;
  }
}
