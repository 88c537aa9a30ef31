import type { Goods } from '@/core/ui';

/** What one box has brought. */
export interface BoxResult {
  groupId: number;
  awards: Goods[];
}

/** What stands on the turntable of lucky boxes. */
export interface TurntableBox {
  /** Of a box that the server has sent. */
  id?: number;
  /** The template that has its look. */
  templateId: number;
  /** From the top clockwise. */
  groupIds: readonly number[];
  /** The thing in the bag that is opened. */
  itemId?: number;
  /** Of a draw that has been made. */
  resultList?: BoxResult[];
}
