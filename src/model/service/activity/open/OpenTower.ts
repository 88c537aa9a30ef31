/*
 * Handles exchanges of tower vouchers and the reminders that the player sets for them. The
 * exchange list in profile.activityData is built on start, and the server's answers then change
 * its times and reminders in place. The red dot counts reminded exchanges that can be paid for
 * now, and is put off with addCallLater whenever vouchers, times or reminders change.
 */
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/utils/GameUtil';
import { OpenSwop, REMOTE } from './OpenSwop';

const ACTIVITY = 3021;
const FEATURE = 5019;

declare module '@/core/mvc' {
  interface Answers {
    30081: { templateId: number; times: number };
    30082: number[] | null; // the exchanges that the player is reminded of
    30083: null; // all begin anew
  }
}

/** The exchange of tower vouchers. */
export abstract class OpenTower extends OpenSwop {
  override onRegister() {
    super.onRegister();
    this.onRpc(30081, this.setTowerExchangeList);
    this.onRpc(30082, this.setTowerExchangeRemindList);
    this.onRpc(30083, this.resetTowerExchange);
  }

  override onInitialize() {
    super.onInitialize();
    GameData.profile.activityData.initTowerExchangeList();
  }

  /** Vouchers that are missing are made up for with jade. */
  towerExchange(templateId: number): void {
    this.rpcOnce(REMOTE, 'towerExchange', [templateId]);
  }

  remindTowerExchange(templateId: number, remind: boolean): void {
    this.rpcOnce(REMOTE, 'remindTowerExchange', [templateId, remind]);
  }

  checkTowerExchange(): void {
    GameUtil.addCallLater(this, this.doCheckTowerExchange);
  }

  /** Vouchers came or went. */
  onExchangeItemUpdate(): void {
    this.checkTowerExchange();
  }

  /** The exchange is over. */
  resetTowerExchange(): void {
    const { activityData: record } = GameData.profile;
    Object.assign(record, { towerExchangeTimes: {}, towerExchangeReminds: [] });
    // The list is set up again after times and reminders are emptied, so that it starts from the
    // cleared record.
    record.initTowerExchangeList();
    record.update();
    this.checkTowerExchange();
  }

  private setTowerExchangeList({ templateId, times }: { templateId: number; times: number }) {
    this.answered('towerExchange', templateId);
    const { activityData: record } = GameData.profile;
    const exchange = record.towerExchangeMap[templateId];
    // The server sends the total, which replaces the old number and isn't added to it. An unknown
    // id changes no times, but the refresh below still runs.
    if (exchange) exchange.exchangeTimes = times;
    for (const one of record.towerExchangeList) one.update();
    record.update();
    this.checkTowerExchange();
  }

  /**
   * The ids are the full set of reminders: an exchange that isn't among them is switched off, and
   * null switches off all of them.
   */
  private setTowerExchangeRemindList(ids: number[] | null) {
    for (const exchange of GameData.profile.activityData.towerExchangeList) {
      // The answer doesn't name the exchange that was asked for, and one just switched off is
      // simply absent. So the call is marked as answered for each exchange in the list.
      this.answered('remindTowerExchange', exchange.templateId);
      exchange.remind = !!ids?.includes(exchange.templateId);
      exchange.update();
    }
    this.checkTowerExchange();
  }

  private doCheckTowerExchange() {
    if (!GameData.activityData.isActivityRunning(ACTIVITY)) return;
    // Of three reminded exchanges, one finished and one too dear, the dot shows 1. A missing
    // template gives an empty cost list.
    const due = GameData.profile.activityData.towerExchangeList.filter(
      (one) => one.remind && !one.isFinish && GameUtil.checkItemConsumeList(one.getTemplate()?.consumeItems ?? []),
    );
    GameData.featureData.getFeature(FEATURE).setTipNum(due.length);
  }
}
