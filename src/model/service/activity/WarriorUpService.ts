import { notBuilt, Service } from '@/core/mvc';

/** The event around one hero who grows stronger. */
export class WarriorUpService extends Service {
  /** Draws from the pool of a theme. */
  lottery(_typeId: number, _count: number): void {
    notBuilt('WarriorUpService.lottery');
  }

  /** Gifts for the stars and the awakening of the event's hero. */
  checkStarGift(): void {
    notBuilt('WarriorUpService.checkStarGift');
  }

  checkLimitQuestsTip(): void {
    notBuilt('WarriorUpService.checkLimitQuestsTip');
  }
}
