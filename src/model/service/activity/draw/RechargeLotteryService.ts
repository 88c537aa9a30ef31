import { rechargeLotteries } from '@/model/meta/activity/rechargeLotteries';
import { GameData } from '@/model/meta/GameData';
import { RingService } from './RingService';

/** The ring of a new server whose draws come with payments. */
export class RechargeLotteryService extends RingService {
  protected readonly ring = rechargeLotteries.rechargeLottery;
  protected readonly remote = 'rechargeLotteryRO';
  protected readonly codes = { state: 53101, draw: 53102, money: 53103 } as const;

  get data() {
    return GameData.rechargeLotteryData;
  }
}
