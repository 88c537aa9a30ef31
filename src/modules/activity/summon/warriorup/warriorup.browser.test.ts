import { expect, it } from 'vitest';
import { GameData } from '@/model/meta/GameData';
import { FightView } from '@/modules/fight/core/FightView';
import { play } from '../../../../../test/play';

const OVER = '活動已經結束！';

const open = async (...names: string[]) => {
  const game = await play('player', { whole: true });
  await game.tapInTurn('feature5012', ...names);
  return game;
};

const theme = () => GameData.upData.typeDic[1];

it('draws for the hero who was chosen, also after a refusal', async () => {
  const game = await open('entry1', 'tenBtn', 'confirmBtn');
  const tickets = () => GameData.itemData.getItemNum(theme().getLotteryTemplate().consume!.id);
  const before = tickets();
  expect(theme().lotteryInfoId).toBe(theme().getTypeInfoList()[0].id);
  game.world.faults.aim('refuse', 'lottery');
  await game.tapInTurn('tenBtn', 'tenBtn');
  expect([before - tickets(), theme().lotteryCount]).toEqual([10, 10]);
});

it('ends an event at once while the player arranges his heroes', async () => {
  const game = await open('entry4', 'attackBtn');
  await game.waitFor('startBtn');
  expect(GameData.upData.warriorUpBossFormation).toBe(true);
  await game.press('結束活動', '3006');
  await game.tapInTurn('確定');
  expect([game.shows('startBtn'), game.shows('attackBtn'), game.shows('entry4')]).toEqual([false, false, false]);
  expect([GameData.upData.warriorUpBossFormation, GameData.fightData.fight]).toEqual([false, null]);
});

it('lets a fight be played out before, and counts its damage', async () => {
  const game = await open('entry4', 'attackBtn', 'autoFormationBtn', 'startBtn');
  await game.press('結束活動', '3006');
  await game.rest();
  expect(game.text).not.toContain(OVER);
  await game.tap(FightView.instance!.quickEndBtn!);
  await game.rest(3000);
  await game.tapInTurn('確定');
  await game.waitForText(OVER);
  const awards = theme().getBossHurtAwardListByTypeAndDay();
  const reached = awards.filter((award) => theme().getHurtState(award) !== 'unreached');
  expect([reached.length > 0, reached.length < awards.length, theme().rank > 0]).toEqual([true, true, true]);
});

it('takes a day once, and shows the packs that the summons lead to', async () => {
  const game = await open('entry2', 'receiveBtn');
  await game.tapAt(360, 60);
  expect(theme().totalLoginReceiveds).toHaveLength(1);
  await game.tapInTurn('backBtn', 'entry1', 'giftBtn');
  expect(game.text).toContain('每日小禮');
});
