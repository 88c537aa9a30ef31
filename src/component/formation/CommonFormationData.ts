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
  /** Who stands on it. */
  warrior: { templateId: number } | null = null;
  /** It is among the cells that the player may use. */
  isOpen = true;
  /** Off for cells that are only looked at: those are never closed. */
  checkLock = true;
  /** Closed for a reason of the screen's own, such as belonging to another player of the team. */
  specialLock = false;

  isPosOpen(): boolean {
    return !this.specialLock && (this.isOpen || !this.checkLock);
  }

  /** The template of whoever stands here, 0 for nobody. */
  getWarriorTemplateId(): number {
    return this.warrior?.templateId ?? 0;
  }
}
