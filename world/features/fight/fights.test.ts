import { afterEach, beforeEach, expect, it } from 'vitest';
import { type LocalWorld, startWorld } from '../..';
import type { Client } from '../../game/Client';

const [DECIDED, OPENED] = [1105, 1108];
const [ROBBER, CAVE] = [10050041, 21];

let world: LocalWorld;
beforeEach(async () => {
  world = await startWorld();
});
afterEach(() => world.stop());

const goods = () => world.player('player', '1').bag.items.reduce((sum, { num }) => sum + num, 0);

it.each<[how: string, wins: boolean, fight: (client: Client) => Promise<unknown>]>([
  ['while he arranges it', false, async () => {}],
  ['in the middle of it', true, (client) => client.call('fightRO', 'startFight', client.last(OPENED).id)],
  [
    'before its end has shown',
    true,
    async (client) => {
      await client.call('fightRO', 'startFight', client.last(OPENED).id);
      await client.call('fightRO', 'quickEnd', client.last(OPENED).id);
      expect(client.last(DECIDED)).toBeDefined();
    },
  ],
])('frees a player who has closed the game %s, and gives him what he has won', async (_, wins, fight) => {
  const client = await world.client('player');
  const before = goods();
  await client.call('pveRO', 'attackNpc', ROBBER);
  await fight(client);
  client.close();
  const again = await world.client('player');
  expect(goods() > before).toBe(wins);
  await again.call('teamRO', 'createTeam', 1);
  await again.call('teamRO', 'changePosition', 101, 0);
  await again.call('teamRO', 'initTeamFight', 1);
  expect(again.last(OPENED).type).toBe(CAVE);
});
