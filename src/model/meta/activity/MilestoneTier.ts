import { AwardItem } from '@/conf/item/AwardItem';
import type { Goods } from '@/core/ui';
import { Updater } from '@/model/meta/Updater';

/** Of the three needs it has that of its milestone. */
export interface TierRecord {
  templateId: number;
  awards: Goods[];
  received: boolean;
  /** NT$. */
  needMoney?: number;
  needDiamond?: number;
  totalDay?: number;
}

/** One step of a milestone. */
export class MilestoneTier extends Updater {
  templateId = 0;
  /** How far the player must come. */
  need = 0;
  awards: AwardItem[] = [];
  received = false;
  /** He has come so far. */
  available = false;

  override setData({ awards, needMoney, needDiamond, totalDay, ...rest }: TierRecord): void {
    super.setData({ ...rest, need: needMoney ?? needDiamond ?? totalDay ?? 0 });
    this.awards = AwardItem.generate(awards);
  }
}
