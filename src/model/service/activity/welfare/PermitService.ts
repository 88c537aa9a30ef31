import { GameConfig } from '@/conf/GameConfig';
import { MONEY_SHOP } from '@/conf/goods';
import { AwardItem } from '@/conf/item/AwardItem';
import { AwardResultView } from '@/core/ui';
import type { PermitGoalRecord } from '@/model/meta/activity/Permit';
import { GameData } from '@/model/meta/GameData';
import type { ShopItemRecord } from '@/model/meta/shop/ShopItem';
import { DailyService, REMOTE } from '../DailyService';

interface PermitGoals {
  permitType: number;
  permitGoalVOList: PermitGoalRecord[];
}

interface PermitGoalsTaken {
  permitId: number;
  permitGoalVOList: PermitGoalRecord[];
}

declare module '@/core/mvc' {
  interface Answers {
    46501: PermitGoals;
    46502: PermitGoalsTaken;
    46503: ShopItemRecord; // a permit was bought
    46504: PermitGoalRecord[]; // goals that have been met
  }
  interface Notifications {
    PERMIT_OPEN_REFRESH: undefined;
  }
}

/** Permits, whose goals bring awards. */
export class PermitService extends DailyService {
  override onRegister() {
    super.onRegister();
    this.onRpc(46501, this.setPermitGoalList);
    this.onRpc(46502, this.setPermitGoalUpdate);
    this.onRpc(46503, this.setPermitType);
    this.onRpc(46504, this.setPermitGoalFinish);
  }

  override onInitialize() {
    super.onInitialize();
    for (const { id } of GameConfig.getSheetList('permitType', 'id')) this.getPermitGoalList(id);
  }

  getPermitGoalList(permitType: number): void {
    this.rpc(REMOTE, 'getPermitGoalList', [permitType]);
  }

  /** Takes what waits at all met goals of the stage. */
  receivePermitGoal(goalId: number): void {
    const permitId = GameConfig.getPermitGoalTemplate(goalId)?.permitId;
    this.rpcOnce(REMOTE, 'receivePermitGoal', [goalId], permitId);
  }

  protected countTip() {
    const { featureData, permitData } = GameData;
    for (const { id, featureId } of GameConfig.getSheetList('permitType', 'id')) {
      const due = permitData.getPermitsOfType(id).reduce((sum, { tipNum }) => sum + tipNum, 0);
      featureData.getFeature(featureId).setTipNum(due);
    }
  }

  private setPermitGoalList(answer: PermitGoals) {
    for (const permit of GameData.permitData.getPermitsOfType(answer.permitType)) permit.setData(answer);
    this.notify('PERMIT_OPEN_REFRESH');
    this.checkTip();
  }

  private setPermitGoalUpdate({ permitId, permitGoalVOList }: PermitGoalsTaken) {
    this.answered('receivePermitGoal', permitId);
    const permit = GameData.permitData.permitTypeMap[permitId];
    if (!permit) return;
    const awards = permitGoalVOList.flatMap(({ templateId }) => {
      const goal = permit.permitGoalMap[templateId];
      if (!goal) return [];
      const { normalAward, payAwards } = goal.getTemplate();
      const free = goal.freeReceived || !normalAward ? [] : [normalAward];
      return [...free, ...(permit.isBuy() && !goal.payReceived ? payAwards : [])];
    });
    permit.setData({ permitGoalVOList });
    if (awards.length) AwardResultView.alert({ awardList: AwardItem.generate(awards, true) });
    this.checkTip();
  }

  private setPermitType(record: ShopItemRecord) {
    const item = GameData.shopData.getShop(MONEY_SHOP)?.itemMap[record.templateId];
    item?.change(record);
    const permit = GameData.permitData.getPermitTypeByShopItemId(record.templateId);
    permit?.checkTipNum();
    permit?.update();
    for (const goal of permit?.permitGoalList ?? []) goal.update();
    this.checkTip();
  }

  private setPermitGoalFinish(records: PermitGoalRecord[]) {
    for (const record of records) {
      const permitId = GameConfig.getPermitGoalTemplate(record.templateId)?.permitId ?? 0;
      GameData.permitData.permitTypeMap[permitId]?.setData({ permitGoalVOList: [record] });
    }
    this.checkTip();
  }
}
