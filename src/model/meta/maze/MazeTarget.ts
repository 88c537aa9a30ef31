import { GameConfig } from '@/conf/GameConfig';
import type { MazeTargetTemplate } from '@/conf/maze/maze';
import { Updater } from '@/model/meta/Updater';

/** A task of the level. */
export class MazeTarget extends Updater {
  /** Values of a task's `type`. */
  static readonly BOXES = 1;
  static readonly MONSTERS = 2;
  static readonly TRADERS = 4;

  id = 0;
  num = 0;
  received = false;

  getTemplate(): MazeTargetTemplate {
    return GameConfig.getMazeTargetTemplate(this.id)!;
  }

  get needNum(): number {
    return this.getTemplate().needNum;
  }

  /** The goal is reached. */
  get available(): boolean {
    return this.num >= this.needNum;
  }
}
