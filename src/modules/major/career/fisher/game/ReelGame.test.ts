import { afterEach, expect, it } from 'vitest';
import { FishTemplate, FishWeightTemplate } from '@/conf/career/career';
import { setSources } from '@/engine/time/sources';
import { ReelGame, STEP_MS } from './ReelGame';

/** The dice fall in this order; the first throw places the zone. */
function struggle(dice: number[], fish: Partial<FishTemplate> = {}, nodes: number[] = []) {
  setSources({ chance: () => dice.shift() ?? 0 });
  const weight = Object.assign(new FishWeightTemplate(), { changeNodes: nodes, changeTime: 200 });
  const template = Object.assign(new FishTemplate(), {
    gapPercent: 20,
    loseTime: 20,
    speed: { key: 50, value: 50 },
    catchSpeed: { key: 50, value: 10 },
    ...fish,
    getFishWeightTemplate: () => weight,
  });
  return new ReelGame(template, 0);
}
const run = (game: ReelGame, ms: number, from = 0) => {
  let outcome: boolean | null = null;
  for (let now = from; now < from + ms && outcome === null; now += STEP_MS) outcome = game.step(now);
  return outcome;
};
afterEach(() => setSources(null));

it('lifts the hook while the reel is held, and fills the catch inside the zone', () => {
  const game = struggle([0.5]);
  expect(game.forceGreenBarPre).toBeCloseTo(0.4);
  game.isAdd = true;
  run(game, 1000);
  expect([game.currForceBar, game.currFishBar]).toEqual([expect.closeTo(0.5), expect.closeTo(0.11, 1)]);
  game.isAdd = false;
  run(game, 2000);
  expect([game.currForceBar, game.currFishBar]).toEqual([0, expect.closeTo(0, 1)]);
});

it('is lost on the first step after its time, even with the catch all but full', () => {
  const game = struggle([0.5]);
  game.currFishBar = 0.999;
  game.currForceBar = 0.5;
  expect([game.step(20_001), game.currFishBar]).toEqual([false, 0.999]);
  expect(game.step(20_000)).toBe(true);
});

it.each([
  ['left from beyond 0.2', 0.5, 0.5, 0.1],
  ['right from before it', 0, 0.6, 0.4],
  ['never past the end', 0, 5, 0.8],
])('jumps %s at a node of the catch', (_, start, dice, end) => {
  const game = struggle([start, dice], {}, [30]);
  game.currForceBar = game.forceGreenBarPre + 0.1;
  game.currFishBar = 0.299;
  game.step(0);
  run(game, 240, STEP_MS);
  expect(game.forceGreenBarPre).toBeCloseTo(end);
});

it('lets a node rest for a second', () => {
  const game = struggle([0.5, 0.5, 0.9], {}, [30]);
  const cross = (now: number) => {
    game.currForceBar = game.forceGreenBarPre + 0.1;
    game.currFishBar = 0.299;
    game.step(now);
    const before = game.forceGreenBarPre;
    run(game, 300, now + STEP_MS);
    return game.forceGreenBarPre !== before;
  };
  expect([cross(0), cross(500), cross(1100)]).toEqual([true, false, true]);
});
