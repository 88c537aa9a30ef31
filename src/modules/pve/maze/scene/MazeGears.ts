import { GameConfig } from '@/conf/GameConfig';
import { TipsView } from '@/core/ui';
import { Ease, Tween } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { MazePoint } from '@/model/meta/maze/MazePoint';
import { DialogueContext } from '@/model/meta/pve/DialogueContext';
import { DialogueCmd } from '@/modules/common/commands';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { screens } from '@/view';
import { PuzzleCmd, PuzzleContext } from '../../commands';
import { MazePart } from './MazePart';
import { BOX_LOCK } from './MazeScenePointView';

const PUZZLE = 3;
/** A beaten guard lies on the ground for a moment before his gear moves. */
const BEATEN_MS = 600;
const [CHANGE_DELAY_MS, CHANGE_MS] = [300, 1000];
const UNLOCK_MS = 1800;

declare module '@/core/mvc' {
  interface Notifications {
    /** The puzzle that keeps this gate shut is solved. */
    MazePuzzleFinishView: MazePoint;
  }
}

/** Switches, and the bridges and obstacles that depend on them, on guards or on games. */
export class MazeGears extends MazePart {
  /** Gates whose game is solved, and which nobody could see opening yet. */
  private solved: number[] = [];

  override listNotify(): void {
    this.hear('MAZE_OPEN_SWITCH', (pointId) => this.onTurned(pointId));
    this.hear('MazePuzzleFinishView', (gate) => this.maze.finishGame(gate.id));
    this.hear('MAZE_FINISH_GAME', (pointId) => this.onSolved(pointId));
    this.hear('MAZE_UNLOCK_POINT', () => this.openSolved());
    this.hear('REQUEST_REFUSED', ({ object, method }) => {
      if (object === 'mazeRO' && method === 'openSwitch') this.free();
    });
  }

  turn(gear: MazePoint): void {
    if (!gear.hasFlag(MazePoint.FLAG_DONE)) this.open(gear);
  }

  private open(gear: MazePoint): void {
    if (this.maze.isAsked('openSwitch', gear.id)) return;
    this.hold();
    this.maze.openSwitch(gear.id);
  }

  /** Whoever has guarded a gear leaves it to the winner, and counts as beaten by then. */
  takeOver(beaten: MazePoint): void {
    if (this.isGone) return;
    if (beaten.isBossSwitch()) this.open(beaten);
    else this.freeBox();
  }

  /** The last monster is beaten: the box that has waited for that is free. */
  private freeBox(): void {
    const box = this.view.level.pointViewList.find((one) => one.point.isPastBox() && one.hasEffect(BOX_LOCK));
    if (!box || GameData.mazeData.checkHasMonsterExist()) return;
    const act = (end: () => void) => {
      Tween.to(box.addEffect(BOX_LOCK, true), { alpha: 0 }, SpeedUtil.transformTime(UNLOCK_MS), Ease.linear, () => {
        box.removeEffect(BOX_LOCK);
        // Another one may have waited, too.
        this.freeBox();
        end();
      });
    };
    this.screen.camera.show(box, { act, jumps: true });
  }

  private onTurned(pointId: number): void {
    const gear = GameData.mazeData.pointMap[pointId];
    const figure = this.view.level.getMazePointView(pointId);
    this.hold();
    if (!gear) {
      this.end();
      return;
    }
    const end = () => this.showTarget(gear);
    gear.addFlag(MazePoint.FLAG_DONE);
    if (gear.isBossSwitch() || !figure) this.view.timerOnce(SpeedUtil.transformTime(BEATEN_MS), this, end);
    else {
      figure.changeAction('run', gear.dir, 'attack');
      gear.once('ACTION_NEXT', this, end);
    }
  }

  /** The camera goes to what has opened. */
  private showTarget(gear: MazePoint): void {
    if (this.isGone) return;
    const { mazeData } = GameData;
    const { target: template } = gear.getPointTemplate();
    const target = gear.isBossSwitch() ? mazeData.getPointByTemplateId(template) : mazeData.pointMap[gear.target];
    this.view.level.checkGone(gear);
    gear.update();
    if (!target) {
      this.end();
      return;
    }
    const words = target.getPointTemplate().fightEndDialogue;
    this.screen.camera.show(target, { words, act: (end) => this.change(target, end) });
    this.end();
  }

  /** The hero may go on when the camera is back. */
  private end(): void {
    this.freeBox();
    this.free();
  }

  /** He looks at what bars the way, which may be a gate that he can repair. */
  examine(obstacle: MazePoint): void {
    const [first] = obstacle.getPointTemplate().dialogue;
    if (obstacle.hasFlag(MazePoint.FLAG_DONE) || !first) return;
    if (GameData.mazeData.solvedGates.has(obstacle.id)) {
      this.maze.finishGame(obstacle.id);
      return;
    }
    DialogueCmd.start(DialogueContext.create([first], (context) => this.repair(obstacle, context)));
  }

  private repair(gate: MazePoint, { params }: DialogueContext): void {
    const game = GameConfig.getSmallGameTemplate(gate.getPointTemplate().gameId);
    if (this.isGone || params?.type !== 'startGame' || game?.type !== PUZZLE) return;
    const end = (solved: boolean) => solved || this.isGone || TipsView.showAlert('石門尚未修復');
    PuzzleCmd.start(new PuzzleContext(game.gameId, '修復石門', end, gate));
  }

  /** The gate waits until the level can be seen again. */
  private onSolved(pointId: number): void {
    this.solved.push(pointId);
    if (!screens.isAny('lockMazePoint')) this.openSolved();
  }

  private openSolved(): void {
    for (const pointId of this.solved.splice(0)) {
      const gate = GameData.mazeData.pointMap[pointId];
      if (gate) this.change(gate, () => this.free());
    }
  }

  /** A bridge comes into view, an obstacle vanishes, and the ground under it is open. */
  private change(target: MazePoint, end: () => void): void {
    const { level } = this.view;
    const figure = level.getMazePointView(target.id);
    target.addFlag(MazePoint.FLAG_DONE);
    target.update();
    level.mazeData!.setUpDisableLandTypes();
    if (!figure) {
      end();
      return;
    }
    const [from, to] = target.isBridge() ? [0, 1] : [1, 0];
    figure.alpha = from;
    const [delay, ms] = [CHANGE_DELAY_MS, CHANGE_MS].map((time) => SpeedUtil.transformTime(time));
    Tween.to(figure, { alpha: to }, ms, Ease.sineInOut, end, delay);
  }
}
