import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import type { AwardItem } from '@/conf/item/AwardItem';
import { GameData } from '@/model/meta/GameData';
import { Updater } from '@/model/meta/Updater';
import { DateUtil } from '@/utils/DateUtil';

/** An award for a sum of payments. */
export class LimitTotalRechargeStage {
  constructor(
    readonly templateId: number,
    readonly needMoney: number,
    readonly awards: AwardItem[],
  ) {}

  get isReceived(): boolean {
    return GameData.giftData.limitTotalRechargeReceiveds.includes(this.templateId);
  }

  get canReceive(): boolean {
    return !this.isReceived && GameData.giftData.limitTotalRechargeMoney >= this.needMoney;
  }
}

/** The offer after the first payment: awards for what all payments add up to, and one for each day. */
export class LimitTotalRecharge extends Updater {
  readonly receivedArray = GameConfig.getSheetList('limitTotalRecharge', 'needMoney').map(
    ({ id, needMoney, awardItems }) => new LimitTotalRechargeStage(id, needMoney, awardItems),
  );

  get rechargeMoney(): number {
    return GameData.giftData.limitTotalRechargeMoney;
  }

  /** The next stage to reach; the last one when all are. */
  get nextTemplate(): LimitTotalRechargeStage | null {
    const { receivedArray: stages, rechargeMoney } = this;
    return stages.find(({ needMoney }) => needMoney > rechargeMoney) ?? stages.at(-1) ?? null;
  }

  get canReceiveDailyAward(): boolean {
    return !DateUtil.isToday(GameData.giftData.limitTotalRechargeDailyTime);
  }

  checkRedTip(): void {
    const due = this.receivedArray.filter(({ canReceive }) => canReceive).length;
    GameData.featureData.getFeature(FeatureId.LIMIT_RECHARGE).setTipNum(due + Number(this.canReceiveDailyAward));
  }
}
