import { writeIn } from '@/component';
import type { Sprite } from '@/engine';
import type { WarriorEquip } from '@/model/meta/gear/WarriorEquip';
import { GameResource } from '@/utils/GameResource';

/** Writes on a picture what a slot holds, with its level. */
export function writeName(box: Sprite, { item, category }: WarriorEquip): void {
  const level = item?.getEquipStrengthenLevel();
  const name = item?.template.name ?? category.name;
  const text = level ? GameResource.fill('{0} +{1}', name, level) : name;
  writeIn(box, text, { font: 'title', size: 32, align: 'center', on: 'picture', color: item?.template.getHexColor() });
}
