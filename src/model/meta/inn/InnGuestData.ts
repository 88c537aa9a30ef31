import { Updater } from '@/model/meta/Updater';

/** The steps of a guest's stay. They come in the order in which they stand here. */
export const GuestStatus = {
  COMING: 0,
  QUEUED: 1,
  TO_CHAIR: 2,
  WAITING: 3,
  ORDERING: 4,
  HUNGRY: 5,
  EATING: 6,
  TO_COUNTER: 7,
  PAYING: 9,
  LEAVING: 8,
} as const;

/** What the server tells of a guest. */
export interface GuestRecord {
  id: number;
  templateId: number;
  status: number;
  /** When the status began; he doesn't come in before it. */
  statusUpdateTime: number;
  pointId: number;
  recipe: number;
  mood: number;
  /** What he pays: copper, and the inn's experience. */
  currency: number;
  exp: number;
}

/** What a guest, or one of the staff, is doing just now. */
export class InnGuestData extends Updater {
  /** He has waited too long, and pays nothing. */
  static readonly MOOD_ANGRY = 1;

  status = 0;
  statusUpdateTime = 0;
  /** His chair; 0: none. */
  pointId = 0;
  recipe = 0;
  mood = 0;
  currency = 0;
  exp = 0;

  /** His place in the queue, from 1, and the time before which he doesn't move up. */
  queueOrder = 0;
  queueNextMoveTime = 0;
  /** When he is to be looked at again; 0: at once. */
  checkTime = 0;

  /** Of a waiter: the chair that he goes to, and whether he has found a guest waiting there. */
  pathTo = 0;
  waited = false;

  get isAngry(): boolean {
    return this.mood === InnGuestData.MOOD_ANGRY;
  }

  get isSeated(): boolean {
    return this.pointId > 0 && this.status >= GuestStatus.WAITING && this.status <= GuestStatus.EATING;
  }

  getFinishEatAward(): number {
    return this.currency;
  }

  getFinishEatExp(): number {
    return this.exp;
  }
}
