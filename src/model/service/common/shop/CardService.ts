/*
 * Keeps the player's two cards in step with the server and decides whether each one's entry shows
 * a dot. Answers are merged into the card of their type in GameData.cardData, and a check is then
 * queued through CallLater. The same checks run every minute and when an entry updates, because
 * time alone can make a dot due. The result goes to the feature as a tip number of 1 or 0.
 */
import { FeatureId } from '@/conf/feature/FeatureId';
import { CURRENCIES } from '@/conf/goods';
import { Service } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { Card } from '@/model/meta/shop/Card';
import { CallLater } from '@/utils/CallLater';
import { DateUtil } from '@/utils/DateUtil';
import { DAY } from '@/utils/spans';

const MONTH_TIP = 'LOCAL_MONTH_CARD_DAY_TIP';
const PRIVILEGE_TIP = 'LOCAL_PRIVILEGE_CARD_DAY_TIP';

/** How long the player is reminded of a card that has ended, or will. */
const REMINDER = 3 * DAY;

/**
 * An answer may bring only some fields of a card, but it needs the type, by which the card is
 * found.
 */
type CardRecord = Partial<Card> & { type: number };

declare module '@/core/mvc' {
  interface Answers {
    21201: CardRecord;
    21202: CardRecord;
  }
  interface Notifications {
    CARD_ACTIVE_SUCC_VIEW: undefined;
    CARD_UPGRADE_CLOSE_VIEW: undefined;
  }
}

/** The player's month card and privilege card. */
export class CardService extends Service {
  override onRegister() {
    super.onRegister();
    this.onRpc(21201, this.setActivateCard);
    this.onRpc(21202, this.setMonthCardUpdate);
  }

  override onInitialize() {
    super.onInitialize();
    GameData.itemData.getItemPack(CURRENCIES).onUpdate(this, this.checkMonthCardTip);
    for (const id of [FeatureId.MONTH_CARD, FeatureId.PRIVILEGE_CARD])
      GameData.featureData.getFeature(id).onUpdate(this, this.checkTips);
    // A card may end at any time of the day.
    DateUtil.onMinute(this, this.checkTips);
    this.checkTips();
  }

  upgradeMonthCard(): void {
    // A further tap does not count until setMonthCardUpdate has reported the answer.
    this.rpcStep('cardRO', 'upgradeMonthCard');
  }

  /** Takes today's award. */
  monthCardReceive(): void {
    this.rpcOnce('cardRO', 'monthCardReceive');
  }

  checkMonthCardTip(): void {
    CallLater.add(this, this.doCheckMonthCardTip);
  }

  checkPrivilegeCardTip(): void {
    CallLater.add(this, this.doCheckPrivilegeCardTip);
  }

  private checkTips() {
    this.checkPrivilegeCardTip();
    this.checkMonthCardTip();
  }

  private doCheckMonthCardTip() {
    // While the entry is closed, its tip number is left as it was.
    if (!GameData.featureData.isFeatureOpen(FeatureId.MONTH_CARD)) return;
    const card = GameData.cardData.cardMap[Card.MONTH];
    // A running card is due until today's award is taken. Otherwise the dot is only a reminder,
    // which needs both a local tip time that allows it and a date within the reminder span.
    const isDue = card.isActivate()
      ? !DateUtil.isToday(card.receiveTime)
      : GameData.checkLocalTipTime(MONTH_TIP) && DateUtil.now() <= this.getReminderEnd(card);
    GameData.featureData.getFeature(FeatureId.MONTH_CARD).setTipNum(isDue ? 1 : 0);
  }

  /** After the end of the last card; for who never had one, after it could first be bought. */
  private getReminderEnd(card: Card): number {
    // A level above 0 tells that there has been a card. If it ended at noon on the 10th, the
    // reminder lasts until noon on the 13th.
    return (card.level > 0 ? card.getEndTime() : GameData.profile.commonData.monthOpenTime) + REMINDER;
  }

  private doCheckPrivilegeCardTip() {
    if (!GameData.featureData.isFeatureOpen(FeatureId.PRIVILEGE_CARD)) return;
    const card = GameData.cardData.cardMap[Card.PRIVILEGE];
    // A card that is not active counts as ending too, with no limit on how long ago it ended. A
    // running one counts from 72 hours before its end.
    const isEnding = !card.isActivate() || card.endTime - DateUtil.now() <= REMINDER;
    const isDue = isEnding && GameData.checkLocalTipTime(PRIVILEGE_TIP);
    GameData.featureData.getFeature(FeatureId.PRIVILEGE_CARD).setTipNum(isDue ? 1 : 0);
  }

  private setActivateCard(record: CardRecord) {
    const card = GameData.cardData.cardMap[record.type];
    if (!card) return;
    card.change(record);
    // Looks at the level after the change, so a month card is announced only if the answer leaves
    // it above 0. The privilege card needs no level.
    if (card.level > 0 || card.type === Card.PRIVILEGE) this.notify('CARD_ACTIVE_SUCC_VIEW');
    this.checkTips();
  }

  private setMonthCardUpdate(record: CardRecord) {
    // An upgrade and a daily award are both answered by 21202, so both waits end here, whichever
    // was asked for.
    this.answered('upgradeMonthCard');
    this.answered('monthCardReceive');
    const card = GameData.cardData.cardMap[record.type];
    if (!card) return;
    // The screens still show the card as it was.
    if ((record.level ?? 0) > card.level) this.notify('CARD_UPGRADE_CLOSE_VIEW');
    // Must follow the comparison above: once the new level is in the card, the upgrade could no
    // longer be noticed.
    card.change(record);
    this.checkMonthCardTip();
  }
}
