import { GameConfig } from '@/conf/GameConfig';
import type { ItemTemplate } from '@/conf/item/ItemTemplate';
import type { AvatarBoxTemplate } from '@/conf/profile/profile';
import { Flagable } from '@/model/meta/Flagable';
import { GameUtil } from '@/model/meta/GameUtil';

/** A frame round the player's head. */
export class AvatarBox extends Flagable {
  /** Stands for the frame that everybody has. */
  static readonly DEFAULT_CARD = 31900001;

  /** The player can't wear it: he has never had it, or its time is over. */
  expired = true;
  /** When it runs out (ms, server time); 0: never. */
  expireTime = 0;

  constructor(readonly templateId: number) {
    super();
  }

  getTemplate(): AvatarBoxTemplate {
    return GameConfig.getAvatarBoxTemplate(this.templateId)!;
  }

  /** Its first card, which gives it its name and tells where it is found. */
  getItemTemplate(): ItemTemplate | null {
    return GameConfig.getItemTemplate(this.getTemplate().cards[0]);
  }

  isDefault(): boolean {
    return this.getTemplate().cards.includes(AvatarBox.DEFAULT_CARD);
  }

  isOwnedForGood(): boolean {
    return !this.expired && !this.expireTime;
  }

  /** The first card that the player holds, in the order in which they count; 0 for none. */
  getHeldCard(): number {
    return this.getTemplate().cards.find((card) => GameUtil.checkItem(card, 1, false)) ?? 0;
  }

  /** A card can unlock it. */
  isEnable(): boolean {
    return !this.isOwnedForGood() && this.getHeldCard() > 0;
  }

  /** An item can make it his for good. */
  isForeverActive(): boolean {
    const { oldId } = this.getTemplate();
    return !this.isOwnedForGood() && oldId > 0 && GameUtil.checkItem(oldId, 1, false);
  }

  /** It runs, and a card can make it last longer. */
  isAddTime(): boolean {
    return !this.expired && this.expireTime > 0 && this.getHeldCard() > 0;
  }

  override setData({ expired = false, expireTime = 0 }: Partial<AvatarBox>): void {
    this.expired = !!expired;
    this.expireTime = Number(expireTime) || 0;
    this.update();
  }
}
