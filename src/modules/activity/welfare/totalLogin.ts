// The days of the run on which the player has come.
import type { MilestoneTier } from '@/model/meta/activity/MilestoneTier';
import { milestones } from '@/model/meta/activity/milestones';
import { GameData } from '@/model/meta/GameData';
import { GameResource } from '@/utils/GameResource';
import { MilestoneView } from './MilestoneView';
import { MilestoneViewItem } from './MilestoneViewItem';
import { MilestoneViewMediator } from './MilestoneViewMediator';

const RECEIVE = 'TOTAL_LOGIN_RECEIVE';

class TotalLoginViewItem extends MilestoneViewItem {
  protected override readonly events = { claim: RECEIVE };
  protected override readonly unreached = 'locked';

  protected textOf({ need }: MilestoneTier, tint: string) {
    const { totalLoginDay } = GameData.profile.activityData;
    return GameResource.getResource('累計登入{0}天可解鎖獎勵<#n>{2}({1}/{0})<#n>', need, totalLoginDay, tint);
  }
}

export class TotalLoginView extends MilestoneView {
  constructor() {
    super({
      milestone: milestones.totalLogin,
      row: TotalLoginViewItem,
      mark: '勤',
      sum: '已登入 <#r>{0}<#n> 天',
      time: ['<#ffffcc>活動將於{0}後結束<#n>', '{D}天', '{h}小時'],
    });
  }
}

export class TotalLoginViewMediator extends MilestoneViewMediator {
  protected readonly receiveEvent = RECEIVE;

  protected askForList() {
    this.service.getTotalLoginList();
  }

  protected receive(templateId: number) {
    this.service.receiveTotalLogin(templateId);
  }
}
