import { showRedDot } from '@/component';
import type { Named } from '@/component/layout';
import { GameConfig } from '@/conf/GameConfig';
import type { RankData } from '@/model/meta/rank/RankData';
import { follow } from '@/model/meta/Updater';
import { AbstractPopup } from '@/view';
import { RankTop3View } from './RankTop3View';
import type layout from './RankTypeView.layout';
import { RankTypeViewItem } from './RankTypeViewItem';

/** Where the three stand in the picture: the best in the middle. */
const STANDS = [
  { rank: 1, x: 226, y: 194 },
  { rank: 2, x: 18, y: 218 },
  { rank: 3, x: 434, y: 218 },
];

export interface RankTypeView extends Named<typeof layout> {}

/** One rank list: the three best, the others, and the player's own place. */
export class RankTypeView extends AbstractPopup {
  private data: RankData | null = null;
  private readonly stands = STANDS.map(({ rank, x, y }) => ({ rank, view: new RankTop3View().pos(x, y) }));

  constructor(
    readonly type: number,
    easing = true,
  ) {
    super(easing);
  }

  override createChildren(): void {
    super.createChildren();
    this.titleLabel.text = GameConfig.getRankTemplate(this.type)?.title ?? '';
    this.rankList.itemRender = RankTypeViewItem;
    for (const { view } of this.stands) this.podium.addChild(view);
    this.goalBtn.visible = GameConfig.getGroup('rankGoal', 'rankId', this.type).length > 0;
    this.nothingView.visible = false;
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
    const best = data.getPlayerMapTop3();
    for (const { rank, view } of this.stands) view.setData(best[rank]);
    this.rankList.array = data.getPlayerList();
    this.nothingView.visible = !this.rankList.array.length;
    this.ownLabel.text = data.myRank > 0 ? `第${data.myRank}名` : '未上榜';
  }
}
