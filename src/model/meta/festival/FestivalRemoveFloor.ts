import { AwardItem } from '@/conf/item/AwardItem';
import type { Goods } from '@/core/ui';
import { FestivalGameRank } from './FestivalGameRank';

export interface RemoveFloorRecord {
  level: number;
  num: number;
  types: number[];
  award: Goods[];
}

/** The level that the player has reached in the tile game. */
export class FestivalRemoveFloor extends FestivalGameRank {
  /** From 1. */
  level = 1;
  /** Sets of three of each kind. */
  num = 0;
  types: number[] = [];
  /** How the last game has ended. */
  isPass = false;

  override setData({ level, num, types, award }: RemoveFloorRecord): void {
    Object.assign(this, { level, num, types, award: AwardItem.generate(award) });
    this.update();
  }
}
