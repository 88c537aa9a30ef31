/*
 * Keeps the player's exchanges of tower vouchers in step with the server. The two public methods
 * send a request and change nothing themselves; the record in the profile changes when an answer
 * arrives. The handlers write that answer to the shared record, update it and end in checkTip, so
 * that the dot on the feature follows. The record's list has to be built before the handlers and
 * the count can go through it, which is why it is made on initialising and again on a reset.
 */
import { ActivityId } from '@/conf/activity/ActivityId';
import { GameConfig } from '@/conf/GameConfig';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import { DailyService } from '../DailyService';
import { REMOTE } from './openActivity';

const FEATURE = 5019;

declare module '@/core/mvc' {
  interface Answers {
    30081: { templateId: number; times: number };
    30082: number[] | null; // the exchanges that the player is reminded of
    30083: null; // all begin anew
  }
}

/** The exchange of tower vouchers. */
export class TowerExchangeService extends DailyService {
  private readonly record = GameData.profile.activityData.towerExchanges;

  override onRegister() {
    super.onRegister();
    this.onRpc(30081, this.setTowerExchangeList);
    this.onRpc(30082, this.setTowerExchangeRemindList);
    this.onRpc(30083, this.reset);
    // The end of the activity clears the record just as answer 30083 does, so reset has to work
    // without arguments.
    this.onActivity(ActivityId.TOWER_EXCHANGE, { stop: this.reset });
  }

  override onInitialize() {
    // The list comes first, so that it is already there for whatever the base class does on
    // initialising.
    this.record.initTowerExchangeList();
    super.onInitialize();
  }

  /** Vouchers that are missing are made up for with jade. */
  towerExchange(templateId: number): void {
    // The id sent here is the key by which setTowerExchangeList later marks the request as
    // answered.
    this.rpcOnce(REMOTE, 'towerExchange', [templateId]);
  }

  remindTowerExchange(templateId: number, remind: boolean): void {
    // Sends the wished state rather than a toggle, so that the answer can be compared with it.
    this.rpcLast(REMOTE, 'remindTowerExchange', [templateId, remind]);
  }

  /** On what the exchanges cost. */
  protected override dependsOn() {
    // Several exchanges may cost the same item, so the ids pass through a Set and the item is
    // named once.
    const costs = GameConfig.getSheetList('towerExchange', 'id').flatMap(({ consumeItems }) => consumeItems);
    return [...new Set(costs.map(({ id }) => id))].map((id) => GameData.itemData.getDefaultItem(id));
  }

  protected countTip() {
    if (!GameData.activityData.isActivityRunning(ActivityId.TOWER_EXCHANGE)) return;
    // An exchange counts if the player wants the reminder, has not finished it and can pay for it.
    // With the reminder on and no vouchers the number is 0; once there are enough it is 1.
    const due = this.record.towerExchangeList.filter(
      (one) => one.remind && !one.isFinish && GameUtil.checkItemConsumeList(one.getTemplate()?.consumeItems ?? []),
    );
    GameData.featureData.getFeature(FEATURE).setTipNum(due.length);
  }

  private reset() {
    // The stored times and reminders are emptied before the list is built again, and listeners are
    // told last, when both agree.
    this.record.setData({ towerExchangeTimes: {}, towerExchangeReminds: [] });
    this.record.initTowerExchangeList();
    this.record.update();
    this.checkTip();
  }

  private setTowerExchangeList({ templateId, times }: { templateId: number; times: number }) {
    this.answered('towerExchange', templateId);
    const exchange = this.record.towerExchangeMap[templateId];
    // The answer holds the new total, so it replaces the old one and the same answer twice does no
    // harm. An id that is not in the map is passed over.
    if (exchange) exchange.exchangeTimes = times;
    for (const one of this.record.towerExchangeList) one.update();
    this.record.update();
    this.checkTip();
  }

  private setTowerExchangeRemindList(ids: number[] | null) {
    // A request is settled when the list agrees with its wish: [1, true] needs 1 in the list, [1,
    // false] needs it absent. Null counts as an empty list, so it settles wishes to switch off.
    this.answeredUpTo('remindTowerExchange', ([id, wish]) => !!ids?.includes(id as number) === wish);
    for (const exchange of this.record.towerExchangeList) {
      // The answer is the whole list, so an exchange that is not in it loses its reminder.
      exchange.remind = !!ids?.includes(exchange.templateId);
      exchange.update();
    }
    this.checkTip();
  }
}
