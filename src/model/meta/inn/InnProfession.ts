import { Flagable } from '@/model/meta/Flagable';

export interface ProfessionRecord {
  type: number;
  pos: number;
  warriorId?: number;
  active?: boolean;
  lockLevel?: number;
}

/** A place among the inn's staff. */
export class InnProfession extends Flagable {
  static readonly MANAGER = 1;
  static readonly WAITER = 2;

  /** It is empty, and a partner is free to fill it. */
  static readonly FLAG_CAN_FILL = 1;

  type = 0;
  /** From 1, within its type. */
  pos = 0;
  /** Who holds it, and who did before the last change; 0: nobody. */
  warriorId = 0;
  oldWarriorId = 0;
  /** It is open; else the inn's level `lockLevel` opens it. */
  active = false;
  lockLevel = 0;

  /** A place without a name in it is empty. */
  override setData(record: ProfessionRecord): void {
    super.setData({ warriorId: 0, ...record });
  }

  static keyOf({ type, pos }: { type: number; pos: number }): string {
    return `${type}_${pos}`;
  }
}
