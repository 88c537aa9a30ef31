/*
 * Floors of the mirage as sheet rows, with a lookup for the one that opens a type.
 */
import { GameConfig } from '@/conf/GameConfig';
import { Template } from '@/conf/Template';
import type { ConsumeItem } from '@/model/meta/item/ConsumeItem';

/** A floor of the devil mirage. */
export class DevilMirageFloorTemplate extends Template {
  id = 0;
  type = 0;
  floor = 0;
  consume: ConsumeItem | null = null;
  nextId = 0;

  static getFirstFloorTemplateByType(type: number): DevilMirageFloorTemplate | null {
    // Row order decides, not the floor number; an empty group gives null.
    return GameConfig.getGroup('devilMirageFloor', 'type', type)[0] ?? null;
  }
}
