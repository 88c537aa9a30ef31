import { luckyWheels } from '@/model/meta/activity/luckyWheels';
import { GameData } from '@/model/meta/GameData';
import { WheelService } from './WheelService';

/** The wheel of luck that comes round with the circle. */
export class CircleLuckyWheelService extends WheelService {
  protected readonly wheel = luckyWheels.circleLuckyWheel;
  protected readonly remote = 'circleLuckyWheelRO';
  protected readonly codes = { turn: 53011, final: 53012, gift: 53013, state: 53014 } as const;

  get data() {
    return GameData.circleLuckyWheelData;
  }
}
