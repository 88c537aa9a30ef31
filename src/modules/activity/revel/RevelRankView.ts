import {
  AwardStrip,
  FcView,
  ListEntrance,
  MyRankLine,
  type RankAward,
  RankAwardRow,
  RankNameView,
  SheetHeight,
} from '@/component';
import type { Named } from '@/component/layout';
import { ListProxy } from '@/component/list/ListProxy';
import type { RevelRankTemplate } from '@/conf/activity/activity';
import { GameConfig } from '@/conf/GameConfig';
import { Dispatcher } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import type { RankData } from '@/model/meta/rank/RankData';
import { RevelPageView, STAND } from './RevelPageView';
import type layout from './RevelRankView.layout';

/** How high a figure stands, and what its name takes above it. */
const FIGURE = 214;
const NAME = 62;
const LARGEST = 1.6;
const CELL = 80;

/** What the stage's rank goes by, around a point. */
export class RevelFcView extends FcView {
  constructor() {
    super('center');
  }

  setData(fc: number, x: number, y: number): void {
    this.setValue(fc);
    this.pos(x, y);
  }
}

type Ranks = Pick<RankData, 'rankList' | 'myRank'>;

/** A band of places, and who holds the first of them. */
class RevelRankViewItem extends RankAwardRow<RankAward> {
  protected describe(band: RankAward): RankAward {
    return band;
  }
}

function describeBand({ first, last, awards }: RevelRankTemplate, { rankList, myRank }: Ranks): RankAward {
  const holder = rankList.find(({ rank }) => rank === first);
  const isOwn = myRank >= first && myRank <= last;
  return { first, last, awards, isOwn, holder: { name: holder?.name ?? '', score: { power: holder?.score ?? 0 } } };
}

export interface RevelRankView extends Named<typeof layout> {}

/** The stage's rank: who leads it, what its places bring, and the ways to rise. */
export class RevelRankView extends RevelPageView {
  private readonly baseAwardList = new AwardStrip(CELL);
  private readonly extraAwardList = new AwardStrip(CELL);
  private readonly myRank = new MyRankLine(388);
  private readonly nameView = new RankNameView();
  private readonly fcView = new RevelFcView();

  override createChildren(): void {
    super.createChildren();
    const { rankList, baseAwardBox, extraAwardBox, head, template } = this;
    const { bands } = this;
    Object.assign(baseAwardBox.addChild(this.baseAwardList), { width: baseAwardBox.width });
    Object.assign(extraAwardBox.addChild(this.extraAwardList), { width: extraAwardBox.width });
    this.baseAwardList.setAwards(bands[0]?.awards ?? []);
    this.extraAwardList.setAwards(bands[0]?.extraAwards ?? []);
    this.ownBox.addChild(this.myRank);
    head.scene.addChildren(this.nameView, this.fcView);
    rankList.itemRender = RevelRankViewItem;
    new ListProxy(rankList);
    new ListEntrance(rankList, 'slide');
    this.addChild(new SheetHeight(rankList));
    this.drawBands({ rankList: [], myRank: 0 });
    this.detailBtn.on('click', this, () => Dispatcher.dispatch(this, 'E_REVEL_OPEN_RANK', template?.id));
    this.upBtn.on('click', this, () => Dispatcher.dispatch(this, 'E_REVEL_PATH', template?.id));
  }

  /** The best player is as large as the picture has room for. */
  override layout(): void {
    super.layout();
    const scale = Math.min(LARGEST, (this.headBox.height + STAND.y - NAME) / FIGURE);
    this.figure.scale(scale);
    this.nameView.pos(STAND.x, STAND.y - FIGURE * scale - NAME / 2);
  }

  override setRankData(rankData: RankData): void {
    this.setData(rankData);
  }

  setData(rankData: RankData | null): void {
    if (!rankData) return;
    const [first] = rankData.rankList;
    const own = rankData.rankList.find(({ profileId }) => profileId === GameData.profile.id);
    const { revelScore } = GameData.profile.activityData;
    this.myRank.setData(rankData.myRank, { power: own?.score ?? revelScore });
    this.drawBands(rankData);
    if (first) this.showFigure(first.bodyAssets);
    this.nameView.setData(first?.name ?? '');
    this.fcView.setData(first?.score ?? 0, STAND.x, STAND.y - 34);
  }

  private get bands(): RevelRankTemplate[] {
    return GameConfig.getGroup('revelRank', 'revel', this.template?.id ?? 0).sort((a, b) => a.id - b.id);
  }

  /** They keep their holders when another screen shows its own list. */
  private drawBands(ranks: Ranks): void {
    this.rankList.array = this.bands.map((band) => describeBand(band, ranks));
  }
}
