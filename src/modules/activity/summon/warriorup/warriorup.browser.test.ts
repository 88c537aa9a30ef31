import { expect, it } from 'vitest';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { RankService } from '@/model/service/common/rank/RankService';
import { FightView } from '@/modules/fight/core/FightView';
import { play } from '../../../../../test/play';
import { WarriorUpPassViewItem } from './quests/WarriorUpPassViewItem';

const OVER = '活動已經結束！';
const POWER_RANK = 3;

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

it('raises the pass by a quest, pays its levels, and sells the rest of them', async () => {
  const game = await open('entry3');
  const { passLevel, passExp } = theme();
  await game.press('達成任務', '77200010');
  await game.tapInTurn('領取');
  await game.tapAt(360, 60);
  expect([theme().passLevel, theme().passExp]).toEqual([passLevel, passExp + 40]);
  await game.tapInTurn('通行令');
  const row = game.all(WarriorUpPassViewItem).find((one) => !one.isPreview && one.data?.level === 10);
  await game.tap(row!.freeList.cells[0]);
  await game.rest();
  await game.tapAt(360, 60);
  expect(theme().passBaseReceives).toContain(10);
  await game.press('買下商品', '9741');
  await game.rest();
  expect([theme().buyHighPass, theme().passLevel]).toEqual([true, passLevel + 10]);
  expect(theme().passHighReceives).toHaveLength(passLevel + 10);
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
  await game.tap(FightView.instance!.controls.quickEndBtn!);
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

it('ranks those who have hurt the boss, also when the player has looked at another list since', async () => {
  const game = await open('entry4');
  Facade.getService(RankService).getRankList(POWER_RANK);
  await game.rest();
  await game.tapInTurn('rankBtn');
  expect(GameData.rankData.type).toBe(theme().getTemplate().rank);
});
