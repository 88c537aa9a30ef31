import { ItemView_70_64 } from '@/component/item/sizes';
import type { Named } from '@/component/layout';
import { Dispatcher, View } from '@/engine';
import type { RankGoalData } from '@/model/meta/rank/RankGoalData';
import type layout from './RankGoalViewItem.layout';

export interface RankGoalViewItem extends Named<typeof layout> {}

/** A goal of the server and its award. */
export class RankGoalViewItem extends View {
  /** With the goal's id. */
  static readonly RANK_GOAL_VIEW_ITEM = 'RANK_GOAL_VIEW_ITEM';

  constructor() {
    super();
    this.createView('RankGoalViewItem');
    this.awardList.itemRender = ItemView_70_64;
    this.receiveBtn.on('click', null, () =>
      Dispatcher.dispatch(this, RankGoalViewItem.RANK_GOAL_VIEW_ITEM, this.dataSource?.templateId),
    );
  }

  override get dataSource(): RankGoalData | null {
    return super.dataSource;
  }

  override set dataSource(goal: RankGoalData | null) {
    super.dataSource = goal;
    if (!goal) return;
    const { desc, awards } = goal.getTemplate();
    this.descLabel.text = desc;
    this.awardList.array = awards;
    this.receiveBtn.visible = goal.isDue;
    this.stateLabel.visible = !goal.isDue;
    this.stateLabel.text = goal.isReceived() ? '已領取' : '未達成';
  }
}
