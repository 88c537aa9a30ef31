import { Updater } from '@/model/meta/Updater';
import type { WarriorEquip } from './WarriorEquip';

/** The exploration for materials that is under way. */
export class EquipExplore extends Updater {
  /** The place. */
  templateId = 0;
  /** What the player looks for, how many he wants, and how many he has. */
  targetTemplateId = 0;
  needNum = 0;
  hasNum = 0;
  /** He asked for ten explorations at once. */
  isTenExplore = false;

  /** The slot that it is for. */
  selectEquip: WarriorEquip | null = null;
  /** The result waits to be seen. */
  showResult = false;

  addHasNum(num: number): void {
    this.hasNum += num;
  }
}
