import { expect, it } from 'vitest';
import { startWorld } from '../..';
import { experienceFor, gainExperience } from './growth';
import { warriorOf } from './warriors';

const PILLS = [32000001, 32000002, 32000003];
const [PROTAGONIST, INK] = [101, 221];
const ROBBER = 10050041;

/** The protagonist has level 60. A partner needs 44 at level 1, 96 at level 2, and 16284 at level 59. */
async function withPills(level: number, held: number[]) {
  const world = await startWorld();
  const client = await world.client('player');
  const player = world.player('player', '1');
  await world.step(() => {
    warriorOf(player, INK).level = level;
    player.bag.take(PILLS.map((id, i) => ({ id, num: player.bag.count(id) - held[i] })).filter(({ num }) => num));
  });
  return { world, client, player, pills: () => PILLS.map((id) => player.bag.count(id)) };
}

it.each([
  [
    'takes the smallest pills, and no more than needed',
    1,
    [5, 5, 5],
    1,
    { level: 2, exp: 56, upgradeTen: false },
    [4, 5, 5],
  ],
  ['goes on with larger ones', 59, [3, 2, 5], 1, { level: 60, upgradeTen: false }, [0, 0, 3]],
  ['goes as far as the pills last', 1, [2, 0, 0], 10, { level: 3, exp: 60, upgradeTen: false }, [0, 0, 0]],
  ["tells when the protagonist's level has stopped ten", 59, [0, 0, 5], 10, { level: 60, upgradeTen: true }, [0, 0, 3]],
  ['does not when the pills ran out before', 59, [1, 0, 0], 10, { level: 59, upgradeTen: false }, [0, 0, 0]],
  ['nor when ten just reach it', 50, [0, 0, 20], 10, { level: 60, upgradeTen: false }, [0, 0, 5]],
])('%s', async (_, level, held, levels, answer, left) => {
  const { client, pills } = await withPills(level, held);
  await client.call('warriorRO', 'upgradeWarriorLevel', INK, levels);
  expect(client.last(2804)).toMatchObject(answer);
  expect(pills()).toEqual(left);
});

it('keeps what a pill brings above the protagonist, also through a victory, until he has risen', async () => {
  const { world, client, player, pills } = await withPills(2, [0, 1, 0]);
  world.step(() => {
    player.profile.level = 3;
    Object.assign(warriorOf(player, PROTAGONIST), { level: 3, exp: 0 });
  });
  await client.call('warriorRO', 'useExpDan', INK, PILLS[1]);
  expect(client.last(2804)).toMatchObject({ templateId: INK, level: 3, exp: 1000 - 96 });

  await client.call('pveRO', 'attackNpc', ROBBER);
  await client.call('fightRO', 'startFight', client.last(1108).id);
  await client.call('fightRO', 'quickEnd', client.last(1108).id);
  await client.call('fightRO', 'fightAward');
  expect(warriorOf(player, INK)).toMatchObject({ level: 3, exp: 904 });

  world.step(() => gainExperience(player, PROTAGONIST, experienceFor(player, 2)));
  await client.call('warriorRO', 'upgradeWarriorLevel', INK, 1);
  expect(client.last(2804)).toMatchObject({ templateId: INK, level: 5, exp: 904 - 156 - 224 });
  expect(pills()).toEqual([0, 0, 0]);
});

it.each([
  ['upgradeWarriorLevel', PROTAGONIST, 1, 1, '主角不可使用升級道具'],
  ['useExpDan', PROTAGONIST, PILLS[0], 1, '主角不可使用升級道具'],
  ['upgradeWarriorLevel', INK, 1, 60, '夥伴等級不能超過主角等級'],
  ['useExpDan', INK, PILLS[0], 60, '夥伴等級不能超過主角等級'],
  ['useExpDan', INK, 10100001, 1, '這不是經驗丹'],
])('refuses %s for %i with %i at level %i', async (method, hero, what, level, text) => {
  const { client, pills } = await withPills(level, [1, 1, 1]);
  await client.call('warriorRO', method, hero, what);
  expect([client.last(1099).text, pills()]).toEqual([text, [1, 1, 1]]);
});
