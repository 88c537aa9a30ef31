import { GameConfig } from '@/conf/GameConfig';
import type { ItemTemplate } from '@/conf/item/ItemTemplate';
import { Flagable } from '@/model/meta/Flagable';
import { GameUtil } from '@/model/meta/GameUtil';

/** A picture that the player can wear as his head. It has the number of the item that brings it. */
export class Avatar extends Flagable {
  /** The page has it selected. */
  static readonly FLAG_SELECTED = 1;

  /** The player can't wear it: he has never had it, or its time is over. */
  expired = true;
  expireTime = 0;

  constructor(readonly templateId: number) {
    super();
  }

  getItemTemplate(): ItemTemplate | null {
    return GameConfig.getItemTemplate(this.templateId);
  }

  /** Its item lies in the bag and waits to be opened. */
  isEnable(): boolean {
    return this.expired && GameUtil.checkItem(this.templateId, 1, false);
  }

  override setData({ expired = false, expireTime = 0 }: Partial<Avatar>): void {
    this.expired = !!expired;
    this.expireTime = Number(expireTime) || 0;
    this.update();
  }
}
