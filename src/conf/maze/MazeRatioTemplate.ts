import { GameConfig } from '@/conf/GameConfig';
import type { AwardItem } from '@/conf/item/AwardItem';
import { Template } from '@/conf/Template';

/** A difficulty of a maze. */
export class MazeRatioTemplate extends Template {
  id = 0;
  type = 0;
  name = '';
  rankType = 0;
  /** The combat power that it asks. */
  fc = 0;
  /** What a run through it can bring. */
  awards: AwardItem[] = [];

  /** The number of difficulties; they count from 1. */
  static getMazeRatioMax(mazeId: number): number {
    return GameConfig.getGroup('mazeRatio', 'id', mazeId).length;
  }
}
