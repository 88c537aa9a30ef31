import { Flagable } from '@/model/meta/Flagable';

/** A cell of a formation: row × 3 + column, 0 to 8. */
export class CommonFormationData extends Flagable {
  /** Somebody stands on it. */
  static readonly FLAG_TAKEN = 1;
  /** A dragged figure is over it. */
  static readonly FLAG_HOVER = 2;

  pos = 0;
  /** 8: the player's, 4: the other one's. */
  side = 0;
  /** The player may use it. */
  isOpen = true;

  isPosOpen(): boolean {
    return this.isOpen;
  }

  /** The template of whoever stands here, 0 for nobody. */
  getWarriorTemplateId(): number {
    return 0;
  }
}
