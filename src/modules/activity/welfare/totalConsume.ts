// All the jade that is spent during the run.
import type { MilestoneTier } from '@/model/meta/activity/MilestoneTier';
import { GameData } from '@/model/meta/GameData';
import { GameResource } from '@/utils/GameResource';
import { WarriorLotteryEnterCmd } from '../commands';
import { MilestoneView } from './MilestoneView';
import { MilestoneViewItem } from './MilestoneViewItem';
import { MilestoneViewMediator } from './MilestoneViewMediator';

const RECEIVE = 'TOTAL_CONSUME_RECEIVE';

class TotalConsumeViewItem extends MilestoneViewItem {
  protected override readonly milestone = GameData.milestoneData.consume;
  protected override readonly events = { claim: RECEIVE, go: RECEIVE };

  protected textOf({ need }: MilestoneTier, tint: string) {
    return GameResource.fill('累計消費{0}靈玉<#n>{3}({1}/{2})<#n>', need, this.milestone.progress, need, tint);
  }
}

export class TotalConsumeView extends MilestoneView {
  constructor() {
    super({
      milestone: GameData.milestoneData.consume,
      row: TotalConsumeViewItem,
      mark: '市',
      sum: '已消費 <#r>{0}<#n> 靈玉',
      time: ['剩餘時間：<#g>{0}<#n>', '{{D}天}{hh}:{mm}:{ss}', '{hh}:{mm}:{ss}'],
    });
  }
}

export class TotalConsumeViewMediator extends MilestoneViewMediator {
  protected readonly receiveEvent = RECEIVE;

  protected override goOn() {
    WarriorLotteryEnterCmd.start();
  }
}
