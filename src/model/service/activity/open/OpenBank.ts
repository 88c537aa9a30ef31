/*
 * Sends the request for a day's award and books the server's answers about the bought tier and the
 * taken days in profile.activityData. Each change runs through bankChanged, which rebuilds the
 * gift list, tells the record's listeners and puts off the red dot with addCallLater. The dot
 * depends on whether a tier is bought, and without one on whether the activity runs.
 */
import { GameConfig } from '@/conf/GameConfig';
import { AwardResultView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/utils/GameUtil';
import { OpenRecharge } from './OpenRecharge';
import { REMOTE } from './OpenSwop';

const ACTIVITY = 3015;
const FEATURE = 24001;
const CLASSIC = 8101;
const TIP_KEY = 'LOCAL_BANK_ACTIVITY';

declare module '@/core/mvc' {
  interface Answers {
    21901: { bankId: number; bankTime: number };
    21902: number; // the day whose award was taken
  }
  interface Notifications {
    BANK_GIFT_ACTIVE_SUCC: undefined;
  }
}

/** The bank: one of two tiers is bought and pays day by day, also after its activity has ended. */
export abstract class OpenBank extends OpenRecharge {
  override onRegister() {
    super.onRegister();
    this.onRpc(21901, this.setBankGift);
    this.onRpc(21902, this.setBankReceive);
  }

  override onInitialize() {
    super.onInitialize();
    // The list is built before the listener is added, since the dot is counted from it.
    GameData.profile.activityData.updateBankGiftList();
    GameData.featureData.getFeature(FEATURE).onUpdate(this, this.checkBankTip);
  }

  override onUninitialize() {
    super.onUninitialize();
    // The same owner and method as in onInitialize are needed to take the listener off again.
    GameData.featureData.getFeature(FEATURE).offUpdate(this, this.checkBankTip);
  }

  bankReceiveAward(templateId: number): void {
    this.rpcOnce(REMOTE, 'bankReceiveAward', [templateId]);
  }

  checkBankTip(): void {
    GameUtil.addCallLater(this, this.doCheckBankTip);
  }

  /** Another run sells it again to whoever has got everything from it. */
  protected renewBank() {
    const { activityData: record } = GameData.profile;
    // With one day still untaken the purchase survives the new run. On an empty list every() is
    // true, so the record is cleared then, too.
    if (record.bankGiftList.every(({ received }) => received))
      record.setData({ bankId: 0, bankTime: 0, bankReceiveIds: [] });
    this.bankChanged();
  }

  /** A day has passed, or the player has bought or taken something. */
  protected bankChanged() {
    const { activityData: record } = GameData.profile;
    // The list comes before update(), so that listeners find the rebuilt one.
    record.updateBankGiftList();
    record.update();
    this.checkBankTip();
  }

  private setBankGift({ bankId, bankTime }: { bankId: number; bankTime: number }) {
    // A purchase starts with no day taken, whatever the last tier had left.
    GameData.profile.activityData.setData({ bankId, bankTime, bankReceiveIds: [] });
    GameData.featureData.openFeatureList(FEATURE);
    this.bankChanged();
    this.notify('BANK_GIFT_ACTIVE_SUCC');
  }

  private setBankReceive(templateId: number) {
    this.answered('bankReceiveAward', templateId);
    const { activityData: record } = GameData.profile;
    // The day joins the record before bankChanged rebuilds the list from it.
    record.bankReceiveIds = [...record.bankReceiveIds, templateId];
    this.bankChanged();
    const template = GameConfig.getBankTemplate(templateId);
    // A bankId other than CLASSIC gets twoAwards; an unknown template shows an empty list.
    const awardList = record.bankId === CLASSIC ? template?.firstAwards : template?.twoAwards;
    AwardResultView.alert({ awardList: awardList ?? [] });
  }

  /**
   * If nothing is bought and the activity isn't running, the dot keeps its last value.
   */
  private doCheckBankTip() {
    const { featureData, activityData, profile } = GameData;
    const { bankGiftList } = profile.activityData;
    if (!featureData.isFeatureOpen(FEATURE)) return;
    const feature = featureData.getFeature(FEATURE);
    if (profile.activityData.isBuyBankGift()) {
      // The dot is 0 or 1 and no count: with three days available and one taken it shows 1, not 2.
      feature.setTipNum(Number(bankGiftList.some(({ available, received }) => available && !received)));
      if (bankGiftList.every(({ received }) => received)) featureData.openFeatureList(FEATURE);
    } else if (activityData.isActivityRunning(ACTIVITY)) {
      feature.setTipNum(Number(GameData.checkLocalTipTime(TIP_KEY)));
    }
  }
}
