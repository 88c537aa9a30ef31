import { expect, it, vi } from 'vitest';
import { GameData } from '@/model/meta/GameData';
import { ItemPathCmd } from '@/modules/common/commands';
import { FightView } from '@/modules/fight/core/FightView';
import { play } from '../../../../test/play';

const open = async (...names: string[]) => {
  const game = await play('player', { whole: true });
  await game.tapInTurn('feature5013', ...names);
  return { game, data: GameData.sharpData };
};

it('strengthens the seal once for two taps, and shows the points to who leaves', async () => {
  const { game, data } = await open('entry1');
  await game.press('鋒芒活躍點數', '50');
  const before = data.singleScore;
  await game.tap('sealBtn');
  await game.tap('sealBtn');
  await game.rest();
  expect([data.sealStrongCount, data.singleScore]).toEqual([1, before + 50]);
  await game.tap('backBtn');
  await game.waitForText('獲得');
});

it('hands a quest in, and goes on with the next of its chain', async () => {
  const { game, data } = await open('entry3');
  const before = data.singleScore;
  await game.press('達成任務', '77500010');
  await game.tapInTurn('領取');
  await game.rest();
  expect([data.singleScore, !!GameData.questsData.questsDic?.[77500020]]).toEqual([before + 60, true]);
});

it('leads to a quest, and does not tell where points come from', async () => {
  const { game } = await open('entry3');
  const tell = vi.spyOn(ItemPathCmd, 'start');
  await game.tapInTurn('前往');
  expect(tell).not.toHaveBeenCalled();
});

it('fights the boss, comes back to him with the damage, and takes what that has brought', async () => {
  const { game, data } = await open('entry2', 'attackBtn', 'autoFormationBtn', 'startBtn');
  await game.rest();
  expect(data.hurt).toBe(0);
  await game.tap(FightView.instance!.controls.quickEndBtn!);
  await game.rest(3000);
  await game.tapInTurn('確定');
  await game.waitFor('awardBtn');
  const reached = data.getBossAwardTemplateList().filter((award) => data.getBossAwardState(award) === 'due');
  expect([reached.length > 0, reached.length < data.getBossAwardTemplateList().length]).toEqual([true, true]);
  await game.tapInTurn('awardBtn', '領取');
  await game.rest();
  expect(data.bossAwardReceiveds).toEqual([reached[0].id]);
});

it('closes all of its screens when it ends', async () => {
  const { game } = await open('entry4');
  await game.press('結束活動', '3010');
  await game.rest();
  expect([game.shows('itemList'), game.shows('entry4')]).toEqual([false, false]);
});
