import { PropertyConstants } from '@/conf/PropertyConstants';
import { Flagable } from '@/model/meta/Flagable';
import type { Attributes } from '@/model/meta/item/ItemInstance';

/** A step on the way to a form's next star or level, with the attributes that it brings. */
export abstract class GrowthNode extends Flagable {
  static readonly FLAG_SELECTED = 1;
  static readonly FLAG_LIT = 2;

  constructor(readonly attributes: Attributes) {
    super();
  }

  /** The key of the attribute that it raises, or raises first. */
  getEffectiveAttribute(): string {
    return Object.keys(this.attributes)[0] ?? '';
  }

  /** Lines as "攻擊 +12". */
  getValueDescList(valueColor?: string): string[] {
    return PropertyConstants.getValueDescList(this.attributes, Object.keys(this.attributes), 0, undefined, valueColor);
  }

  light(lit: boolean): void {
    if (lit) this.addFlag(GrowthNode.FLAG_LIT);
    else this.removeFlag(GrowthNode.FLAG_LIT);
  }
}
