import { PropertyConstants } from '@/conf/PropertyConstants';
import { PropertyTemplate } from '@/conf/PropertyTemplate';
import { costs } from '@/conf/Sheet';

/** A devil stone at one level. */
export class DevilStoneTemplate extends PropertyTemplate {
  /** Slots of a warrior, numbered from 1. */
  static readonly MAX_EQUIP_NUM = 6;

  id = 0;
  level = 0;
  /** Its tier. */
  mixLevel = 0;
  color = 0;
  /** Dust that raising a stone to this level takes, and that one of this level leaves. */
  upgradeNum = 0;
  resolveNum = 0;
  consumes = costs();

  /** What the stone adds, in the order of display. */
  getDevilStoneTemplateValueList(): Record<string, number> {
    return PropertyConstants.pick(this, PropertyConstants.DEFAULT_PROP_LIST);
  }
}
