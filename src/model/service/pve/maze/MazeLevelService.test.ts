import { expect, it, vi } from 'vitest';
import { GameConfig } from '@/conf/GameConfig';
import { CounterId } from '@/conf/profile/CounterId';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import { MazeData } from '@/model/meta/maze/MazeData';
import { playGame } from '../../../../../world/playGame';
import { MazeLevelService } from './MazeLevelService';
import { MazeService } from './MazeService';

const CELLAR = 2002;
const { mazeData, profile } = GameData;

async function openMaze() {
  const game = await playGame('player', MazeService, MazeLevelService);
  Facade.getService(MazeService).refreshTheMaze(CELLAR, 1);
  await game.settle();
  await game.settle();
  return game;
}

it.each([
  ['a map', 82100001, 821, MazeData.FLAG_MAP, null, ['MAZE_MINI_MAP_UPDATE']],
  ['a charm against monsters', 82400001, 824, MazeData.FLAG_AVOID, null, ['MAZE_AVOID_MONSTER_UPDATE']],
  ['a blessing, which changes no flag', 81100001, 811, 0, { templateId: 1 }, ['MAZE_USE_ITEM']],
])('tells the level of %s', async (_, itemId, category, revealed, buff, expected) => {
  const game = await openMaze();
  const sheet = vi.spyOn(GameConfig, 'getItemTemplate').mockReturnValue({ category } as never);
  game.notices.length = 0;
  game.answer(4505, { itemId, flag: mazeData.flags | revealed, buff });
  sheet.mockRestore();
  expect(game.notices.map(([name]) => name)).toEqual(expected);
  expect(mazeData.useItemMap[itemId] ?? 0).toBe(buff ? 1 : 0);
  expect(mazeData.buffList).toMatchObject(buff ? [buff] : []);
});

it('sends the hero in with all that he wears', async () => {
  const looks = { bodyAssets: 110102, weaponAssets: 77 };
  vi.spyOn(profile, 'getBodyAssets').mockReturnValue(looks.bodyAssets);
  vi.spyOn(profile, 'getWeaponAssets').mockReturnValue(looks.weaponAssets);
  await openMaze();
  vi.restoreAllMocks();
  expect(mazeData.role).toMatchObject(looks);
});

it('heals the warriors that it knows, and the walking hero with his own', async () => {
  const game = await openMaze();
  const [hero] = mazeData.warriorList.filter(({ major }) => major);
  const draw = vi.fn();
  for (const shown of [hero, mazeData]) shown.onUpdate(draw, draw);
  game.answer(4510, [
    { templateId: hero.templateId, hp: hero.totalHp / 2 },
    { templateId: 999, hp: 1 },
  ]);
  expect([hero.hpPercent, mazeData.role?.hpPercent, draw.mock.calls.length]).toEqual([0.5, 0.5, 2]);
});

it('changes the point that the server names, whatever its row in the sheet', async () => {
  const game = await openMaze();
  const [point, other] = mazeData.pointList;
  game.answer(4504, { pointVO: { id: point.id, templateId: other.templateId, boxClick: 7 } });
  expect([point.boxClick, other.boxClick]).toEqual([7, 0]);
});

it('refreshes a trader within the limit of the day', async () => {
  const game = await openMaze();
  const cd = profile.getCd(CounterId.MAZE_SHOP_REFRESHES);
  vi.spyOn(GameUtil, 'checkMoney').mockReturnValue(true);
  vi.spyOn(cd, 'getBuyCount').mockReturnValue(cd.getVipBuyCount());
  Facade.getService(MazeLevelService).refreshMazeShop(7);
  expect(game.shown('AlertView.alert')[0][0].content).toContain('今日已達刷新上限');
  expect(game.calls.some(([, method]) => method === 'refreshMazeShop')).toBe(false);
});
