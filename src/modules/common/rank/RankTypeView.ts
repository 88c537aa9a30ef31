import { RankPage, showRedDot } from '@/component';
import type { Named } from '@/component/layout';
import { GameConfig } from '@/conf/GameConfig';
import type { RankData } from '@/model/meta/rank/RankData';
import { follow } from '@/model/meta/Updater';
import { AbstractPopup } from '@/view';
import type layout from './RankTypeView.layout';
import { describePlayer, RankTypeViewItem } from './RankTypeViewItem';

export interface RankTypeView extends Named<typeof layout> {}

/** One rank list: the three best, the others, and the player's own place. */
export class RankTypeView extends AbstractPopup {
  readonly page = new RankPage({ row: RankTypeViewItem, height: 1060, podium: true, empty: '暫無更多排名' });
  private data: RankData | null = null;

  constructor(
    readonly type: number,
    easing = true,
  ) {
    super(easing);
  }

  override createChildren(): void {
    super.createChildren();
    this.titleLabel.text = GameConfig.getRankTemplate(this.type)?.title ?? '';
    this.pageView.addChild(this.page);
    this.goalBtn.visible = GameConfig.getGroup('rankGoal', 'rankId', this.type).length > 0;
  }

  bindData(data: RankData | null): void {
    this.data = data;
    follow(this, data, this.draw);
    if (data) this.draw();
  }

  private draw(): void {
    const { type } = this;
    const data = this.data!;
    showRedDot(this.goalBtn, data.rankTypeMap[type]?.rankGoalTipNum > 0);
    // The one list may be that of another screen.
    if (data.type !== type) return;
    const best = Object.values(data.getPlayerMapTop3()).map(describePlayer);
    this.page.setData({ best, rows: data.getPlayerList(), place: data.myRank });
  }
}
