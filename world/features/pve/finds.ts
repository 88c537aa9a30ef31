import { COPPER } from '@/conf/goods';
import { area } from '../../game/area';
import type { Player } from '../../game/Player';
import { rowsOf } from '../../sheets';

const SHINES = 2112;
const SHINES_MS = 180_000;
const FIRST_SCENE = 1001;

/** What a player has opened and taken in the scenes. */
export const findsOf = area('sceneFinds', ({ practised }) => ({
  sceneBoxOpenMap: {} as Record<number, number>,
  sceneBoxClickMap: {} as Record<number, number>,
  sceneAwards: practised ? [FIRST_SCENE] : [],
  /** Today's shining points. */
  shines: {} as Record<number, { id: number; endTime: number; received: boolean; awardsMap: Record<number, number> }>,
}));

/** Those of a scene begin to shine when the player first comes there in a day. */
export function showShines(player: Player, sceneId: number, ms = SHINES_MS) {
  const { shines } = findsOf(player);
  const here = rowsOf('pveShine').filter(({ scene }) => scene === sceneId);
  for (const { id = 0 } of here) {
    shines[id] ??= { id, endTime: player.world.clock.now() + ms, received: false, awardsMap: { [COPPER]: 150 } };
  }
  if (here.length) player.push(SHINES, Object.values(shines));
}
