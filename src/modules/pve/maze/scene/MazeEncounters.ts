import { GameConfig } from '@/conf/GameConfig';
import { TipsView } from '@/core/ui';
import { Handler } from '@/engine';
import { MazePoint } from '@/model/meta/maze/MazePoint';
import { Astar } from '@/model/meta/pve/Astar';
import { DialogueContext } from '@/model/meta/pve/DialogueContext';
import { DialogueCmd } from '@/modules/common/commands';
import { MazeAltarCmd, MazeShopCmd, PuzzleCmd, PuzzleContext } from '../../commands';
import { MazeGears } from './MazeGears';

const PUZZLE = 3;
/** Nobody is talked to, and nothing worked, from farther away. */
const [REACH, BARRED_REACH] = [200, 320];

declare module '@/core/mvc' {
  interface Notifications {
    /** The puzzle that keeps this gate shut is solved. */
    MazePuzzleFinishView: MazePoint;
  }
}

/** What the hero meets in a level: guards, boxes, switches, and all who have something for him. */
export abstract class MazeEncounters extends MazeGears {
  override listNotify(): void {
    super.listNotify();
    this.hear('MazePuzzleFinishView', (gate) => this.maze.finishGame(gate.id));
    this.hear('MAZE_USER_SPRING', (spring) => this.onMazeUseSpring(spring));
  }

  /** A guard has caught the hero, or he has come to a guard or a box. */
  protected onTriggerFight(point: MazePoint): void {
    if (!this.canMeet(point)) return;
    if (point.isCollect() && !point.hasFlag(MazePoint.FLAG_MONSTER)) this.meetBox(point);
    else this.meetGuard(point);
  }

  /** He has come to whatever neither fights nor hides anything. */
  protected onMeet(point: MazePoint): void {
    const { hero } = this;
    if (this.isGone || this.isFighting || !hero || this.view.level.mazeData!.isAllDead()) return;
    // What bars the way is met from as far as it reaches.
    const reach = point.isObstacle() ? BARRED_REACH : REACH;
    if (Astar.distance(hero.x, hero.y, point.x, point.y) > reach) return;
    if (point.isTrader() || point.isShop()) this.showFindShopDialogue(point);
    else if (point.isObstacle()) this.meetObstacle(point);
    else if (point.isSwitch()) this.meetSwitch(point);
    else if (point.isSpring()) this.meetSpring(point);
    else if (point.isAltar()) this.meetAltar(point);
  }

  private showFindShopDialogue(trader: MazePoint): void {
    const [first] = trader.getPointTemplate().dialogue;
    const open = () => this.setFindShop(trader);
    if (first) DialogueCmd.start(DialogueContext.create([first], open));
    else open();
  }

  private setFindShop(trader: MazePoint): void {
    if (!this.isGone && !this.isFighting) MazeShopCmd.start(trader.id);
  }

  private meetSpring(spring: MazePoint): void {
    if (spring.hasFlag(MazePoint.FLAG_USED)) TipsView.showAlert('泉水已經乾涸');
    else this.maze.useSpring(spring.id);
  }

  private onMazeUseSpring(spring: MazePoint): void {
    const figure = this.view.level.getMazePointView(spring.id);
    figure?.changeAction('attack');
    spring.update();
  }

  private meetAltar(altar: MazePoint): void {
    if (altar.hasFlag(MazePoint.FLAG_DONE)) TipsView.showAlert('祭壇的祝福已經領取');
    else MazeAltarCmd.start({ mazePointId: altar.id, buffList: altar.buffList });
  }

  private meetObstacle(obstacle: MazePoint): void {
    const [first] = obstacle.getPointTemplate().dialogue;
    if (obstacle.hasFlag(MazePoint.FLAG_DONE) || !first) return;
    DialogueCmd.start(DialogueContext.create([first], (context) => this.finishObstacleDialogue(obstacle, context)));
  }

  /** He tries to open the gate. */
  private finishObstacleDialogue(gate: MazePoint, { params }: DialogueContext): void {
    const game = GameConfig.getSmallGameTemplate(gate.getPointTemplate().gameId);
    if (this.isGone || params?.type !== 'startGame' || game?.type !== PUZZLE) return;
    const end = Handler.create(this, this.onGameFinish, [gate]);
    PuzzleCmd.start(new PuzzleContext(game.gameId, '修復石門', end));
  }

  /** Only a solved puzzle changes anything, and that the gate has been told already. */
  private onGameFinish(_gate: MazePoint, solved: boolean): void {
    if (!solved && !this.isGone) TipsView.showAlert('石門尚未修復');
  }
}
