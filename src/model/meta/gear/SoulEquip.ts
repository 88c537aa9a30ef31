import { GameConfig } from '@/conf/GameConfig';
import { PropertyConstants } from '@/conf/PropertyConstants';
import { type Attributes, addUp, ItemInstance } from '@/model/meta/item/ItemInstance';

/** What has been made of a piece of soul equipment. */
export class SoulEquip extends ItemInstance {
  strengthenLevel = 0;
  strengthenExp = 0;
  forge = false;
  locked = false;
  /** The skill that forging gave, and the one that washing offers in its place; 0: none. */
  optionSkillId = 0;
  washSkillId = 0;
  /** The attributes that this piece happens to have. */
  secondAttMap: Attributes = {};

  getAttributes(): Attributes {
    return addUp([this.getMainAttributes(), this.secondAttMap]);
  }

  /** They grow with the level. */
  getMainAttributes(level = this.strengthenLevel): Attributes {
    const template = GameConfig.getSoulEquipTemplate(this.item.templateId);
    if (!template) return {};
    const growth = 1 + (GameConfig.getSoulEquipLevelTemplate(this.item.getTemplate().color, level)?.attrRatio ?? 0);
    const main = PropertyConstants.pick(template, PropertyConstants.DEFAULT_PROP_LIST);
    for (const key in main) main[key] = Math.floor(main[key] * growth);
    return main;
  }

  /** The piece as it is now, to be compared with what becomes of it. */
  copy(): SoulEquip {
    const copy = new SoulEquip(this.item);
    copy.setData({ ...this, secondAttMap: { ...this.secondAttMap } });
    return copy;
  }
}
