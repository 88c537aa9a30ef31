import { ActivityId } from '@/conf/activity/ActivityId';
import { GameConfig } from '@/conf/GameConfig';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/utils/GameUtil';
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
  override onRegister() {
    super.onRegister();
    this.onRpc(30081, this.setTowerExchangeList);
    this.onRpc(30082, this.setTowerExchangeRemindList);
    this.onRpc(30083, this.reset);
    this.onActivity(ActivityId.TOWER_EXCHANGE, { stop: this.reset });
  }

  override onInitialize() {
    GameData.profile.activityData.initTowerExchangeList();
    super.onInitialize();
  }

  /** Vouchers that are missing are made up for with jade. */
  towerExchange(templateId: number): void {
    this.rpcOnce(REMOTE, 'towerExchange', [templateId]);
  }

  remindTowerExchange(templateId: number, remind: boolean): void {
    this.rpcOnce(REMOTE, 'remindTowerExchange', [templateId, remind]);
  }

  /** On what the exchanges cost. */
  protected override dependsOn() {
    const costs = GameConfig.getSheetList('towerExchange', 'id').flatMap(({ consumeItems }) => consumeItems);
    return [...new Set(costs.map(({ id }) => id))].map((id) => GameData.itemData.getDefaultItem(id));
  }

  protected countTip() {
    if (!GameData.activityData.isActivityRunning(ActivityId.TOWER_EXCHANGE)) return;
    const due = GameData.profile.activityData.towerExchangeList.filter(
      (one) => one.remind && !one.isFinish && GameUtil.checkItemConsumeList(one.getTemplate()?.consumeItems ?? []),
    );
    GameData.featureData.getFeature(FEATURE).setTipNum(due.length);
  }

  private reset() {
    const { activityData: record } = GameData.profile;
    Object.assign(record, { towerExchangeTimes: {}, towerExchangeReminds: [] });
    record.initTowerExchangeList();
    record.update();
    this.checkTip();
  }

  private setTowerExchangeList({ templateId, times }: { templateId: number; times: number }) {
    this.answered('towerExchange', templateId);
    const { activityData: record } = GameData.profile;
    const exchange = record.towerExchangeMap[templateId];
    if (exchange) exchange.exchangeTimes = times;
    for (const one of record.towerExchangeList) one.update();
    record.update();
    this.checkTip();
  }

  private setTowerExchangeRemindList(ids: number[] | null) {
    for (const exchange of GameData.profile.activityData.towerExchangeList) {
      this.answered('remindTowerExchange', exchange.templateId);
      exchange.remind = !!ids?.includes(exchange.templateId);
      exchange.update();
    }
    this.checkTip();
  }
}
