import { area } from '../../game/area';
import type { Player } from '../../game/Player';

export const FEAST = 100214;
export const FEASTS = 3;
/** The stamina that each brings. */
export const PORTION = 60;

/** The day on which the player last came to a feast, and how many of it he had. */
const eatenOf = area('feastsEaten', () => ({ day: 0, num: 0 }));

export function countFeast(player: Player) {
  const eaten = eatenOf(player);
  const day = player.world.clock.dayStart();
  if (eaten.day !== day) Object.assign(eaten, { day, num: 0 });
  eaten.num++;
}

/** What the feasts of a day had for him that he didn't take. */
export function staminaLeft(player: Player, day: number): number {
  const eaten = eatenOf(player);
  if (!player.hasFeature(FEAST)) return 0;
  return PORTION * (FEASTS - (eaten.day === day ? eaten.num : 0));
}
