import { ActivityId } from '@/conf/activity/ActivityId';
import { GameConfig } from '@/conf/GameConfig';
import { AwardResultView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { DailyService } from '../DailyService';
import { REMOTE } from './openActivity';

const FEATURE = 24001;
/** The two tiers. */
export const [CLASSIC, HONOUR] = [8101, 8102];
const TIP_KEY = 'LOCAL_BANK_ACTIVITY';

declare module '@/core/mvc' {
  interface Answers {
    21901: { bankId: number; bankTime: number }; // 0: the bank sells again
    21902: number; // the day whose award was taken
  }
}

/** The bank: one of two tiers is bought and pays day by day, also after its activity has ended. */
export class BankService extends DailyService {
  private readonly record = GameData.profile.activityData.bank;

  override onRegister() {
    super.onRegister();
    this.onRpc(21901, this.setBankGift);
    this.onRpc(21902, this.setBankReceive);
    this.onActivity(ActivityId.BANK, { start: this.renew });
  }

  bankReceiveAward(templateId: number): void {
    this.rpcOnce(REMOTE, 'bankReceiveAward', [templateId]);
  }

  protected override dependsOn() {
    return [GameData.featureData.getFeature(FEATURE)];
  }

  /** Another run sells it again to whoever has got everything from it. */
  private renew() {
    if (this.record.bankGiftList.every(({ received }) => received))
      this.record.setData({ bankId: 0, bankTime: 0, bankReceiveIds: [] });
    this.onDaily();
  }

  /** A day has passed, or the player has bought or taken something. */
  protected override onDaily() {
    this.record.updateBankGiftList();
    this.record.update();
    this.checkTip();
  }

  private setBankGift({ bankId, bankTime }: { bankId: number; bankTime: number }) {
    this.record.setData({ bankId, bankTime, bankReceiveIds: [] });
    GameData.featureData.openFeatureList(FEATURE);
    this.onDaily();
  }

  private setBankReceive(templateId: number) {
    this.answered('bankReceiveAward', templateId);
    this.record.bankReceiveIds = [...this.record.bankReceiveIds, templateId];
    this.onDaily();
    const template = GameConfig.getBankTemplate(templateId);
    const awardList = this.record.bankId === CLASSIC ? template?.firstAwards : template?.twoAwards;
    AwardResultView.alert({ awardList: awardList ?? [] });
  }

  protected countTip() {
    const { featureData, activityData } = GameData;
    const { bankGiftList } = this.record;
    if (!featureData.isFeatureOpen(FEATURE)) return;
    const feature = featureData.getFeature(FEATURE);
    if (this.record.isBuyBankGift()) {
      feature.setTipNum(Number(bankGiftList.some(({ available, received }) => available && !received)));
      if (bankGiftList.every(({ received }) => received)) featureData.openFeatureList(FEATURE);
    } else if (activityData.isActivityRunning(ActivityId.BANK)) {
      feature.setTipNum(Number(GameData.checkLocalTipTime(TIP_KEY)));
    }
  }
}
