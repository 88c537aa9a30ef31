// The days of the run on which the player has come.
import type { MilestoneTier } from '@/model/meta/activity/MilestoneTier';
import { GameData } from '@/model/meta/GameData';
import { GameResource } from '@/utils/GameResource';
import { MilestoneView } from './MilestoneView';
import { MilestoneViewItem } from './MilestoneViewItem';
import { MilestoneViewMediator } from './MilestoneViewMediator';

const RECEIVE = 'TOTAL_LOGIN_RECEIVE';

class TotalLoginViewItem extends MilestoneViewItem {
  protected override readonly milestone = GameData.milestoneData.login;
  protected override readonly events = { claim: RECEIVE };
  protected override readonly unreached = 'locked';

  protected textOf({ need }: MilestoneTier, tint: string) {
    return GameResource.fill('累計登入{0}天可解鎖獎勵<#n>{2}({1}/{0})<#n>', need, this.milestone.progress, tint);
  }
}

export class TotalLoginView extends MilestoneView {
  constructor() {
    super({
      milestone: GameData.milestoneData.login,
      row: TotalLoginViewItem,
      mark: '勤',
      sum: '已登入 <#r>{0}<#n> 天',
      time: ['<#ffffcc>活動將於{0}後結束<#n>', '{D}天', '{h}小時'],
    });
  }
}

export class TotalLoginViewMediator extends MilestoneViewMediator {
  protected readonly receiveEvent = RECEIVE;
}
