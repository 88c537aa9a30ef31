import { Ease, Tween } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { MazePoint } from '@/model/meta/maze/MazePoint';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { screens } from '@/view';
import { MazeBoxes } from './MazeBoxes';
import { BOX_LOCK } from './MazeScenePointView';

const GEAR = 'gear';
/** A beaten guard lies on the ground for a moment before his gear moves. */
const BEATEN_MS = 600;
const [CHANGE_DELAY_MS, CHANGE_MS] = [300, 1000];
const UNLOCK_MS = 1800;

/** Switches, and the bridges and obstacles that depend on them, on guards or on games. */
export abstract class MazeGears extends MazeBoxes {
  /** Gates whose game is solved, and which nobody could see opening yet. */
  private solved: number[] = [];

  override listNotify(): void {
    super.listNotify();
    this.hear('MAZE_OPEN_SWITCH', (pointId) => this.checkMazeSwitchOpen(pointId));
    this.hear('MAZE_FINISH_GAME', (pointId) => this.onMazeFinishGame(pointId));
    this.hear('MAZE_UNLOCK_POINT', () => this.openSolved());
    this.hear('REQUEST_REFUSED', ({ object, method }) => {
      if (object === 'mazeRO' && method === 'openSwitch') this.unlockOperate(GEAR);
    });
  }

  protected meetSwitch(point: MazePoint): void {
    if (!point.hasFlag(MazePoint.FLAG_DONE)) this.openSwitch(point);
  }

  private openSwitch(point: MazePoint): void {
    if (this.maze.isAsked('openSwitch', point.id)) return;
    this.lockOperate(GEAR);
    this.maze.openSwitch(point.id);
  }

  /** Whoever has guarded a gear leaves it to the winner, and counts as beaten by then. */
  protected override onBossKill(point: MazePoint, hasWon: boolean): void {
    if (!hasWon || this.isGone) return;
    if (point.isBossSwitch()) this.openSwitch(point);
    else this.onBoxRefresh();
  }

  /** The last monster is beaten: the box that has waited for that is free. False: none is. */
  private onBoxRefresh(): boolean {
    const { view, hero } = this;
    const box = view.level.pointViewList.find(({ point }) => point.isPastBox());
    if (!box?.hasEffect(BOX_LOCK) || !hero || GameData.mazeData.checkHasMonsterExist()) return false;
    const lock = box.addEffect(BOX_LOCK, true);
    this.lockOperate(GEAR);
    hero.lockFight = view.level.lockCenter = true;
    view.level.moveToCenter(box.x, box.y);
    Tween.to(lock, { alpha: 0 }, SpeedUtil.transformTime(UNLOCK_MS), Ease.linear, () => {
      box.removeEffect(BOX_LOCK);
      this.gearChangeEnd();
    });
    return true;
  }

  private checkMazeSwitchOpen(pointId: number): void {
    const point = GameData.mazeData.pointMap[pointId];
    const figure = this.view.level.getMazePointView(pointId);
    this.lockOperate(GEAR);
    if (!point) {
      this.gearChangeEnd();
      return;
    }
    const end = () => this.delayMazeSwitchOpenEnd(point);
    point.addFlag(MazePoint.FLAG_DONE);
    if (point.isBossSwitch() || !figure) this.view.timerOnce(SpeedUtil.transformTime(BEATEN_MS), this, end);
    else {
      figure.changeAction('run', point.dir, 'attack');
      point.once('ACTION_NEXT', this, end);
    }
  }

  /** The camera goes to what has opened. */
  private delayMazeSwitchOpenEnd(point: MazePoint): void {
    if (this.isGone) return;
    const { view } = this;
    const { mazeData } = GameData;
    const target = point.getPointTemplate().target;
    const gear = point.isBossSwitch() ? mazeData.getPointByTemplateId(target) : mazeData.pointMap[point.target];
    this.checkGonePoint(point);
    point.update();
    if (!gear) {
      this.gearChangeEnd();
      return;
    }
    this.lockPick();
    this.hero!.lockFight = view.level.lockCenter = true;
    view.level.easeToCenter(gear.x, gear.y, () => this.showGearOpenDialogue(gear), true);
  }

  private showGearOpenDialogue(gear: MazePoint): void {
    this.say(gear.getPointTemplate().fightEndDialogue, () => this.onEaseToGearEnd(gear), true);
  }

  private onEaseToGearEnd(gear: MazePoint): void {
    if (!this.isGone) this.changeGear(gear, () => this.gearChangeEnd());
  }

  /** The gate waits until the level can be seen again. */
  private onMazeFinishGame(pointId: number): void {
    this.solved.push(pointId);
    if (!screens.isAny('lockMazePoint')) this.openSolved();
  }

  private openSolved(): void {
    for (const pointId of this.solved.splice(0)) {
      const gate = GameData.mazeData.pointMap[pointId];
      if (gate) this.changeGear(gate, () => this.gearBackEnd());
    }
  }

  /** A bridge comes into view, an obstacle vanishes, and the ground under it is open. */
  private changeGear(gear: MazePoint, end: () => void): void {
    const figure = this.view.level.getMazePointView(gear.id);
    gear.addFlag(MazePoint.FLAG_DONE);
    gear.update();
    this.view.level.mazeData!.setUpDisableLandTypes();
    if (!figure) {
      end();
      return;
    }
    const [from, to] = gear.isBridge() ? [0, 1] : [1, 0];
    figure.alpha = from;
    const [delay, ms] = [CHANGE_DELAY_MS, CHANGE_MS].map((time) => SpeedUtil.transformTime(time));
    Tween.to(figure, { alpha: to }, ms, Ease.sineInOut, end, delay);
  }

  /** Back to the hero, who may go on. */
  private gearChangeEnd(): void {
    const { hero, view } = this;
    if (this.isGone || !hero || this.onBoxRefresh()) return;
    view.level.easeToCenter(hero.x, hero.y, () => {
      hero.lockFight = view.level.lockCenter = false;
      this.unlockPick();
      this.unlockOperate(GEAR);
    });
  }

  private gearBackEnd(): void {
    this.unlockOperate(GEAR);
  }
}
