// The largest payment of the run.

import type { MilestoneTier } from '@/model/meta/activity/MilestoneTier';
import { GameData } from '@/model/meta/GameData';
import { PaymentService } from '@/model/service/common/shop/PaymentService';
import { GameResource } from '@/utils/GameResource';
import { MilestoneView } from './MilestoneView';
import { MilestoneViewItem } from './MilestoneViewItem';
import { MilestoneViewMediator } from './MilestoneViewMediator';

const RECEIVE = ' SINGLE_RECHARGE_RECEIVE';

class SingleRechargeViewItem extends MilestoneViewItem {
  protected override readonly milestone = GameData.milestoneData.single;
  protected override readonly events = { claim: RECEIVE, go: RECEIVE };

  protected textOf({ need, available, received }: MilestoneTier, tint: string) {
    return GameResource.fill('單筆儲值{0}NT$<#n>{2}({1}/1)<#n>', need, Number(available || received), tint);
  }
}

export class SingleRechargeView extends MilestoneView {
  constructor() {
    super({
      milestone: GameData.milestoneData.single,
      row: SingleRechargeViewItem,
      mark: '寶',
      sum: '最高單筆 <#r>{0}<#n> NT$',
      time: ['<#ffffcc>{0}後結束<#n>', '{{D}天}{{h}小時}', '{h}小時'],
    });
  }
}

export class SingleRechargeViewMediator extends MilestoneViewMediator {
  protected readonly receiveEvent = RECEIVE;

  protected override goOn() {
    this.getService(PaymentService).openRecharge();
  }
}
