import { RoleTemplate } from '@/conf/look/RoleTemplate';
import { MazePointType } from '@/conf/maze/MazePointTemplate';
import { TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import type { MazeGear } from '@/model/meta/maze/MazeGear';
import { MazePoint } from '@/model/meta/maze/MazePoint';
import { Astar } from '@/model/meta/pve/Astar';
import { Polygon } from '@/model/meta/pve/Polygon';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { MazePart } from './MazePart';
import { MazeTarget } from './MazeSceneView';

const { BOX, COLLECT, MONSTER, BOSS, BOSS_SWITCH } = MazePointType;
/** Those whom the hero fights or opens. */
const FOUGHT = BOX | COLLECT | MONSTER | BOSS | BOSS_SWITCH;
/** Whoever is farther away fights nobody, and talks to nobody. What bars the way is met from as far as it reaches. */
const [ARM, REACH, BARRED_REACH] = [120, 200, 320];
const PATH_EFFECT = 'auto_path';

/** A tap on a map of the level: where on it, and how large it is. */
export interface MapTap {
  mouseX: number;
  mouseY: number;
  width: number;
  height: number;
}

declare module '@/core/mvc' {
  interface Notifications {
    MAZE_NAVIGATE: MapTap;
  }
}

/**
 * The hero's way, from top to bottom: who sends him, what he comes by, and whom he meets where it ends. The view finds the way,
 * walks it, and keeps in mind what for.
 */
export class MazeWalk extends MazePart {
  override listNotify(): void {
    const { view } = this;
    const { mazeData } = GameData;
    // The player sends him.
    view.on('POINT_CLICK', this, this.onPoint);
    view.on('STATUS_CLICK', this, this.onPoint);
    this.hear('MAZE_NAVIGATE', (map) => this.onMap(map));
    // On his way, or carried by a platform.
    view.on('ROLE_MOVE', this, this.onStep);
    mazeData.on('RIDE_START', this, this.hold);
    mazeData.on('RIDE_END', this, this.land);
    // He arrives, or is caught.
    view.on('ROLE_MOVE_END', this, this.arrive);
    view.on('TRIGGER_FIGHT', this, this.meetFoe);
  }

  private onPoint(point: MazePoint): void {
    const { hero, view } = this;
    if (this.isGone || !hero || hero.locked) return;
    view.pathNpcRole(point, true);
    if (hero.path) view.pathTarget = point;
  }

  /** Walks to the tapped place, or as near as the rooms lead that he has been in. */
  private onMap({ mouseX, mouseY, width, height }: MapTap): void {
    const mazeData = this.view.level.mazeData!;
    if (mazeData.isAllDead()) {
      TipsView.showAlert('您已戰敗，暫時不可移動');
      return;
    }
    const x = Math.round((mazeData.width * mouseX) / width);
    const y = Math.round((mazeData.height * mouseY) / height);
    const isKnown = mazeData.sceneList.some((room) => room.bound.isIn({ x, y }) && room.canShowInMap());
    const place = isKnown ? { x, y } : this.findNearestEdge(x, y);
    if (!place) return;
    TipsView.addLoopEffect(PATH_EFFECT);
    GameData.questsData.pathEffect = PATH_EFFECT;
    this.view.pathTo(place.x, place.y);
  }

  private findNearestEdge(x: number, y: number) {
    const entered = this.view.level.mazeData!.sceneList.filter((room) => room.entered);
    for (const room of entered) {
      if (!room.peripheralEdgeList.length) {
        room.peripheralEdgeList = Polygon.getPeripheralEdgeList(room.polygonList);
      }
    }
    return Astar.nearestLinePointToPoint(
      x,
      y,
      entered.flatMap(({ peripheralEdgeList }) => peripheralEdgeList),
    );
  }

  private onStep(): void {
    const room = GameData.mazeData.checkRoom();
    if (room && this.hero) this.maze.enterRoom(room.templateId, this.hero);
    this.screen.exits.look();
  }

  private land(): void {
    this.free();
    this.onStep();
  }

  private arrive(): void {
    const { hero, view } = this;
    if (!hero || this.isGone) return;
    if (hero.speedable && !SpeedUtil.roleSpeedEnable) hero.removeSpeedStatus();
    if (hero.isPaused) return;
    const { pathTarget, pathTargetType } = hero;
    const { pointMap, gearList } = view.level.mazeData!;
    const point = pathTargetType === MazeTarget.POINT && pointMap[pathTarget];
    if (point) {
      this.face(point);
      view.pathTarget = null;
      this.meet(point);
    } else if (pathTargetType === MazeTarget.GEAR) gearList[pathTarget]?.trigger(hero, view.level.mazeData!);
    else if (pathTargetType === MazeTarget.GEAR_IN_WAY) this.lookForWay(gearList[pathTarget]);
    this.stopEffect();
  }

  stopEffect(): void {
    TipsView.removeLoopEffect(PATH_EFFECT);
  }

  private face({ x, y }: MazePoint | MazeGear): void {
    const hero = this.hero!;
    this.view.level.role!.changeAction('stand', RoleTemplate.getDirection(hero.x, hero.y, x, y));
  }

  /** He looks at the platform that would take him there. */
  private lookForWay(platform: MazeGear | undefined): void {
    if (platform) this.face(platform);
    TipsView.showAlert('沒有能直達的道路，在附近找找線索吧');
  }

  /** He has come to somebody or something, or as near as he gets. */
  private meet(point: MazePoint): void {
    const { exits, people, gears } = this.screen;
    if (point.isExit()) exits.approach(point);
    else if (point.type & FOUGHT) this.meetFoe(point);
    else if (point.isTask()) people.talk(point);
    else if (!this.reaches(point)) return;
    else if (point.isTrader() || point.isShop()) people.trade(point);
    else if (point.isObstacle()) gears.examine(point);
    else if (point.isSwitch()) gears.turn(point);
    else if (point.isSpring()) people.drink(point);
    else if (point.isAltar()) people.pray(point);
  }

  private reaches(point: MazePoint): boolean {
    const { hero } = this;
    if (!hero || this.screen.fights.isOn || this.view.level.mazeData!.isAllDead()) return false;
    return Astar.distance(hero.x, hero.y, point.x, point.y) <= (point.isObstacle() ? BARRED_REACH : REACH);
  }

  /** A guard has caught the hero, or he has come to a guard or a box. */
  private meetFoe(point: MazePoint): void {
    const { fights, boxes } = this.screen;
    this.stopEffect();
    if (!this.mayFight(point)) return;
    if (point.isCollect() && !point.hasFlag(MazePoint.FLAG_MONSTER)) boxes.approach(point);
    else fights.approach(point);
  }

  private mayFight(point: MazePoint): boolean {
    const { hero, screen } = this;
    if (this.isGone || !hero) return false;
    // He stops before whoever is large, and what is lost in rounding there keeps him from nobody.
    const arm = Math.max(ARM, point.getStandDistance() + hero.getStandDistance());
    return (
      !screen.met &&
      !screen.fights.isOn &&
      !point.hasFlag(MazePoint.FLAG_DONE) &&
      !point.isPaused &&
      !hero.lockFight &&
      !this.view.level.mazeData!.isAllDead() &&
      Math.floor(Astar.distance(hero.x, hero.y, point.x, point.y)) <= arm
    );
  }
}
