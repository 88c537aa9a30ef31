import { GameConfig } from '@/conf/GameConfig';
import type { ItemCategoryTemplate } from '@/conf/sheets/item';
import type { ItemTemplate } from '@/conf/template/ItemTemplate';
import { Flagable } from './Flagable';

/** What an item record of the server may carry. */
export interface ItemRecord {
  id?: number;
  templateId?: number;
  num?: number;
  packIndex?: number;
  pos?: number;
  lock?: boolean;
  fc?: number;
  createTime?: number;
  instance?: any;
}

const GU = 1001;

/** An item in one of the player's bags, or one made for display. */
export class Item extends Flagable {
  id = 0;
  templateId = 0;
  num = 0;
  packIndex = 0;
  /** The warrior that wears it; 0: none. */
  pos = 0;
  lock = false;
  fc = 0;
  createTime = 0;
  /** What only items of its kind have: the equipment, weapon, gu or spirit that it is. */
  instance: any = null;

  /** An item that lies in no bag. */
  static createBy(templateId: number, num: number, instance: any = null): Item {
    const item = new Item();
    item.templateId = templateId;
    item.num = num;
    item.instance = instance;
    return item;
  }

  get template(): ItemTemplate {
    return this.getTemplate();
  }

  get categoryTemplate(): ItemCategoryTemplate {
    return this.getCategoryTemplate();
  }

  get isGu(): boolean {
    return this.getTemplate().category === GU;
  }

  getTemplate(): ItemTemplate {
    return GameConfig.getItemTemplate(this.templateId)!;
  }

  getCategoryTemplate(): ItemCategoryTemplate {
    return this.getTemplate().getItemCategoryTemplate();
  }

  getNum(): number {
    return this.num;
  }

  getFc(): number {
    return this.fc;
  }

  /** With `incres`, the record's count comes on top of the one held. A count that is no number is 0. */
  override setData(record: ItemRecord, incres = false): void {
    const held = this.num;
    super.setData(record);
    if (record.num === undefined) return;
    this.num = (Number(record.num) || 0) + (incres ? held : 0);
  }

  /** Enough fragments are there to become what they are a part of. */
  isFragmentForgeable(): boolean {
    const template = this.getTemplate();
    return template.isFragment() && template.forgeResult > 0 && this.num >= template.resNum;
  }

  /** The item waits to be used: a red dot in the bag. */
  isShowTip(): boolean {
    const { showUseView, resNum } = this.getTemplate();
    return this.isFragmentForgeable() || (showUseView && this.num >= Math.max(1, resNum));
  }
}
