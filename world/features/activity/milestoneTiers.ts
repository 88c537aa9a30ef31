import { COPPER, JADE } from '@/conf/goods';
import type { Rung } from './blocks';

const [PILL, GREAT_PILL] = [32000002, 32000003];
const [STONE, FINE_STONE] = [32400011, 32400012];
const [STAR_SAND, SEAL, ENERGY, PEARL] = [34000020, 34000021, 34000022, 34000023];

type Tier = [need: number, ...awards: [item: number, num: number][]];

const tiers = (activity: number, rows: Tier[]): Rung[] =>
  rows.map(([need, ...awards], i) => ({
    id: activity * 100 + i + 1,
    need,
    awards: awards.map(([id, num]) => ({ id, num })),
  }));

/** By activity. The client has no sheet of them: they come with the lists. */
export const milestoneTiers: Record<number, Rung[]> = {
  3001: tiers(3001, [
    [30, [JADE, 60], [PILL, 10], [COPPER, 10_000]],
    [300, [STONE, 3], [STAR_SAND, 10], [COPPER, 30_000]],
    [1000, [FINE_STONE, 3], [PEARL, 10], [GREAT_PILL, 5]],
    [3000, [FINE_STONE, 5], [SEAL, 3], [ENERGY, 5], [JADE, 500]],
    [10_000, [FINE_STONE, 20], [SEAL, 10], [ENERGY, 20], [JADE, 2000]],
  ]),
  3017: tiers(3017, [
    [200, [PILL, 10], [COPPER, 10_000]],
    [1000, [STONE, 2], [PEARL, 5], [COPPER, 30_000]],
    [3000, [STONE, 5], [STAR_SAND, 15], [GREAT_PILL, 3]],
    [8000, [FINE_STONE, 3], [ENERGY, 5], [GREAT_PILL, 8]],
    [20_000, [FINE_STONE, 10], [SEAL, 5], [ENERGY, 10], [STAR_SAND, 50]],
  ]),
  3018: tiers(3018, [
    [30, [JADE, 30], [COPPER, 8000]],
    [100, [JADE, 100], [STONE, 1], [PILL, 15]],
    [300, [JADE, 300], [FINE_STONE, 1], [PEARL, 8]],
    [600, [JADE, 600], [FINE_STONE, 3], [ENERGY, 3]],
    [990, [JADE, 1000], [FINE_STONE, 5], [SEAL, 3], [GREAT_PILL, 10]],
  ]),
  3019: tiers(3019, [
    [1, [JADE, 50], [PILL, 5], [COPPER, 10_000]],
    [3, [STONE, 2], [STAR_SAND, 5], [COPPER, 20_000]],
    [5, [JADE, 150], [PEARL, 6], [GREAT_PILL, 2]],
    [7, [FINE_STONE, 2], [ENERGY, 3], [COPPER, 60_000]],
    [14, [FINE_STONE, 5], [SEAL, 3], [JADE, 500]],
  ]),
};
