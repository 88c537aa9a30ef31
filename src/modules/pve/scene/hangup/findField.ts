import { ClientConfig } from '@/conf/ClientConfig';
import { FightLayout } from '@/conf/FightLayout';
import type { MapTemplate } from '@/model/meta/pve/MapTemplate';
import { EYE } from '@/view/scene/SceneCamera';

type Place = { x: number; y: number };

const SIDES = [4, 8];
const CELLS = 9;
const STEP = 120;
const REACH = 3;

/** Where the camera has to look so that both sides of a fight stand on firm ground, as near to the hero as there is such a place. */
export function findField(map: MapTemplate, hero: Place): Place {
  const { width, height } = ClientConfig;
  const cells = SIDES.flatMap((side) =>
    Array.from({ length: CELLS }, (_, pos) => {
      const { x, y } = FightLayout.getPosition(pos, side);
      return { x: x - width / 2, y: y - height * EYE };
    }),
  );
  const inside = (at: number, before: number, behind: number, whole: number) =>
    Math.max(before, Math.min(whole - behind, at));
  let best = hero;
  let fewest = Number.POSITIVE_INFINITY;
  for (const [dx, dy] of steps) {
    const x = inside(hero.x + dx, width / 2, width / 2, map.width);
    const y = inside(hero.y + dy, height * EYE, height * (1 - EYE), map.height);
    let wet = 0;
    for (const cell of cells) {
      if (!map.findPoint({ x: x + cell.x, y: y + cell.y }) && ++wet >= fewest) break;
    }
    if (wet < fewest) [best, fewest] = [{ x, y }, wet];
    if (!wet) break;
  }
  return best;
}

/** Around the hero, the nearest first. */
const steps = Array.from({ length: (2 * REACH + 1) ** 2 }, (_, i) => [
  ((i % (2 * REACH + 1)) - REACH) * STEP,
  (Math.floor(i / (2 * REACH + 1)) - REACH) * STEP,
]).sort((a, b) => Math.hypot(...a) - Math.hypot(...b));
