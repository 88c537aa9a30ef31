/*
 * Gives RingService the ring, remote name, answer codes and data of one recharge lottery, and adds
 * no steps of its own, so the course of a draw is set by the base class.
 */
import { rechargeLotteries } from '@/model/meta/activity/rechargeLotteries';
import { GameData } from '@/model/meta/GameData';
import { RingService } from './RingService';

/** The ring of the circle whose draws come with payments. */
export class CircleRechargeLotteryService extends RingService {
  protected readonly ring = rechargeLotteries.circleRechargeLottery;
  protected readonly remote = 'circleRechargeLotteryRO';
  protected readonly codes = { state: 53111, draw: 53112, money: 53113 } as const;

  get data() {
    return GameData.circleRechargeLotteryData;
  }
}
