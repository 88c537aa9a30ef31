import { ContinuousRechargeTemplate } from '@/conf/activity/ContinuousRechargeTemplate';
import { GameConfig } from '@/conf/GameConfig';
import type { Answers } from '@/core/mvc';
import { AwardResultView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { DailyService, REMOTE } from '../DailyService';

const FEATURE = 1010104;

declare module '@/core/mvc' {
  interface Answers {
    46212: number; // the award that was taken
    46213: { continuousStage: number; continuousDay?: number; continuousAwards?: number[] };
  }
}

/** Awards for paying on days in a row. */
export class ContinuousRechargeService extends DailyService {
  private readonly record = GameData.profile.activityData.continuousRecharge;

  override onRegister() {
    super.onRegister();
    this.onRpc(46212, this.setContinuousRechargeReceive);
    this.onRpc(46213, this.setContinuousRecharge);
  }

  onConTinuOusRechargeReceive(templateId: number): void {
    this.rpcOnce(REMOTE, 'onConTinuOusRechargeReceive', [templateId]);
  }

  protected countTip() {
    const { featureData } = GameData;
    if (!featureData.isFeatureOpen(FEATURE)) return;
    const { continuousStage, continuousDay, continuousAwards } = this.record;
    const reached = Math.min(continuousDay, ContinuousRechargeTemplate.getTemplateByStage(continuousStage).length);
    featureData.getFeature(FEATURE).setTipNum(+(continuousAwards.length < reached));
  }

  /** A day was counted, or the next set of awards has begun. */
  private setContinuousRecharge(days: Answers[46213]) {
    this.record.change({ continuousDay: 0, continuousAwards: [], ...days });
    this.checkTip();
  }

  private setContinuousRechargeReceive(templateId: number) {
    this.answered('onConTinuOusRechargeReceive', templateId);
    const template = GameConfig.getContinuousRechargeTemplate(templateId);
    if (template) AwardResultView.alert({ awardList: template.getAwardList() });
    this.record.continuousAwards = [...this.record.continuousAwards, templateId];
    this.record.update();
    this.checkTip();
    GameData.featureData.openFeatureList();
  }
}
