import { expect, it } from 'vitest';
import { GameData } from '@/model/meta/GameData';
import { type Game, play } from '../../../../../test/play';

const open = async (...names: string[]) => {
  const game = await play('player', { whole: true });
  await tap(game, 'feature5012', ...names);
  return game;
};

async function tap(game: Game, ...names: string[]) {
  for (const name of names) {
    await game.tap(await game.waitFor(name));
    await game.rest();
  }
}

const theme = () => GameData.upData.typeDic[1];

it('draws for the hero who was chosen, also after a refusal', async () => {
  const game = await open('entry1', 'chooseBtn', 'confirmBtn');
  const tickets = () => GameData.itemData.getItemNum(theme().getLotteryTemplate().consume!.id);
  const before = tickets();
  expect(theme().lotteryInfoId).toBe(theme().getTypeInfoList()[0].id);
  game.world.faults.aim('refuse', 'lottery');
  await tap(game, 'tenBtn', 'tenBtn');
  expect([before - tickets(), theme().lotteryCount]).toEqual([10, 10]);
});

it('fights the boss with lent heroes, and ends with the event', async () => {
  const game = await open('entry4', 'attackBtn');
  await game.waitFor('startBtn');
  expect(GameData.upData.warriorUpBossFormation).toBe(true);
  await game.press('結束活動', '3006');
  await tap(game, '確定');
  expect([game.shows('startBtn'), game.shows('attackBtn'), game.shows('entry4')]).toEqual([false, false, false]);
  expect([GameData.upData.warriorUpBossFormation, GameData.fightData.fight]).toEqual([false, null]);
});

it('takes a day once, and shows the packs that the summons lead to', async () => {
  const game = await open('entry2', 'receiveBtn');
  await game.tapAt(360, 60);
  expect(theme().totalLoginReceiveds).toHaveLength(1);
  await tap(game, 'backBtn', 'entry1', 'giftBtn');
  expect(game.text).toContain('每日小禮');
});
