import { area } from '../../game/area';
import { playerOf } from '../../game/neighbours';
import type { World } from '../../game/World';

export const elementsOf = area('elements', () => ({
  /** The tier that is fought, and the guards who have fallen in it. */
  tier: 1,
  passed: [] as number[],
  /** The award of the last tier was taken, too. */
  isDone: false,
}));

/** The tiers that somebody has passed. Of the residents nobody has come beyond the first. */
export function passedTiers(world: World, profileId: number): number {
  const player = playerOf(world, profileId);
  if (!player) return 1;
  const { tier, isDone } = elementsOf(player);
  return isDone ? tier : tier - 1;
}
