import type { IItemFlyPositionView } from '@/component/message/IItemFlyPositionView';
import { ClientConfig } from '@/conf/ClientConfig';
import { TipsView } from '@/core/ui';
import { Point, type PointerEvt, Sprite, Stage } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import type { RoleData } from '@/model/meta/look/RoleData';
import type { MazeData } from '@/model/meta/maze/MazeData';
import type { MazeGear } from '@/model/meta/maze/MazeGear';
import type { MazePoint } from '@/model/meta/maze/MazePoint';
import { Astar } from '@/model/meta/pve/Astar';
import { Line2D } from '@/utils/Line2D';
import type { GuideClient } from '@/view/GuideClient';
import { MazeLevelView } from './MazeLevelView';
import { MazePanelsView } from './MazePanelsView';

type Place = { x: number; y: number };

/** What a walk leads to; the hero's data keep it until he arrives. */
export const MazeTarget = {
  NONE: 0,
  POINT: 5,
  /** A platform to board, and one that lies across the way. */
  GEAR: 7,
  GEAR_IN_WAY: 8,
} as const;

interface Aim {
  target: number;
  type: number;
}

/** He stops at least so far before people. */
const TALK_DISTANCE = 80;
/** While the ground is held, the hero walks after the finger. */
const HOLD_MS = 250;
/** Whoever has moved on so far from where the hero is heading is aimed at again. */
const AIM_AGAIN = 50;
const TARGET_GUIDE = 15501;
const MARK = 'map_location';

/**
 * A level of a maze with the panels over it, and the hero's ways through it. "ROLE_MOVE_CLICK" before a tap sends him off,
 * "ROLE_MOVE_START" when he walks, and "ROLE_MOVE_END" when he has arrived, or stays where he is.
 */
export class MazeSceneView extends Sprite implements GuideClient, IItemFlyPositionView {
  readonly level = this.addChild(new MazeLevelView());
  readonly panels = this.addChild(new MazePanelsView(this.level));
  /** The point that the hero walks at, which may walk away. */
  pathTarget: MazePoint | null = null;
  /** The mark of this walk has been shown. */
  private clickEffect = false;
  private isHeld = false;

  constructor() {
    super();
    this.level.contentPanel.ground.on('mousedown', this, this.mouseLongPressMove);
    this.frameLoop(1, this, this.aimAgain);
  }

  layout(): void {
    const { width, height } = ClientConfig;
    this.size(width, height);
    this.level.layout(width, height);
    this.panels.size(width, height);
  }

  /** Shows a level; null: nothing any more. */
  setData(mazeData: MazeData | null): void {
    this.pathTarget = null;
    this.level.setData(mazeData);
    this.panels.setData(mazeData);
  }

  override destroy(destroyChildren?: boolean): void {
    this.mouseUpStopMove();
    super.destroy(destroyChildren);
  }

  private mouseLongPressMove(e: PointerEvt): void {
    e.stopPropagation();
    this.pathFinger();
    this.isHeld = true;
    this.timerLoop(HOLD_MS, this, this.pathFinger);
    Stage.root.on('mouseup', this, this.mouseUpStopMove);
  }

  /** Ends a walk that follows the finger. */
  mouseUpStopMove(): void {
    this.isHeld = false;
    this.clearTimer(this, this.pathFinger);
    Stage.root.off('mouseup', this, this.mouseUpStopMove);
  }

  private pathFinger(): void {
    const { role, contentLayer } = this.level;
    if (role?.roleData?.locked || !contentLayer.mouseEnabled) {
      this.mouseUpStopMove();
      return;
    }
    const { x, y } = contentLayer.globalToLocal(new Point(Stage.mouseX, Stage.mouseY));
    this.pathTo(x, y);
  }

  /** Walks to a place. Where something bars the way he walks up to that, unless `triggerWithTarget` is false. */
  pathTo(x: number, y: number, triggerWithTarget = true): void {
    const { mazeData, role } = this.level;
    const hero = role?.roleData;
    if (!mazeData || !hero) return;
    this.pathTarget = null;
    const path = mazeData.findPath(hero.x, hero.y, x, y, triggerWithTarget);
    const aim = this.findBarrier() ?? { target: 0, type: MazeTarget.NONE };
    this.event('ROLE_MOVE_CLICK');
    this.clickEffect = this.isHeld;
    const walk = this.checkPathForGear(hero, path, aim, { x, y });
    if (!walk) {
      this.event('ROLE_MOVE_END', role);
      return;
    }
    this.showMark(walk.at(-1)!, this.checkClickSwitch(x, y) ? this.level.dynamicLayer : this.level.markLayer);
    this.event('ROLE_MOVE_START', role);
  }

  /** The place lies on a bridge or a foot switch, which would hide a mark below it. */
  checkClickSwitch(x: number, y: number): boolean {
    return !!this.level.mazeData?.pointList.some((point) => point.getSwitchPolygon()?.isIn({ x, y }));
  }

  /** Walks up to somebody, and after him if he walks away. */
  pathNpcRole(point: MazePoint, showMapLocation = false): void {
    const { mazeData, role } = this.level;
    const hero = role?.roleData;
    if (!mazeData || !hero) return;
    Object.assign(point, { markX: point.x, markY: point.y });
    const path = mazeData.findPath(hero.x, hero.y, point.x, point.y, true);
    const aim = this.findBarrier() ?? { target: point.id, type: MazeTarget.POINT };
    let isLeft = !!path?.length;
    if (path && !point.isFootSwitch()) {
      const end = path.at(-1)!;
      const apart = Math.max(point.getStandDistance() + hero.getStandDistance(), TALK_DISTANCE);
      const gap = apart - Astar.distance(end.x, end.y, point.x, point.y);
      if (gap > 0) isLeft = Astar.cutPath(path, gap);
    }
    const walk = isLeft ? this.checkPathForGear(hero, path, aim, null) : hero.setPath(null, null, aim.target, aim.type);
    if (!walk) {
      this.event('ROLE_MOVE_END', role);
      return;
    }
    if (showMapLocation) {
      this.clickEffect = false;
      this.showMark(walk.at(-1)!, this.level.dynamicLayer);
    }
    this.event('ROLE_MOVE_START', role);
  }

  private aimAgain(): void {
    const { level, pathTarget } = this;
    if (!pathTarget || level.pause || !level.role?.roleData?.path) return;
    const { x, y, markX, markY } = pathTarget;
    if (Astar.distance(x, y, markX, markY) > AIM_AGAIN) this.pathNpcRole(pathTarget);
  }

  /** What has barred the last way. */
  private findBarrier(): Aim | null {
    const { astar, pointDisablePolysMap } = this.level.mazeData!;
    const target = pointDisablePolysMap[astar.lastDisablePolyIndex] ?? 0;
    return astar.lastFlags & Astar.FLAG_BARRED && target ? { target, type: MazeTarget.POINT } : null;
  }

  /** Sends the hero along a path, or to the platform that he needs for it. Gives the way that he walks; null: none. */
  checkPathForGear(hero: RoleData, path: Place[] | null, { target, type }: Aim, tap: Place | null): Place[] | null {
    const gears = this.level.mazeData?.gearList ?? [];
    const end = path?.at(-1);
    if (!path || !end) return hero.setPath(path, null, target, type);
    const crossed = this.findCrossing(path, gears);
    if (crossed) {
      const { gear, isStart } = crossed;
      if (tap && (isStart ? gear.area : gear.toArea).isIn(tap)) return this.pathToGear(hero, gear, isStart);
      return this.walkTo(hero, isStart ? gear.startExit : gear.endExit, gear.index, MazeTarget.GEAR_IN_WAY);
    }
    for (const gear of gears) {
      for (const isStart of [true, false]) {
        const area = isStart ? gear.area : gear.toArea;
        if (tap && area.isIn(tap)) return this.pathToGear(hero, gear, isStart);
        if (area.isIn(end)) return this.walkTo(hero, isStart ? gear.startExit : gear.endExit, 0, MazeTarget.NONE);
      }
    }
    return hero.setPath(path, null, target, type);
  }

  /** Boards the platform when the hero is near enough, else walks to where one waits for it. */
  pathToGear(hero: RoleData, gear: MazeGear, isStart: boolean): Place[] | null {
    const [berth, exit] = isStart ? [gear.start, gear.startExit] : [gear.end, gear.endExit];
    const apart = Astar.distance(exit.x, exit.y, berth.x, berth.y);
    if (Astar.distance(hero.x, hero.y, berth.x, berth.y) >= 2 * apart) {
      return this.walkTo(hero, exit, gear.index, MazeTarget.GEAR);
    }
    hero.setPath(null);
    gear.trigger(hero, this.level.mazeData!);
    this.showMark(berth, this.level.dynamicLayer);
    return null;
  }

  /** The first gap that a way leads over, and on which side of it the hero comes to it. */
  private findCrossing(
    path: readonly Place[],
    gears: readonly MazeGear[],
  ): { gear: MazeGear; isStart: boolean } | null {
    for (let i = 1; i < path.length; i++) {
      const [from, to] = [path[i - 1], path[i]];
      const leg = Line2D.CACHE2.init(from, to);
      const crossed = gears.filter(
        ({ cutLine, toCutLine }) => cutLine.intersection(leg) || toCutLine.intersection(leg),
      );
      const sides = crossed.flatMap((gear) => [true, false].map((isStart) => ({ gear, isStart })));
      const far = ({ gear, isStart }: (typeof sides)[0]) => {
        const { x, y } = isStart ? gear.start : gear.end;
        return Astar.distance(from.x, from.y, x, y);
      };
      if (sides.length) return sides.reduce((best, side) => (far(side) < far(best) ? side : best));
    }
    return null;
  }

  private walkTo(hero: RoleData, { x, y }: Place, target: number, type: number): Place[] | null {
    return hero.setPath(this.level.mazeData!.findPath(hero.x, hero.y, x, y), null, target, type);
  }

  /** Shows where he walks to, once a walk. */
  private showMark({ x, y }: Place, layer: Sprite): void {
    if (this.clickEffect) return;
    this.clickEffect = true;
    TipsView.showEffect(MARK, layer, x, y);
  }

  getFlyEndPosition(itemId: number): Point {
    return this.panels.getFlyEndPosition(itemId);
  }

  getGuideList(): number[] {
    return [TARGET_GUIDE];
  }

  getGuideRect(): null {
    return null;
  }

  getGuideTarget(id: number): Sprite | null {
    const isBusy = GameData.fightData.fight || !this.level.mazeData;
    return id !== TARGET_GUIDE || isBusy ? null : this.panels.getDueTarget();
  }
}
