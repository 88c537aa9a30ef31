/*
 * Turns a round's type into its name through the first row of that type; an unknown type gives a
 * string too, never null.
 */
import { GameConfig } from '@/conf/GameConfig';
import { Template } from '@/conf/Template';

/** A round of the finals. */
export class DragonPreTargetTemplate extends Template {
  id = 0;
  type = 0;
  name = '';

  static getRoundName(type: number): string {
    return GameConfig.getGroup('dragonPreTarget', 'type', type)[0]?.name ?? '';
  }
}
