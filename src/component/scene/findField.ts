import { ClientConfig } from '@/conf/ClientConfig';
import { FightLayout } from '@/conf/FightLayout';
import type { FightRecord } from '@/model/meta/fight/FightRecord';
import type { MapTemplate } from '@/model/meta/pve/MapTemplate';
import { EYE } from './SceneCamera';

type Place = { x: number; y: number };

/** The corners of a side first: if anything of it hangs over an edge, they do. */
const CELLS = [6, 8, 0, 2, 3, 5, 7, 1, 4];
/** Somebody in the air is worse than a field without cells. */
const [FIGHTER, CELL] = [20, 1];
const STEP = 60;
const REACH = 8;

/** Where the camera has to look so that both sides of a fight stand on firm ground, as near to the hero as there is such a place. */
export function findField(map: MapTemplate, hero: Place, { attacker, defender }: FightRecord): Place {
  const { width, height } = ClientConfig;
  const teams = [attacker, defender];
  const cells = teams.flatMap(({ side }) => CELLS.map((pos) => [pos, side] as const));
  const fighters = teams.flatMap(({ warriorList }) =>
    warriorList.map(({ pos, side }) => FightLayout.getPosition(pos, side)),
  );
  const inside = (at: number, before: number, behind: number, whole: number) =>
    Math.max(before, Math.min(whole - behind, at));
  let best = hero;
  let least = Number.POSITIVE_INFINITY;
  for (const [dx, dy] of steps) {
    const x = inside(hero.x + dx, width / 2, width / 2, map.width);
    const y = inside(hero.y + dy, height * EYE, height * (1 - EYE), map.height);
    const hasGround = (place: Place) => map.findPoint({ x: x + place.x - width / 2, y: y + place.y - height * EYE });
    let cost = FIGHTER * fighters.filter((place) => !hasGround(place)).length;
    for (const [pos, side] of cells) {
      if (cost >= least) break;
      if (!FightLayout.hasFooting(pos, side, hasGround)) cost += CELL;
    }
    if (cost < least) [best, least] = [{ x, y }, cost];
    if (!cost) break;
  }
  return best;
}

/** Around the hero, the nearest first. */
const steps = Array.from({ length: (2 * REACH + 1) ** 2 }, (_, i) => [
  ((i % (2 * REACH + 1)) - REACH) * STEP,
  (Math.floor(i / (2 * REACH + 1)) - REACH) * STEP,
]).sort((a, b) => Math.hypot(...a) - Math.hypot(...b));
