import { GameConfig } from '@/conf/GameConfig';
import { Template } from '@/conf/Template';

/** A round of the finals. */
export class BattleTargetTemplate extends Template {
  /** Wins that decide a pairing, by the round's type less 1. */
  static readonly FINALS_ROUND_WIN_COUNT = [2, 2, 2, 2, 3];

  id = 0;
  type = 0;
  name = '';

  static getRoundName(type: number): string {
    return GameConfig.getGroup('battleTarget', 'type', type)[0]?.name ?? '';
  }
}
