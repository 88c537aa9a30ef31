import { GameConfig } from '@/conf/GameConfig';
import { type Attributes, ItemInstance } from '@/model/meta/item/ItemInstance';

/** The level of a devil stone, and the slot in which it is worn. */
export class DevilStone extends ItemInstance {
  pos = 0;
  strengthenLevel = 1;

  getAttributes(): Attributes {
    const template = GameConfig.getDevilStoneTemplate(this.item.templateId, this.strengthenLevel);
    return template?.getDevilStoneTemplateValueList() ?? {};
  }
}
