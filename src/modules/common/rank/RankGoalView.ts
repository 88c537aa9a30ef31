import type { Named } from '@/component/layout';
import { GameConfig } from '@/conf/GameConfig';
import type { RankTypeData } from '@/model/meta/rank/RankTypeData';
import { follow } from '@/model/meta/Updater';
import { AbstractPopup } from '@/view';
import type layout from './RankGoalView.layout';
import { RankGoalViewItem } from './RankGoalViewItem';

export interface RankGoalView extends Named<typeof layout> {}

/** What the best of the server have reached by one kind of rank, and the awards for it. */
export class RankGoalView extends AbstractPopup {
  private data: RankTypeData | null = null;
  private isFilled = false;

  constructor(
    readonly type: number,
    easing = true,
  ) {
    super(easing);
  }

  override createChildren(): void {
    super.createChildren();
    this.typeLabel.text = `${GameConfig.getRankTemplate(this.type)?.title ?? ''}獎勵`;
    this.goalList.itemRender = RankGoalViewItem;
  }

  bindData(data: RankTypeData | null): void {
    this.data = data;
    follow(this, data, this.draw);
  }

  /** What was taken stands first; the list shows the last of it and what follows. */
  private draw(): void {
    const { goalList } = this;
    const { rankGoalList } = this.data!;
    rankGoalList.sort((a, b) => +b.isReceived() - +a.isReceived() || a.templateId - b.templateId);
    goalList.array = [...rankGoalList];
    this.nothingView.visible = !rankGoalList.length;
    const index = Math.max(0, rankGoalList.filter((goal) => goal.isReceived()).length - 1);
    if (this.isFilled) goalList.tweenTo(index);
    else goalList.scrollTo(index);
    this.isFilled = true;
  }
}
