import { area } from '../../game/area';
import { playerOf } from '../../game/neighbours';
import type { World } from '../../game/World';
import { mirages } from './mirages';

export const mirageRunOf = area('xuyuMirage', ({ practised }) => ({
  stage: 1,
  passId: practised ? 3 : 0,
  farthestPointId: practised ? 3 : 0,
  /** The box of the last grade waits. */
  receivable: false,
  awards: [] as number[],
  buyDoubleAward: false,
  doublePointAwardReceived: [] as number[],
  doubleStageAwardReceived: [] as number[],
  /** What is left of the heroes' energy, by their ids. Who isn't in it has all of it. */
  energy: {} as Record<number, number>,
  /** Who waits for the player's answer, by his id; 0 when nobody does. */
  event: 0,
}));

/** How far somebody has ever come. The residents go as far as their level lets them. */
export function farthestGrade(world: World, { profileId, level }: { profileId: number; level: number }): number {
  const player = playerOf(world, profileId);
  return player ? mirageRunOf(player).farthestPointId : Math.min(mirages.length, Math.floor(level / 2));
}
