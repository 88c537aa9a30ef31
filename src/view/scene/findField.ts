import { ClientConfig } from '@/conf/ClientConfig';
import { FightLayout } from '@/conf/FightLayout';
import type { FightRecord } from '@/model/meta/fight/FightRecord';
import type { MapTemplate } from '@/model/meta/pve/MapTemplate';
import { EYE } from './SceneCamera';

type Place = { x: number; y: number };

const CELLS = 9;
/** Somebody in the air is worse than all empty cells there. */
const [TAKEN, EMPTY] = [20, 1];
const STEP = 60;
const REACH = 8;

/** Where the camera has to look so that both sides of a fight stand on firm ground, as near to the hero as there is such a place. */
export function findField(map: MapTemplate, hero: Place, { attacker, defender }: FightRecord): Place {
  const { width, height } = ClientConfig;
  const cells = [attacker, defender].flatMap((team) =>
    Array.from({ length: CELLS }, (_, pos) => {
      const { x, y } = FightLayout.getPosition(pos, team.side);
      return { x: x - width / 2, y: y - height * EYE, cost: team.getWarriorByPos(pos) ? TAKEN : EMPTY };
    }),
  );
  cells.sort((a, b) => b.cost - a.cost);
  const inside = (at: number, before: number, behind: number, whole: number) =>
    Math.max(before, Math.min(whole - behind, at));
  let best = hero;
  let least = Number.POSITIVE_INFINITY;
  for (const [dx, dy] of steps) {
    const x = inside(hero.x + dx, width / 2, width / 2, map.width);
    const y = inside(hero.y + dy, height * EYE, height * (1 - EYE), map.height);
    let cost = 0;
    for (const cell of cells) {
      if (!map.findPoint({ x: x + cell.x, y: y + cell.y })) cost += cell.cost;
      if (cost >= least) break;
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
