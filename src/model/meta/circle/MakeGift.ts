import { AwardItem } from '@/conf/item/AwardItem';
import { FestivalGift } from '@/model/meta/festival/FestivalGift';
import { MakeGiftSlot } from './MakeGiftSlot';

/** What a slot may hold. */
export interface MakeGiftOption {
  id: number;
  giftGroup: number;
  award: AwardItem;
}

/** What the server tells of a pack. */
export interface MakeGiftRecord {
  id: number;
  name: string;
  shopId: number;
  limitNum: number;
  buyCount: number;
  refreshTime: number;
  /** The slots, by the groups of their options. */
  giftGroups: number[];
  /** Null while nothing is chosen. */
  otherAwardMap: Record<number, number> | null;
}

/** A pack with slots that the player fills himself. It is counted and paid as those of the festival. */
export class MakeGift extends FestivalGift {
  name = '';
  /** Group of options → the one that he has chosen. */
  otherAwardMap: Record<number, number> = {};
  selectAwardList: MakeGiftSlot[] = [];
  selectAwardMap: Record<number, MakeGiftSlot> = {};

  override setData({ giftGroups = [], otherAwardMap, ...rest }: MakeGiftRecord): void {
    super.setData(rest);
    this.selectAwardList = giftGroups.map((group) => (this.selectAwardMap[group] ??= new MakeGiftSlot(group)));
    this.setOtherAwards(otherAwardMap);
  }

  setOtherAwards(chosen: MakeGiftRecord['otherAwardMap']): void {
    this.otherAwardMap = chosen ?? {};
    for (const slot of this.selectAwardList) slot.setOtherAward(this.otherAwardMap[slot.giftGroup] ?? 0);
    this.update();
  }

  /** Each slot holds something. */
  isWhole(): boolean {
    return this.selectAwardList.every(({ otherAwardId }) => otherAwardId > 0);
  }

  /** All that the pack gives. */
  getTotalAwards(): AwardItem[] {
    const chosen = this.selectAwardList.flatMap((slot) => slot.getAwardItem() ?? []);
    return AwardItem.generate([...(this.getTemplate()?.otherAwards ?? []), ...chosen]);
  }
}
