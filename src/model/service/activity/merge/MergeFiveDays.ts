import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/utils/GameUtil';
import { DayEventDesk } from '../DayEventDesk';
import { REMOTE } from './events';
import { MergeGifts } from './MergeGifts';

const FEATURE = 502404;

declare module '@/core/mvc' {
  interface Answers {
    44431: null; // quests of another day have begun
    44432: number; // the pack that was bought
    44433: number; // the award for points that was taken
  }
  interface Notifications {
    MERGE_FIVE_DAYS_BUY_GIFT_SUCC: undefined;
    /** The red dot was counted anew. */
    MERGE_FIVE_DAYS_LOCAL_CHAGE: undefined;
  }
}

/** Five days of quests and packs after a merge. */
export abstract class MergeFiveDays extends MergeGifts {
  private readonly fiveDays = new DayEventDesk(this, REMOTE, GameData.profile.activityData.fiveDays);

  override onRegister() {
    super.onRegister();
    this.onRpc(44431, this.setFiveDaysQuestsRefresh);
    this.onRpc(44432, this.setFiveDaysGiftBuySucc);
    this.onRpc(44433, this.setFiveDaysAwardReceive);
  }

  override onInitialize() {
    super.onInitialize();
    GameData.itemData.getDefaultItem(this.fiveDays.event.rules.points).onUpdate(this, this.checkFiveDays);
  }

  override onUninitialize() {
    super.onUninitialize();
    GameData.itemData.getDefaultItem(this.fiveDays.event.rules.points).offUpdate(this, this.checkFiveDays);
  }

  buyFiveDaysGift(templateId: number): void {
    this.fiveDays.buy(templateId);
  }

  receivedFiveDaysAward(templateId: number): void {
    this.fiveDays.take(templateId);
  }

  checkFiveDays(): void {
    GameUtil.addCallLater(this, this.doCheckFiveDays);
  }

  protected resetMergeFiveDays() {
    this.fiveDays.reset();
    this.checkFiveDays();
  }

  private doCheckFiveDays() {
    const isReached = GameData.questsData.fiveDaysQuestsList.some((quests) => quests.isCompassable());
    GameData.featureData.getFeature(FEATURE).setTipNum(Number(isReached) + this.fiveDays.event.countDue());
    this.notify('MERGE_FIVE_DAYS_LOCAL_CHAGE');
  }

  private setFiveDaysQuestsRefresh() {
    this.notify('MERGE_FIVE_DAYS_QUESTS_HAND');
    this.checkFiveDays();
  }

  private setFiveDaysGiftBuySucc(templateId: number) {
    this.fiveDays.onBought(templateId);
    this.checkFiveDays();
    this.notify('MERGE_FIVE_DAYS_BUY_GIFT_SUCC');
  }

  private setFiveDaysAwardReceive(templateId: number) {
    this.fiveDays.onTaken(templateId);
    this.checkFiveDays();
  }
}
