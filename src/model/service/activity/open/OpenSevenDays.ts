/*
 * Connects the server's messages about the seven days to a DayEventDesk, which does the buying and
 * taking. Each answer is handed to the desk or stored in the profile first, and sevenDaysChanged
 * then updates the event and has QuestsDailyService check its quests. A change in the points item
 * leads to the same refresh, so points gained elsewhere count at once.
 */
import { GameData } from '@/model/meta/GameData';
import { QuestsDailyService } from '@/model/service/common/quests/QuestsDailyService';
import { DayEventDesk } from '../DayEventDesk';
import { OpenLimitRecharge } from './OpenLimitRecharge';
import { REMOTE } from './OpenSwop';

const FEATURE = 17001;

declare module '@/core/mvc' {
  interface Answers {
    21811: number; // the kind of the seven days; 0: they are over. It comes with each new day, too
    21812: number; // the pack that was bought
    21813: number; // the award for points that was taken
  }
}

/** A new player's seven days of quests and packs. */
export abstract class OpenSevenDays extends OpenLimitRecharge {
  /**
   * The desk is built with the service, so the profile's sevenDays must exist by then.
   */
  private readonly sevenDays = new DayEventDesk(this, REMOTE, GameData.profile.activityData.sevenDays);

  override onRegister() {
    super.onRegister();
    this.onRpc(21811, this.setSevenDaysType);
    this.onRpc(21812, this.setSevenDaysGiftBuySucc);
    this.onRpc(21813, this.setSevenDaysAwardReceive);
  }

  override onInitialize() {
    super.onInitialize();
    GameData.itemData.getDefaultItem(this.sevenDays.event.rules.points).onUpdate(this, this.sevenDaysChanged);
    this.getService(QuestsDailyService).checkSevenDays();
  }

  override onUninitialize() {
    super.onUninitialize();
    // Item, owner and method must match those of onInitialize, or the listener stays behind.
    GameData.itemData.getDefaultItem(this.sevenDays.event.rules.points).offUpdate(this, this.sevenDaysChanged);
  }

  buySevenDaysGift(templateId: number): void {
    this.sevenDays.buy(templateId);
  }

  receivedSevenDaysAward(templateId: number): void {
    this.sevenDays.take(templateId);
  }

  protected sevenDaysChanged() {
    this.sevenDays.event.update();
    this.getService(QuestsDailyService).checkSevenDays();
  }

  private setSevenDaysType(type: number) {
    // The type is stored before the feature list and the event are refreshed. As this answer also
    // comes with each new day, it renews the event at the change of day, too.
    GameData.profile.activityData.sevenDaysType = type;
    GameData.featureData.openFeatureList(FEATURE);
    this.sevenDaysChanged();
  }

  private setSevenDaysGiftBuySucc(templateId: number) {
    this.sevenDays.onBought(templateId);
    this.sevenDaysChanged();
  }

  private setSevenDaysAwardReceive(templateId: number) {
    this.sevenDays.onTaken(templateId);
    this.sevenDaysChanged();
  }
}
