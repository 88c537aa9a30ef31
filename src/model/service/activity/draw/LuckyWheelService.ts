/*
 * Binds the shared wheel logic to one wheel by giving it that wheel's settings, remote object,
 * four answer codes and data.
 */
import { luckyWheels } from '@/model/meta/activity/luckyWheels';
import { GameData } from '@/model/meta/GameData';
import { WheelService } from './WheelService';

/** The wheel of luck of a new server. */
export class LuckyWheelService extends WheelService {
  protected readonly wheel = luckyWheels.luckyWheel;
  protected readonly remote = 'luckyWheelRO';
  protected readonly codes = { turn: 53001, final: 53002, gift: 53003, state: 53004 } as const;

  get data() {
    return GameData.luckyWheelData;
  }
}
