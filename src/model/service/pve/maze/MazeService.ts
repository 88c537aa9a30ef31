import { FeatureId } from '@/conf/feature/FeatureId';
import { InnFeature } from '@/conf/inn/InnConstants';
import { CounterId } from '@/conf/profile/CounterId';
import { type Answers, type Refusal, Service } from '@/core/mvc';
import { AlertContext, AlertView, type Goods, TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import {
  type LevelRecord,
  MazeData,
  type MazeRecord,
  type MazeResultRecord,
  type RunRecord,
} from '@/model/meta/maze/MazeData';
import type { PlayerRank } from '@/model/meta/rank/PlayerRank';
import { UIStatus } from '@/model/meta/UIStatus';
import { NetService } from '@/model/service/common/account/NetService';
import { ProfileService } from '@/model/service/common/profile/ProfileService';
import { afterBanner } from '@/model/service/common/quests/stage';
import { PveService } from '@/model/service/pve/pve/PveService';
import { MazeResultCmd, MazeSceneCmd } from '@/modules/pve/commands';
import { CallLater } from '@/utils/CallLater';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';

export const ENTRY_GUIDE = 13803;
/** Kinds of scenes, as the profile counts them. */
const STORY = 1;
/** What begins a run or ends it. */
const OF_RUNS = ['refreshTheMaze', 'mazeExit', 'oneKeyFinishMaze'];

declare module '@/core/mvc' {
  interface Answers {
    4502: RunRecord; // the run goes on: its level follows as 4508
    4508: LevelRecord;
    /** `collapsed`: the run can't go on. */
    4509: { flags: number; collapsed?: boolean };
    4529: { templateId: number; flags: number; maze: MazeRecord };
    4530: MazeResultRecord & { reliableList?: Goods[] | null };
    4531: { templateId: number; rankMap?: Record<number, Partial<PlayerRank>[]> };
    /** A maze after its run has ended; 4533 after one that was given up. */
    4532: MazeRecord;
    4533: MazeRecord;
  }
}

/** The mazes: the run that is under way, the way into its levels, and what it brings in the end. */
export class MazeService extends Service {
  /** The player has logged in inside a maze, and must stand somewhere in the end. */
  private returning = false;
  /** The player has settled his run, and hasn't seen yet what it has brought. */
  private isSettling = false;

  override onRegister() {
    super.onRegister();
    this.onRpc(4502, this.setMazeEnter);
    this.onRpc(4508, this.setMazeEnterScene);
    this.onRpc(4509, this.setMazeFlagsUpdate);
    this.onRpc(4529, this.setOpenMaze);
    this.onRpc(4530, this.setMazeFinishInfo);
    this.onRpc(4531, this.setRankList);
    this.onRpc(4532, this.setMazeStatAward);
    this.onRpc(4533, this.setWaiveMaze);
    this.onNotify('MAZE_ACHIEVE_UPDATE', this.checkMazeTip);
    this.onNotify('REQUEST_REFUSED', ({ data }) => data.object === 'mazeRO' && this.onRefused(data));
    this.onNotify('RECONNECTED', this.tellSettled);
  }

  override onInitialize() {
    super.onInitialize();
    const { profile, featureData } = GameData;
    profile.getCd(CounterId.MAZE).onUpdate(this, this.checkMazeTip);
    featureData.on('FEATURE_UPDATE', this, this.checkMazeTip);
    DateUtil.onDaily(this, this.checkMazeTip);
    this.checkMazeTip();
  }

  /** Enters the open maze; level 0: where the player was. `enterPve`: without one he is back in his own scene. */
  enter(level = 0, enterPve = false, templateId = 0): void {
    const { mazeData } = GameData;
    if (!mazeData.hasFlag(MazeData.FLAG_OPEN)) {
      if (enterPve) this.returnToStory();
      else TipsView.showAlert('迷宮未開啟');
      return;
    }
    this.returning = enterPve;
    this.rpcOnce('mazeRO', 'enter', [templateId || mazeData.templateId, level], null);
    this.getService(ProfileService).finishGuide(ENTRY_GUIDE);
  }

  /** Opens a maze at a difficulty, and leads into it. */
  refreshTheMaze(templateId: number, selectType: number): void {
    GameData.mazeData.solvedGates.clear();
    this.rpcOnce('mazeRO', 'refreshTheMaze', [templateId, selectType], null);
  }

  /** Has the whole run done at once. */
  oneKeyFinishMaze(templateId: number, selectType: number): void {
    const { mazeData } = GameData;
    mazeData.lastType = mazeData.mazeMap[templateId].type;
    this.rpcOnce('mazeRO', 'oneKeyFinishMaze', [templateId, selectType], null);
  }

  /** Settles the run, or gives it up. */
  mazeExit(waive: boolean): void {
    this.isSettling = !waive;
    this.rpcOnce('mazeRO', 'mazeExit', [waive], null);
  }

  /** Ends the run from within: the player goes home, and sees there what it has brought. */
  leaveAndExit(waive: boolean): void {
    const { mazeData } = GameData;
    mazeData.showResult = !waive;
    mazeData.lastType = mazeData.getOpenMaze()?.type ?? mazeData.lastType;
    this.getService(PveService).enterPveScene(0, InnFeature.INN);
    this.mazeExit(waive);
  }

  /** Leaves the maze from wherever the player stands. The run stays open. */
  escapeMaze(): void {
    this.rpc('mazeRO', 'escapeMaze');
  }

  /** The first finishers of a maze's difficulties. */
  getRankList(templateId: number): void {
    this.rpc('mazeRO', 'getRankList', [templateId]);
  }

  /** What has become of a run without its answer only a login tells. */
  private onRefused({ method, text }: Refusal) {
    if (method === 'enter' && this.returning && Service.isConnected()) this.returnToStory();
    if (!text && OF_RUNS.includes(method) && Service.isConnected()) this.getService(NetService).disconnect();
  }

  /** No login tells again what a run has brought. */
  private tellSettled() {
    if (this.isSettling && !GameData.mazeData.getOpenMaze()) TipsView.showAlert('迷宮已結算，獎勵已放入背包');
    this.isSettling = false;
  }

  private returnToStory() {
    this.returning = false;
    GameData.profile.sceneType = STORY;
    this.getService(PveService).checkEnterScene(GameData.mazeData.reconnected);
  }

  private setOpenMaze({ maze, ...run }: Answers[4529]) {
    this.answered('refreshTheMaze');
    GameData.mazeData.setData(run);
    this.updateMaze(maze);
    this.enter(0, false, run.templateId);
  }

  private setMazeEnter(run: RunRecord) {
    GameData.mazeData.setRun(run);
  }

  /** The scene opens, or gives way to that of the next level. */
  private setMazeEnterScene(level: LevelRecord) {
    this.answered('enter');
    this.returning = false;
    GameData.mazeData.setLevel(level);
    MazeSceneCmd.start();
  }

  private setMazeFlagsUpdate({ flags, collapsed }: Answers[4509]) {
    GameData.mazeData.setData({ flags });
    if (collapsed) this.getMazeInfo();
  }

  /** The maze has collapsed: whatever the player has found is settled. */
  getMazeInfo(): void {
    const name = GameData.mazeData.getMazeTemplate()?.name ?? '';
    const text = GameResource.fill('您探索的迷宮({0})已坍塌<br>現在為您進行結算', name);
    afterBanner('mazeEnd', () => AlertView.alert(AlertContext.onlyWay(text, () => this.getNextMaze())));
  }

  getNextMaze(): void {
    if (GameData.uiStatus.hasSceneFlag(UIStatus.SCENE_FLAG_MAZE)) this.leaveAndExit(false);
    else this.mazeExit(false);
  }

  private setMazeFinishInfo({ reliableList, ...result }: Answers[4530]) {
    this.answered('mazeExit');
    this.answered('oneKeyFinishMaze');
    this.isSettling = false;
    const { mazeData, uiStatus } = GameData;
    const open = mazeData.getOpenMaze();
    if (open?.templateId === result.templateId) mazeData.lastType = open.type;
    mazeData.setSimpleData(result);
    mazeData.reliableList = reliableList ?? [];
    // Back home already, or never away.
    if (!mazeData.showResult || !uiStatus.hasSceneFlag(UIStatus.SCENE_FLAG_MAZE)) this.showResult();
  }

  /** Shows what the last run has brought, if the player hasn't seen it. */
  showResult(): void {
    const { mazeData } = GameData;
    const result = mazeData.getResultData();
    if (!result) return;
    mazeData.showResult = false;
    mazeData.clearSimpleData();
    MazeResultCmd.start(result);
  }

  /** A swept maze leaves the run in another one alone. */
  private setMazeStatAward(maze: MazeRecord) {
    const { mazeData } = GameData;
    if (mazeData.templateId === maze.templateId && !maze.initTime) mazeData.setData({ templateId: 0, flags: 0 });
    this.updateMaze(maze);
  }

  private setWaiveMaze(maze: MazeRecord) {
    this.answered('mazeExit');
    this.setMazeStatAward(maze);
  }

  private updateMaze(record: MazeRecord) {
    const { mazeData } = GameData;
    const maze = mazeData.mazeMap[record.templateId];
    maze?.change(record);
    mazeData.update();
    this.checkMazeTip();
  }

  private setRankList({ templateId, rankMap = {} }: Answers[4531]) {
    const maze = GameData.mazeData.mazeMap[templateId];
    maze?.setRanks(rankMap);
    maze?.update();
  }

  checkMazeTip(): void {
    CallLater.add(this, this.doCheckMazeTip);
  }

  doCheckMazeTip(): void {
    const { featureData, mazeData } = GameData;
    if (!featureData.isFeatureOpen(FeatureId.MAZE)) return;
    const { mazeList } = mazeData;
    for (const maze of mazeList) maze.checkMazeAchieveTip();
    let count = mazeList.filter(({ mazeAchieveTipNum }) => mazeAchieveTipNum > 0).length;
    if (mazeData.hasFlag(MazeData.FLAG_OPEN)) count++;
    else count += mazeList.filter((maze) => mazeData.invites(maze)).length;
    featureData.getFeature(FeatureId.MAZE).setTipNum(count);
    mazeData.update();
  }
}
