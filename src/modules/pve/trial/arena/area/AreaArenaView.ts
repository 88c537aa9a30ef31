import { drift, showRedDot, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { AreaActivityId } from '@/conf/activity/ActivityId';
import { ClientConfig } from '@/conf/ClientConfig';
import { FeatureId } from '@/conf/feature/FeatureId';
import { Point } from '@/engine';
import type { Feature } from '@/model/meta/feature/Feature';
import { GameData } from '@/model/meta/GameData';
import type { AreaArenaData } from '@/model/meta/tournament/AreaArenaData';
import { follow } from '@/model/meta/Updater';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { LadderView } from '../LadderView';
import { AreaArenaPlayerView } from './AreaArenaPlayerView';
import type layout from './AreaArenaView.layout';

/**
 * Where the opponents stand, from the middle of their room: the first two above it, the last two below. Their heads stay under
 * the title's bar, and their ranks beside the way into the chat.
 */
const POINT_LIST = [
  [544, -188],
  [180, -184],
  [360, 32],
  [180, 262],
  [544, 256],
];
/** On the tallest stage the rows stand so much farther apart. */
const SPREAD = 50;
const [LOWEST, TALLEST] = [1280, 1580];

export interface AreaArenaView extends Named<typeof layout> {}

/** Five opponents from all servers, and where the player stands among them. */
export class AreaArenaView extends LadderView {
  protected override readonly showMax = false;
  readonly playerViewList: AreaArenaPlayerView[] = [];
  private areaArenaData: AreaArenaData | null = null;

  override createChildren(): void {
    super.createChildren();
    for (const slot of POINT_LIST.keys()) {
      this.playerViewList.push(this.playerListView.addChild(new AreaArenaPlayerView(slot + 1)));
    }
    const arenaAwards = GameData.featureData.getFeature(FeatureId.ARENA_AWARDS);
    follow(this, arenaAwards, () => this.drawArenaAwards(arenaAwards));
    this.drawArenaAwards(arenaAwards);
    drift(this.cloud1, 0.5);
    drift(this.cloud2, 0.8);
  }

  override layout(): void {
    super.layout();
    const middle = this.playerListView.height / 2;
    const spread = (SPREAD * (ClientConfig.height - LOWEST)) / (TALLEST - LOWEST);
    for (const [i, [x, y]] of POINT_LIST.entries()) {
      this.playerViewList[i].point = new Point(x, middle + y + Math.sign(i - 2) * spread);
    }
  }

  setData(areaArenaData: AreaArenaData): void {
    this.areaArenaData = areaArenaData;
    follow(this, areaArenaData, this.draw);
    DateUtil.onTimer(this, this.onTime);
    this.draw();
    this.onTime();
  }

  /** The arena of the player's own server has left its place to this one, and some of its awards with it. */
  private drawArenaAwards({ displayTipNum }: Feature): void {
    this.arenaAwardBtn.visible = displayTipNum > 0;
    showRedDot(this.arenaAwardBtn, displayTipNum > 0);
  }

  private draw(): void {
    const { myRank, myFc, ...data } = this.areaArenaData!;
    for (const [i, view] of this.playerViewList.entries()) view.setData(data.playerList[i] ?? null);
    const write = GameResource.fill;
    writeIn(this.rankBox, write('我的排名：<#g>{0}<#n>', myRank), { on: 'dark', font: 'title', size: 26 });
    writeIn(this.fcBox, write('防守戰力：<#o>{0}<#n>', GameResource.getLongNumber(myFc)), { font: 'title', size: 24 });
    writeIn(this.conditionBox, '參與條件：所有玩家（獎勵<#g>每天20點<#n>經信箱發放）');
  }

  private onTime(): void {
    const season = GameData.areaActivityData.getAreaActivity(AreaActivityId.AREA_ARENA);
    if (!season) return;
    const [from, to] = [season.launchTime, season.stopTime].map((time) => DateUtil.format(time, '{YYYY}.{MM}.{DD}'));
    const rest = GameResource.getRemainTime(season.stopTime - DateUtil.now());
    writeIn(this.timeBox, GameResource.fill('賽季時間：{0}-{1}<#g>（{2}）<#n>', from, to, rest));
  }
}
