import { GameData } from '@/model/meta/GameData';
import { Updater } from '@/model/meta/Updater';
import { Achieve } from './Achieve';

/** The levels of one achievement, which lists show as one line: the first whose award was not taken yet. */
export class AchieveMerge extends Updater {
  private current: Achieve | null = null;

  /** In the order in which they come. */
  constructor(readonly achieves: readonly Achieve[]) {
    super();
    this.getNextAchieve();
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

  /** The player has asked others for help with it. */
  get helped(): boolean {
    return !!this.current && GameData.achieveData.achieveHelpLastTemplateId === this.current.templateId;
  }

  /** Others can lift its condition. */
  get canHelp(): boolean {
    return !!this.current && !this.current.reached && this.current.getTemplate().type === Achieve.TYPE_HIDE;
  }

  /** Moves on to what comes next and gives it; null when nothing is left. */
  getNextAchieve(): Achieve | null {
    this.current = this.achieves.find((achieve) => !achieve.received) ?? null;
    return this.current;
  }
}
