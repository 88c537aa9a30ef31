/*
 * Works out whether an award was taken or is due from its sheet row and the player's data in
 * GameData, so it stores nothing but its templateId.
 */
import { GameConfig } from '@/conf/GameConfig';
import type { FirstRechargeTemplate } from '@/conf/shop/FirstRechargeTemplate';
import { GameData } from '@/model/meta/GameData';
import { Updater } from '@/model/meta/Updater';
import { DateUtil } from '@/utils/DateUtil';

/** One day's award of a tier of the first payments. */
export class FirstRechargeAward extends Updater {
  constructor(readonly templateId: number) {
    super();
  }

  getTemplate(): FirstRechargeTemplate {
    return GameConfig.getFirstRechargeTemplate(this.templateId)!;
  }

  getReceiveDesc(): string {
    const { day } = this.getTemplate();
    return day <= 1 ? '立即領取' : `第${day}天領取`;
  }

  get received(): boolean {
    return GameData.giftData.firstRechargeReceiveds.includes(this.templateId);
  }

  get available(): boolean {
    const { type, day } = this.getTemplate();
    const paid = GameData.profile.firstRechargeTimes[type];
    // A tier without a payment time gives nothing. The + 1 makes an offset of 0 count as day 1, so
    // an award of day 3 needs an offset of 2.
    return !!paid && !this.received && DateUtil.getOffsetOfTowDate(paid, DateUtil.now()) + 1 >= day;
  }
}
