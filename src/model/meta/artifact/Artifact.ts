import { GameConfig } from '@/conf/GameConfig';
import { PropertyConstants } from '@/conf/PropertyConstants';
import { type Attributes, ItemInstance } from '@/model/meta/item/ItemInstance';

/** How far an artifact was raised, and what that has taken. */
export class Artifact extends ItemInstance {
  level = 1;
  consumeNum = 0;

  getAttributes(): Attributes {
    const template = GameConfig.getArtifactTemplate(this.item.templateId, this.level);
    return template ? PropertyConstants.pick(template, PropertyConstants.DEFAULT_PROP_LIST) : {};
  }
}
