import { MEET_POOL } from '@/model/meta/summon/WarriorLottery';
import { WarriorMeetLotteryWishCmd } from '../commands';
import { WishPoolViewMediator } from './WishPoolViewMediator';

export class WarriorMeetLotteryViewMediator extends WishPoolViewMediator {
  protected readonly pool = MEET_POOL;
  protected readonly result = 'WARRIOR_LOTTERY_MEET_RESULT';

  protected draw(count: number): void {
    this.service.meetLottery(count);
  }

  protected openWish(): void {
    WarriorMeetLotteryWishCmd.start();
  }
}
