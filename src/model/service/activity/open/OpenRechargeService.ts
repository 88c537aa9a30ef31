/*
 * Lets the player take awards whose price today's payments have reached, and counts them for the
 * red dot. The taken ids live in profile.activityData and are extended when the server answers;
 * the end of the activity empties them. The dot is counted anew when today's sum changes, when the
 * activity starts and after an award is taken.
 */
import { ActivityId } from '@/conf/activity/ActivityId';
import { OpenRechargeTemplate } from '@/conf/activity/OpenRechargeTemplate';
import { GameConfig } from '@/conf/GameConfig';
import { AwardResultView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { DailyService } from '../DailyService';
import { REMOTE } from './openActivity';

const FEATURE = 5015;
const TIP_KEY = 'LOCAL_OPEN_RECHARGE';

declare module '@/core/mvc' {
  interface Answers {
    21701: number; // the award that was taken
  }
}

/** Awards for what is paid on each day of the opening weeks. */
export class OpenRechargeService extends DailyService {
  override onRegister() {
    super.onRegister();
    this.onRpc(21701, this.setOpenRechargeReceive);
    this.onNotify('TODAY_RECHARGE_UPDATE', this.checkTip);
    this.onActivity(ActivityId.OPEN_RECHARGE, { start: this.checkTip, stop: this.reset });
  }

  receiveOpenRecharge(templateId: number): void {
    const { openRechargeReceived, todayRecharge } = GameData.profile.activityData;
    const template = GameConfig.getOpenRechargeTemplate(templateId);
    // An unknown or taken award, or one that costs more than was paid today, is not asked for.
    // Paying exactly needMoney is enough.
    if (!template || openRechargeReceived.includes(templateId) || todayRecharge < template.needMoney) return;
    this.rpcOnce(REMOTE, 'receiveOpenRecharge', [templateId]);
  }

  private reset() {
    GameData.profile.activityData.openRechargeReceived = [];
    GameData.profile.activityData.update();
  }

  private setOpenRechargeReceive(templateId: number) {
    this.answered('receiveOpenRecharge', templateId);
    const { activityData: record } = GameData.profile;
    // The id is stored before checkTip, or the award just taken would still count as due.
    record.openRechargeReceived = [...record.openRechargeReceived, templateId];
    record.update();
    this.checkTip();
    AwardResultView.alert({ awardList: GameConfig.getOpenRechargeTemplate(templateId)?.awards ?? [] });
  }

  protected countTip() {
    const activity = GameData.activityData.getActivity(ActivityId.OPEN_RECHARGE);
    // Outside the activity the dot is left as it is.
    if (!activity?.isRunning()) return;
    const { openRechargeReceived, todayRecharge } = GameData.profile.activityData;
    // Awards are looked up for the activity's current day, so those of other days don't count,
    // even if today's sum would reach them.
    const due = OpenRechargeTemplate.getTemplatesByActivityDay(activity.getPassDay()).filter(
      ({ id, needMoney }) => !openRechargeReceived.includes(id) && needMoney <= todayRecharge,
    );
    const news = Number(GameData.checkLocalTipTime(TIP_KEY));
    // Two due awards and a local tip that is still to be shown give 3; with nothing due, the local
    // tip alone gives 1.
    GameData.featureData.getFeature(FEATURE).setTipNum(due.length + news);
  }
}
