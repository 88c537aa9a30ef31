import { expect, it, onTestFinished } from 'vitest';
import { setSources } from '@/engine/time/sources';
import { DAY } from '@/utils/spans';
import { startWorld } from '../..';

/** What the events keep of a player and of all, once each is in a later run than that in which he was first met. */
async function laterRuns(isPractised: boolean) {
  setSources({ chance: () => 0.5 });
  const world = await startWorld();
  onTestFinished(() => world.stop());
  (await world.client('player')).close();
  const player = world.player('player', '1');
  Object.assign(player, { practised: isPractised });
  world.advance(25 * DAY);
  await world.client('player');
  const kept = [player.states, world.memory.saved.shared].map((states: Record<string, any>) =>
    Object.keys(states.activityAreas).map((name) => [name, states[name]]),
  );
  return Object.fromEntries(kept.flat());
}

it('begins later runs for who has played for long as for anybody else', async () => {
  expect(await laterRuns(true)).toEqual(await laterRuns(false));
});
