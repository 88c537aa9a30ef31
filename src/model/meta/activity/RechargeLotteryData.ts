import type { RechargeLotteryCountTemplate, RechargeLotteryTemplate } from '@/conf/activity/wheels';
import { GameConfig } from '@/conf/GameConfig';
import type { AwardItem } from '@/conf/item/AwardItem';
import { LastingObjects } from '@/model/meta/LastingObjects';
import { Updater } from '@/model/meta/Updater';
import { rechargeLotteries } from './rechargeLotteries';

export interface RingRecord {
  /** The board in its order. */
  awards: { templateId: number; prized?: boolean }[];
  lotteryCount?: number;
  /** NT$. */
  rechargeMoney?: number;
}

/** An award on the board. A new board has new ones. */
export class RechargeLotteryAward {
  constructor(
    readonly templateId: number,
    /** It was drawn from this board. */
    public prized: boolean,
  ) {}

  get awardItem(): AwardItem | null {
    return this.getTemplate()?.award ?? null;
  }

  /** Above 0 for a grand prize. */
  get hornId(): number {
    return this.getTemplate()?.hornId ?? 0;
  }

  private getTemplate(): RechargeLotteryTemplate | null {
    return GameConfig.getRechargeLotteryTemplate(this.templateId);
  }
}

/** A sum of payments that brings draws. */
export class RechargeLotteryCount extends Updater {
  templateId = 0;
  /** Its draws were granted. */
  received = false;

  getTemplate(): RechargeLotteryCountTemplate {
    return GameConfig.getRechargeLotteryCountTemplate(this.templateId)!;
  }
}

/** A ring of ten prizes, and the payments that bring draws from it. */
export class RechargeLotteryData extends Updater {
  awardList: RechargeLotteryAward[] = [];
  /** From the smallest sum. */
  countList: RechargeLotteryCount[] = [];
  lotteryCount = 0;
  rechargeMoney = 0;
  /** Both grand prizes were drawn, and the new board is about to come. */
  locked = false;

  readonly #counts = new LastingObjects(RechargeLotteryCount);
  readonly #activityId: number;

  constructor(activityId: number = rechargeLotteries.rechargeLottery.activityId) {
    super();
    this.#activityId = activityId;
  }

  override setData({ awards = [], lotteryCount = 0, rechargeMoney = 0 }: RingRecord): void {
    this.awardList = awards.map(({ templateId, prized = false }) => new RechargeLotteryAward(templateId, prized));
    this.setMoney(rechargeMoney, lotteryCount);
  }

  setMoney(rechargeMoney: number, lotteryCount: number): void {
    this.rechargeMoney = rechargeMoney;
    this.lotteryCount = lotteryCount;
    const tiers = GameConfig.getGroup('rechargeLotteryCount', 'activity', this.#activityId);
    this.countList = tiers
      .sort((a, b) => a.rechargeMoney - b.rechargeMoney)
      .map(({ id, rechargeMoney: need }) => {
        const tier = this.#counts.renew(id);
        tier.received = rechargeMoney >= need;
        tier.update();
        return tier;
      });
  }
}
