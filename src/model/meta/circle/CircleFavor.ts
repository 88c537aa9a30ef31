import { GameData } from '@/model/meta/GameData';
import { Updater } from '@/model/meta/Updater';

/** Favour with one partner in each run. */
export class CircleFavor extends Updater {
  /** The form of the partner who is favoured in this run, and the level that he had then. */
  circleFavorWarriorId = 0;
  currCircleFavorLevel = 0;
  /** By form. They outlast the runs. */
  circleFavorWarriorLevel: Record<number, number> = {};
  circleFavorWarriorExp: Record<number, number> = {};
  circleFavorJoy = 0;
  circleFavorReceived: number[] = [];

  /** Brings the favoured partners' levels up to their experience. */
  checkCircleFavorLevel(): void {
    const { circleFavorLevelMap } = GameData.circleActivityData;
    const [levels, exps] = [this.circleFavorWarriorLevel, this.circleFavorWarriorExp];
    for (const formId of Object.keys(exps).map(Number)) {
      const needOf = () => circleFavorLevelMap[levels[formId] ?? 1]?.needExp ?? 0;
      for (let need = needOf(); need && exps[formId] >= need; need = needOf()) {
        exps[formId] -= need;
        levels[formId] = (levels[formId] ?? 1) + 1;
      }
    }
  }
}
