import { chance } from '@/engine/time/sources';
import type { MineRecord } from '@/model/meta/activity/OpenWeaponMine';
import { shared } from '../../game/area';
import type { World } from '../../game/World';
import { rowsOf } from '../../sheets';
import { activity } from '../activity/blocks';

/** Rows of the kinds. */
export const [BIG, ORDINARY] = [1, 2];
const MINES = 9;
const BIG_MINES = 2;

export const hunt = activity(3026);

/** The same for everybody. No id comes twice, since old lines of the chat still name them. */
const groundOf = shared('openMines', () => ({ day: 0, lastId: 0, mines: [] as MineRecord[] }));

export function layMines(world: World) {
  const ground = groundOf(world);
  const places = rowsOf('openMinePoint').map(({ id }) => ({ point: id, order: chance() }));
  places.sort((a, b) => a.order - b.order);
  ground.day = world.clock.dayStart();
  ground.mines = places.slice(0, MINES).map(({ point }, i) => ({
    id: ++ground.lastId,
    point,
    type: i < BIG_MINES ? BIG : ORDINARY,
    time: world.clock.now(),
  }));
}

export function todaysMines(world: World): MineRecord[] {
  if (!hunt.isOn(world)) return [];
  if (groundOf(world).day !== world.clock.dayStart()) layMines(world);
  return groundOf(world).mines;
}
