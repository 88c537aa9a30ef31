import { AwardItem } from '@/conf/item/AwardItem';
import type { Goods } from '@/core/ui';
import { FestivalGameRank } from './FestivalGameRank';

export interface AirWarRecord {
  airWarTime: number;
  airWarPointId: number;
  award: Goods[];
}

/** How far the player has come in the air war. */
export class FestivalAirWar extends FestivalGameRank {
  /** When he has flown last. */
  airWarTime = 0;
  /** The point that he flies next; 0 until the server has told. */
  airWarPointId = 0;

  override setData({ airWarTime, airWarPointId, award }: AirWarRecord): void {
    Object.assign(this, { airWarTime, airWarPointId, award: AwardItem.generate(award) });
    this.update();
  }
}
