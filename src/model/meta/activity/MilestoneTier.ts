import type { Goods } from '@/core/ui';
import { AwardItem } from '@/model/meta/item/AwardItem';
import { Updater } from '@/model/meta/Updater';

/** Of the three needs it has that of its milestone. */
export interface TierRecord {
  templateId: number;
  awards: Goods[];
  received: boolean;
  needMoney?: number;
  needDiamond?: number;
  totalDay?: number;
}

/** One step of a milestone. */
export abstract class MilestoneTier extends Updater {
  templateId = 0;
  awards: AwardItem[] = [];
  received = false;
  /** The player has come so far. */
  available = false;

  abstract get need(): number;

  override setData({ awards, ...rest }: TierRecord): void {
    super.setData(rest);
    this.awards = AwardItem.generate(awards);
  }
}

export class TotalRechargeData extends MilestoneTier {
  /** NT$ in all. */
  needMoney = 0;

  get need() {
    return this.needMoney;
  }
}

export class TotalConsumeData extends MilestoneTier {
  needDiamond = 0;

  get need() {
    return this.needDiamond;
  }
}

export class SingleRechargeData extends MilestoneTier {
  /** NT$ at once. */
  needMoney = 0;

  get need() {
    return this.needMoney;
  }
}

export class TotalLoginData extends MilestoneTier {
  totalDay = 0;

  get need() {
    return this.totalDay;
  }
}
