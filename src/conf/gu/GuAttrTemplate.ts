import { Template } from '@/conf/Template';

/** The name of one of the four attributes of a kind of gu. */
export class GuAttrTemplate extends Template {
  /** Attack, physical defence, magic defence, hit points. */
  static readonly ATTR_LIST = [1, 2, 3, 4];

  type = 0;
  attrType = 0;
  name = '';
  attrName = '';
}
