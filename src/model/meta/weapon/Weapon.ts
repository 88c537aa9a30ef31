import { GameConfig } from '@/conf/GameConfig';
import { PropertyConstants } from '@/conf/PropertyConstants';
import type { WarriorFormTemplate } from '@/conf/warrior/WarriorFormTemplate';
import type { WeaponTemplate } from '@/conf/weapon/WeaponTemplate';
import type { WeaponStarTemplate } from '@/conf/weapon/weapon';
import { GameData } from '@/model/meta/GameData';
import type { Item } from '@/model/meta/item/Item';
import { type Attributes, ItemInstance } from '@/model/meta/item/ItemInstance';

const PACK = 22;

/** The stars of a divine weapon and who wears it. */
export class Weapon extends ItemInstance {
  /** 0: it is free. */
  warriorTemplateId = 0;
  star = 0;
  /** What has gone into its stars. Known once the server was asked for it. */
  upgradeStarConsume: { templateId: number; num: number }[] = [];

  /** Made for a legendary form. */
  static isLegend(templateId: number): boolean {
    const formId = GameConfig.getWeaponTemplate(templateId)?.formId ?? 0;
    return (GameConfig.getWarriorFormTemplate(formId)?.initGrade ?? 0) > 0;
  }

  /** By what a star multiplies the attributes. */
  static getRatio(templateId: number, star: number): number {
    return 1 + (GameConfig.getWeaponStarTemplate(templateId, star)?.attrRatio ?? 0) / 100;
  }

  /** What any weapon adds at a star, also one that nobody has. */
  static attributesOf(templateId: number, star: number): Attributes {
    const ratio = Weapon.getRatio(templateId, star);
    const template = GameConfig.getWeaponTemplate(templateId) ?? {};
    const values = PropertyConstants.pick(template, PropertyConstants.DEFAULT_PROP_LIST);
    for (const key in values) values[key] *= ratio;
    return values;
  }

  getAttributes(): Attributes {
    return Weapon.attributesOf(this.item.templateId, this.star);
  }

  getWeaponTemplate(): WeaponTemplate | null {
    return GameConfig.getWeaponTemplate(this.item.templateId);
  }

  getWeaponStarTemplate(): WeaponStarTemplate | null {
    return GameConfig.getWeaponStarTemplate(this.item.templateId, this.star);
  }

  /** The form that it is made for; null for a weapon that suits everybody. */
  getWarriorFormTemplate(): WarriorFormTemplate | null {
    return GameConfig.getWarriorFormTemplate(this.getWeaponTemplate()?.formId ?? 0);
  }

  /** The step that it can take now: to another star or to a better quality. Null at its end. */
  getNextStep(): WeaponStarTemplate | null {
    const step = this.getWeaponStarTemplate();
    return step && (step.nextId || this.star < this.getWeaponTemplate()!.getMaxStar()) ? step : null;
  }

  /** What can go into this weapon: free ones of its quality that were never raised. */
  getFodder(limitLock = false): Item[] {
    const { color } = this.item.getTemplate();
    const weapons = GameData.itemData.getItemPack(PACK).getItemList();
    return weapons.filter((other) => {
      const weapon = other.getInstance(Weapon);
      const isFree = weapon?.star === 1 && !weapon.warriorTemplateId && !(limitLock && other.lock);
      return isFree && other !== this.item && other.getTemplate().color === color;
    });
  }

  /** Everything for its next step is at hand. */
  checkStarUp(): boolean {
    const step = this.getNextStep();
    if (!step) return false;
    const { sameNum, commonNum, advance, consumeList } = step;
    const fodder = this.getFodder(true);
    const isSame = ({ templateId }: Item) => templateId === this.item.templateId;
    if (fodder.filter(isSame).length < sameNum) return false;
    const common = fodder.filter(({ templateId }) => advance || !Weapon.isLegend(templateId));
    const taken = common.some(isSame) ? sameNum : 0;
    return (
      common.length - taken >= commonNum &&
      consumeList.every(({ id, num }) => GameData.itemData.checkItemIsEnough(id, num))
    );
  }
}
