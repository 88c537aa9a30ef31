import { ActivityId } from '@/conf/activity/ActivityId';
import { FeatureId } from '@/conf/feature/FeatureId';
import { Service } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { CallLater } from '@/utils/CallLater';
import { DateUtil } from '@/utils/DateUtil';

declare module '@/core/mvc' {
  interface Answers {
    23001: number; // the milestone that was taken
    23002: number; // what was paid during its run
    23003: number; // how many cards were drawn during it
  }
  interface Notifications {
    CARRY_SWORD_UPDATE: undefined;
    LOTTERY_CARRY_TIP_REFRESH: undefined;
  }
}

/** The carry sword: awards for summoning and paying while its activity runs. */
export class CarrySwordService extends Service {
  override onRegister() {
    super.onRegister();
    this.onRpc(23001, this.setCarrySwordAward);
    this.onRpc(23002, this.updateCarrySwordRecharge);
    this.onRpc(23003, this.updateCarrySwordCount);
    this.onActivity(ActivityId.CARRY_SWORD, { start: this.resetCarrySwordAward, stop: this.resetCarrySwordAward });
    // Each stage has milestones of its own.
    this.onNotify('ACTIVITY_UPDATE', ({ data }) => data.id === ActivityId.CARRY_SWORD && this.carrySwordChanged());
  }

  override onInitialize() {
    super.onInitialize();
    GameData.featureData.on('FEATURE_UPDATE', this, this.checkCarrySwordTip);
    DateUtil.onDaily(this, this.checkCarrySwordTip);
    this.carrySwordChanged();
  }

  receiveCarrySwordAward(templateId: number): void {
    const milestone = GameData.profile.simpleData
      .getCarrySwordListByStage()
      .find((one) => one.templateId === templateId);
    if (milestone?.available) this.rpcOnce('openActivityRO', 'receiveCarrySwordAward', [templateId]);
  }

  private setCarrySwordAward(templateId: number) {
    this.answered('receiveCarrySwordAward', templateId);
    const { simpleData } = GameData.profile;
    if (simpleData.carrySwordReceiveds.includes(templateId)) return;
    simpleData.carrySwordReceiveds = [...simpleData.carrySwordReceiveds, templateId];
    this.checkCarrySwordTip();
    simpleData.update();
  }

  private updateCarrySwordRecharge(money: number) {
    GameData.profile.simpleData.carrySwordRecharge = money;
    this.carrySwordChanged();
  }

  private updateCarrySwordCount(count: number) {
    GameData.profile.simpleData.lotteryCardCount = count;
    this.carrySwordChanged();
  }

  private resetCarrySwordAward() {
    GameData.profile.simpleData.setData({ carrySwordReceiveds: [], carrySwordRecharge: 0, lotteryCardCount: 0 });
    this.carrySwordChanged();
  }

  private carrySwordChanged() {
    GameData.profile.simpleData.setCarrySwordList();
    this.checkCarrySwordTip();
    this.notify('CARRY_SWORD_UPDATE');
  }

  checkCarrySwordTip(): void {
    CallLater.add(this, this.doCheckCarrySwordTip);
  }

  private doCheckCarrySwordTip() {
    const { simpleData } = GameData.profile;
    simpleData.carrySwordTip = Number(simpleData.getCarrySwordListByStage().some(({ available }) => available));
    GameData.featureData.getFeature(FeatureId.CARRY_SWORD).setTipNum(simpleData.carrySwordTip);
    this.notify('LOTTERY_CARRY_TIP_REFRESH');
  }
}
