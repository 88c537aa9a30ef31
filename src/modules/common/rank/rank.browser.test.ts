import { expect, it } from 'vitest';
import { Facade } from '@/core/mvc';
import type { Sprite } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { RankCmd, RankGoalCmd, RankTypeCmd } from '@/modules/common/commands';
import { play } from '../../../../test/play';
import { neighbours } from '../../../../world/game/neighbours';

it('leads from the rank hall to a list, which never shows that of another rank', async () => {
  const game = await play();
  await game.open(RankCmd);
  await game.until(() => game.text.includes('戰力榜'));
  // It belongs to an event.
  expect(game.text).not.toContain('共鳴榜');
  await game.tap('客棧榜');
  await game.until(() => game.text.includes('虛位以待'));
  expect(game.text).toContain('客棧6級');

  GameData.rankData.change({ type: 1, rankList: [{ profileId: 5, rank: 1, name: '別處的人' }], myRank: 7 });
  Facade.notify('RECONNECTED');
  expect(game.text).not.toContain('別處的人');
  await game.until(() => GameData.rankData.type === 2);
});

it('opens the card of whoever is tapped: in the hall, on the podium, in a row', async () => {
  neighbours[4].name = '<b>無名</b>#r客';
  const game = await play();
  const opened = async (target: Sprite | [x: number, y: number]) => {
    await (Array.isArray(target) ? game.tapAt(...target) : game.tap(target));
    await game.until(() => game.shows('copyBtn'));
    await game.rest();
    const name = game.find('nameLabel').text;
    await game.tap('closeBtn');
    return name;
  };
  const hall = await game.open(RankCmd);
  expect(await opened(hall.rankList.getCell(1).headView.children[0])).toBe('陸長歌');
  expect(game.shows('pageView')).toBe(false);

  const list = await game.open(RankTypeCmd, 3);
  expect(await opened([360, list.y + 160])).toBe('沈聽雨');
  expect(await opened(list.page.rankList.getCell(1).head)).toBe('<b>無名</b>#r客');
});

it('puts the goals whose award was taken first', async () => {
  const game = await play();
  await game.open(RankGoalCmd, 3);
  await game.until(() => game.text.includes('全服首位戰力達到5萬'));
  await game.rest();
  await game.tap('領取');
  await game.until(() => game.text.includes('已領取'));
  expect(GameData.profile.simpleData.rankGoalReceived).toEqual([301]);
});

it('shows the clans in a list of their own', async () => {
  const game = await play();
  await game.open(RankCmd);
  await game.until(() => game.text.includes('仙盟榜'));
  await game.tap('仙盟榜');
  await game.until(() => game.text.includes('半山亭'));
  expect([game.text.includes('第1名'), GameData.clanData.getClanMapTop3()[1].name]).toEqual([true, '聽潮閣']);
});
