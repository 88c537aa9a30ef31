import { CounterId } from '@/conf/profile/CounterId';
import { AlertContext, AlertView, TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { MazeData } from '@/model/meta/maze/MazeData';
import { MazePoint } from '@/model/meta/maze/MazePoint';
import { Astar } from '@/model/meta/pve/Astar';
import { MazeService } from '@/model/service/pve/maze/MazeService';
import { PveService } from '@/model/service/pve/pve/PveService';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { MazeNextLevelCmd } from '../../commands';
import { askToWaive, giveUpColor } from '../waives';
import { MazePart } from './MazePart';

/** The hero finds the exit from so far away, and has come to it from so near. */
const [SIGHT, REACH] = [600, 150];

/** The ways out: to the next level, home for a while, and home for good. */
export class MazeExits extends MazePart {
  private readonly runs = this.getService(MazeService);
  /** A level that collapses takes its questions along. */
  private readonly until = () => this.isGone;

  override listNotify(): void {
    const { panels } = this.view;
    panels.exitBtn.on('click', this, this.onExit);
    panels.finishBtn.on('click', this, this.askToFinish);
    panels.waiveBtn.on('click', this, this.onDefeated);
    DateUtil.onTimer(this, this.look);
  }

  /** The hero sees the exit for the first time: the camera goes there. On the last level he knows where it is. */
  look(): void {
    const { hero, view } = this;
    const { mazeData } = GameData;
    const exit = this.isGone ? null : mazeData.getExit();
    if (!hero || !exit || exit.hasFlag(MazePoint.FLAG_FOUND) || hero.locked) return;
    const isLast = !mazeData.getNextMazeLevelTemplate();
    if (!isLast && Astar.distance(hero.x, hero.y, exit.x, exit.y) > SIGHT) return;
    exit.addFlag(MazePoint.FLAG_FOUND);
    this.screen.rpc('mazeRO', 'findPoint', [exit.id]);
    if (isLast) return;
    hero.setPath(null);
    view.mouseUpStopMove();
    this.screen.walk.stopEffect();
    this.screen.camera.show(exit, { words: exit.getPointTemplate().dialogue[0] });
  }

  /** He stands before the exit. */
  approach(exit: MazePoint): void {
    const { hero } = this;
    const { mazeData } = GameData;
    if (!hero || Astar.distance(hero.x, hero.y, exit.x, exit.y) > REACH) return;
    if (mazeData.checkOpenExit()) MazeNextLevelCmd.start({ yesHandler: () => this.leaveLevel() });
    else TipsView.showAlert(mazeData.bossIsAlive() ? '擊敗首領後解封' : '傳送陣尚未解封');
  }

  private leaveLevel(): boolean {
    const { mazeData } = GameData;
    if (this.isGone) return true;
    if (mazeData.getNextMazeLevelTemplate()) {
      // The server lets him go on from the room of the exit, where he stands.
      if (mazeData.currentScene) this.maze.enterRoom(mazeData.currentScene.templateId, this.hero!);
      this.runs.enter(mazeData.level + 1);
    } else this.endRun(false);
    return true;
  }

  private onExit(): void {
    const { until } = this;
    const { mazeData, profile } = GameData;
    const leave = () => this.rest();
    // The run has ended, but the way home has failed.
    if (!mazeData.getOpenMaze()) {
      leave();
      return;
    }
    if (mazeData.getMazeTemplate()?.novice || mazeData.hasFlag(MazeData.FLAG_NO_WAIVE)) {
      const context = new AlertContext('離開後可隨時返回迷宮', leave, null, 'center');
      AlertView.confirm(Object.assign(context, { wordWrap: false, until }));
      return;
    }
    const left = profile.getCd(CounterId.MAZE_WAIVES).getValue();
    const text = '請選擇離開迷宮的方式<br>（今日可放棄：<{0}>{1}<#n>次）';
    const context = new AlertContext(
      GameResource.fill(text, giveUpColor(left), left),
      () => this.waive(),
      leave,
      'center',
    );
    const labels = { yesLabel: '放棄迷宮', cancelLabel: '暫離迷宮' };
    AlertView.confirm(Object.assign(context, labels, { closeRunCancel: false, leading: 10, wordWrap: false, until }));
  }

  /** Nobody can fight any more. */
  private onDefeated(): void {
    if (GameData.mazeData.hasFlag(MazeData.FLAG_NO_WAIVE)) this.askToFinish();
    else this.waive();
  }

  private waive(): void {
    askToWaive(() => this.endRun(true), this.until);
  }

  private askToFinish(): void {
    const question = new AlertContext('是否立即結束當前迷宮？', () => this.endRun(false), null, 'center');
    question.until = this.until;
    AlertView.confirm(question);
  }

  /** Goes home. The run stays open. */
  private rest(): void {
    if (this.mayLeave()) this.getService(PveService).enterPveScene();
  }

  private endRun(waive: boolean): void {
    if (this.mayLeave()) this.runs.leaveAndExit(waive);
  }

  private mayLeave(): boolean {
    const { isOn } = this.screen.fights;
    if (isOn) TipsView.showAlert('當前正在戰鬥，無法退出');
    return !isOn;
  }
}
