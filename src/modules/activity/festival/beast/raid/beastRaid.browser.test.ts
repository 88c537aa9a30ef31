/*
 * Plays the raid through in a running game, comparing the player's items and the raid's data
 * before and after each step. One test follows the usual path from attack to stage award to
 * exchange. The other empties the bag of charms first and follows the prompt to the quests.
 */
import { expect, it } from 'vitest';
import type { AwardBox } from '@/component/claim/AwardBox';
import { GameData } from '@/model/meta/GameData';
import { play } from '../../../../../../test/play';

const [CHARM, TOKEN] = [34000012, 34000013];
/**
 * Picked up once at load, before a game starts, so the checks rely on this object being updated in
 * place.
 */
const { monsterData: data } = GameData.profile.activityData;
const held = (id: number) => GameData.itemData.getItemNum(id);

it('attacks the raiding beasts, takes an award, and spends what they leave behind', async () => {
  const game = await play('player', { whole: true });
  await game.tap(await game.waitFor('feature5022'));
  await game.rest();
  const [charms, level, life] = [held(CHARM), data.monsterLevel, data.monsterHp];
  await game.tap('tenBtn');
  await game.pass(3000);
  // Ten charms may beat it or not.
  expect([charms - held(CHARM), data.monsterLevel > level || data.monsterHp < life]).toEqual([10, true]);
  await game.tap('stop6');
  await game.pass(1500);
  await game.tapAt(360, 1240);
  await game.rest();
  expect(data.monsterStageReceived).toEqual([1, 2]);
  expect(game.find<AwardBox>('stop6').stop?.state).toBe('taken');

  await game.tap('feature502204');
  await game.rest();
  // Counted after the award, so that what it gave does not blur the 15 spent.
  const tokens = held(TOKEN);
  await game.tap('15');
  await game.pass(1500);
  expect([tokens - held(TOKEN), data.exchangeDic[4].count]).toEqual([15, 1]);
});

it('leads to its quests and packs when the charms are used up', async () => {
  const game = await play('player', { whole: true });
  // Taking exactly the number held leaves none, which brings up the prompt.
  game.world.step(() => game.player.bag.take([{ id: CHARM, num: held(CHARM) }]));
  await game.tap(await game.waitFor('feature5022'));
  await game.rest();
  await game.tap('oneBtn');
  await game.tap(await game.waitFor('前往'));
  await game.rest();
  expect(game.text).toContain('挑戰仙盟首領1次');
});
