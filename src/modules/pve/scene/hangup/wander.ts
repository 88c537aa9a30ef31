/*
 * Finds the next stretch for a figure that walks about by itself. A map with way points gets a
 * random one as target, any other map is roamed by turns and straight legs, with the state kept
 * between calls.
 */
import { Astar } from '@/model/meta/pve/Astar';
import type { MapTemplate } from '@/model/meta/pve/MapTemplate';
import { ArrayUtil } from '@/utils/ArrayUtil';

type Place = { x: number; y: number };

const STRAIGHT_LEGS = 3;
const TURN = 120;
const LONGEST_LEG = 400;
const TRIES = 10;

/** The way of somebody who has nowhere to go: a turn, some legs straight on, and a turn again. */
export class Wander {
  private from: Place | null = null;
  private straightNum = 0;

  /** Null when he has found none for now. */
  nextLeg(map: MapTemplate, hero: Place): Place[] | null {
    // A try fails without a path or with one shorter than 1.
    for (let i = 0; i < TRIES; i++) {
      const path = map.wayPointList.length ? toWayPoint(map, hero) : this.roam(map, hero);
      if (path && Astar.lengthOf(path) >= 1) return path;
    }
    return null;
  }

  private roam(map: MapTemplate, { x, y }: Place): Place[] | null {
    const { from } = this;
    // A turn sets the count to 0 and three straight legs bring it to 3, so the fifth leg turns
    // again.
    const turns = !from || this.straightNum >= STRAIGHT_LEGS;
    const target = turns
      ? map.findNextPoint(x, y, from?.x ?? 0, from?.y ?? 0, TURN)
      : map.goStraight(x, y, from.x, from.y);
    this.straightNum = turns ? 0 : this.straightNum + 1;
    if (!target) {
      // Forgetting the last place makes the next leg a turn.
      this.from = null;
      return [{ x, y }, from && map.findPoint(from) ? from : map.findNear(x, y)];
    }
    const path = map.findPath(x, y, target.x, target.y);
    if (!path) return null;
    // Read before the path is cut.
    this.from = path.at(-2) ?? null;
    Astar.cutPathFromBegin(path, LONGEST_LEG);
    return path;
  }
}

function toWayPoint(map: MapTemplate, { x, y }: Place): Place[] | null {
  const target = ArrayUtil.getRandom(map.wayPointList)!;
  return map.findPath(x, y, target.x, target.y);
}
