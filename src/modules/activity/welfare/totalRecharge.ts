// All that is paid during the run.

import type { MilestoneTier } from '@/model/meta/activity/MilestoneTier';
import { GameData } from '@/model/meta/GameData';
import { PaymentService } from '@/model/service/common/shop/PaymentService';
import { GameResource } from '@/utils/GameResource';
import { MilestoneView } from './MilestoneView';
import { MilestoneViewItem } from './MilestoneViewItem';
import { MilestoneViewMediator } from './MilestoneViewMediator';

const RECEIVE = 'TOTAL_RECHARGE_RECEIVE';

class TotalRechargeViewItem extends MilestoneViewItem {
  protected override readonly milestone = GameData.milestoneData.recharge;
  protected override readonly events = { claim: RECEIVE, go: RECEIVE };

  protected textOf({ need }: MilestoneTier, tint: string) {
    return GameResource.fill('累計儲值{0}NT$<#n>{3}({1}/{2})<#n>', need, this.milestone.progress, need, tint);
  }
}

export class TotalRechargeView extends MilestoneView {
  constructor() {
    super({
      milestone: GameData.milestoneData.recharge,
      row: TotalRechargeViewItem,
      mark: '財',
      sum: '已儲值 <#r>{0}<#n> NT$',
      time: ['剩餘時間：<#g>{0}<#n>', '{{D}天}{hh}:{mm}:{ss}', '{hh}:{mm}:{ss}'],
    });
  }
}

export class TotalRechargeViewMediator extends MilestoneViewMediator {
  protected readonly receiveEvent = RECEIVE;

  protected override goOn() {
    this.getService(PaymentService).openRecharge();
  }
}
