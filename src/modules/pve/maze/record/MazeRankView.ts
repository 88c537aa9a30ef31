import { ButtonTab, ButtonTabData, ButtonTabDataList, RankPage } from '@/component';
import type { Named } from '@/component/layout';
import { GameConfig } from '@/conf/GameConfig';
import { GameData } from '@/model/meta/GameData';
import type { Maze } from '@/model/meta/maze/Maze';
import { AbstractPopup } from '@/view';
import type layout from './MazeRankView.layout';
import { describeFinisher, MazeRankViewItem } from './MazeRankViewItem';

const ON_PODIUM = 3;

export interface MazeRankView extends Named<typeof layout> {}

/** Who was the first to finish each difficulty of a maze. */
export class MazeRankView extends AbstractPopup {
  private readonly page = new RankPage({ row: MazeRankViewItem, height: 1000, podium: true });
  private readonly tabs: ButtonTabDataList<number>;

  constructor(
    private readonly maze: Maze,
    rankType: number,
  ) {
    super(true);
    const difficulties = GameConfig.getGroup('mazeRatio', 'id', maze.templateId);
    this.tabs = new ButtonTabDataList(difficulties.map((one) => new ButtonTabData(one.name, one.rankType)));
    this.tabs.selectByData(rankType);
  }

  override createChildren(): void {
    super.createChildren();
    this.pageView.addChild(this.page);
    this.tabList.itemRender = ButtonTab;
    this.tabList.array = this.tabs.itemList;
    this.maze.onUpdate(this, this.draw);
    this.draw();
  }

  select(tab: ButtonTabData<number>): void {
    this.tabs.select(tab);
    this.draw();
  }

  private draw(): void {
    const { rankMap } = this.maze;
    if (!rankMap) return;
    const finishers = rankMap[this.tabs.selected?.data ?? 0] ?? [];
    const own = finishers.find(({ profileId }) => profileId === GameData.profile.id);
    const best = finishers.slice(0, ON_PODIUM).map(describeFinisher);
    this.page.setData({ best, rows: finishers.slice(ON_PODIUM), place: own?.rank ?? 0 });
  }
}
