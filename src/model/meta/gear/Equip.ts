import { GameConfig } from '@/conf/GameConfig';
import { PropertyConstants } from '@/conf/PropertyConstants';
import { type Attributes, ItemInstance } from '@/model/meta/item/ItemInstance';

/** How far a piece of equipment is strengthened. One that never was has no such record. */
export class Equip extends ItemInstance {
  strengthenLevel = 0;
  strengthenExp = 0;

  /** Of the piece alone: a better one is offered however far the worn one is strengthened. */
  getAttributes(): Attributes {
    return PropertyConstants.pick(this.item.getEquipTemplate() ?? {}, PropertyConstants.DEFAULT_PROP_LIST);
  }

  /** What strengthening has added so far. */
  getBonus(): Attributes {
    const strength = GameConfig.getEquipStrengthenTemplate(this.item.getEquipTemplate().type, this.strengthenLevel);
    return PropertyConstants.pick(strength ?? {}, PropertyConstants.DEFAULT_PROP_LIST);
  }
}
