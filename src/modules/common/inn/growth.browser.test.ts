import { beforeEach, expect, it, vi } from 'vitest';
import { FlyResView } from '@/component/message/flights';
import { InnFeature } from '@/conf/inn/InnConstants';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { InnFurnitureService } from '@/model/service/common/inn/InnFurnitureService';
import { doBusiness } from '../../../../test/business';
import { type Game, play } from '../../../../test/play';
import { innOf } from '../../../../world/features/inn/inn';
import { InnView } from './InnView';

const [NEW_TABLE, NEW_TABLE_POINT, TABLE] = [100105, 20019240, 100101];

const { innData } = GameData;
let game: Game;

beforeEach(async () => {
  game = await play('player', { whole: true });
  await game.tap('feature1002');
  await game.waitFor('till');
});

const open = async (feature: number) => {
  await game.tap(`feature${feature}`);
  await game.pass(600);
};

it('buys a table, which appears in the room, and seats guests at it', async () => {
  await open(InnFeature.FURNITURE);
  await game.tap('添 置');
  await game.until(() => innData.scene!.pointMap[NEW_TABLE_POINT].available, 'the table has not come');
  expect([game.shows('添 置'), game.shows('till')]).toEqual([false, true]);
  // The other chairs are taken away.
  const state = innOf(game.player);
  state.furniture = state.furniture.filter(({ templateId }) => templateId === NEW_TABLE || templateId > 100200);
  await doBusiness(game, 90_000, () => innData.guestList.some(({ innGuestData }) => innGuestData.isSeated));
  expect(game.all(InnView)[0].getFurnitureView(innData.furnitureMap[NEW_TABLE])?.isSeen).toBe(true);
});

it('raises a piece while its popup stays, and dresses all tables from the tab of skins', async () => {
  await open(InnFeature.FURNITURE);
  const { level } = innData.furnitureMap[TABLE];
  await game.tap('升 級');
  await game.tap(await game.waitFor('upgradeBtn'));
  await game.until(() => !FlyResView.instance, 'the experience still flies');
  expect([innData.furnitureMap[TABLE].level, game.shows('upgradeBtn')]).toEqual([level + 1, true]);
  await game.tap('closeBtn');

  await game.tap('外觀');
  await game.tap(await game.waitFor('啟動'));
  await game.waitForText('啟動成功');
  await game.pass(1200);
  await game.tapAt(360, 1200);
  await game.pass(600);
  await game.tap(await game.waitFor('全部使用'));
  await game.waitFor('確定');
  await game.rest();
  await game.tap('確定');
  await game.until(() => game.text.includes('替換成功'), 'nothing tells of the new skin');
  expect(new Set(innData.getFtByCategory(1001).flatMap((one) => (one.level ? one.skin : [])))).toEqual(
    new Set([1001901]),
  );
});

it('opens the skins at the one that can be activated, though its kind has no piece yet', async () => {
  const [counter] = innData.getFtByCategory(1002);
  const bamboo = innData.furnitureSkinShowMap[1002901];
  counter.level = 0;
  vi.spyOn(bamboo, 'canActivate').mockReturnValue(true);
  for (const skin of innData.getSkinListByFurniture(1001)) skin.active = true;
  await open(InnFeature.FURNITURE);
  Facade.getService(InnFurnitureService).checkFurnitureTip();
  await game.pass(100);
  await game.tap('外觀');
  await game.waitFor('啟動');
  expect([game.shows('全部使用'), game.text.includes('未添置此類傢俱')]).toEqual([false, true]);
});

it('lights the last steps, rises to the next star, and lets the inn follow what shows', async () => {
  await open(InnFeature.INFO);
  await game.tap('客棧星級');
  for (const step of [9, 10]) {
    await game.tap(await game.waitFor('stepUpBtn'));
    await game.until(() => innData.inn.gradeStep === step, `no step ${step}`);
  }
  await game.tap(await game.waitFor('upGradeBtn'));
  await game.until(() => game.text.includes('戰力'), 'no result');
  await game.pass(2000);
  await game.tapAt(360, 1200);
  await game.pass(1000);
  expect([innData.inn.grade, innData.inn.gradeStep, game.shows('stepUpBtn')]).toEqual([2, 0, true]);
});

it('frees the button after a refusal, and keeps a step whose star was still being lit when the player left', async () => {
  await open(InnFeature.INFO);
  await game.tap('客棧星級');
  game.world.faults.aim('refuse', 'upgradeInnStarState');
  await game.tap(await game.waitFor('stepUpBtn'));
  await game.tap('stepUpBtn');
  await game.tap('backBtn');
  await game.pass(500);
  expect(innData.inn.gradeStep).toBe(innOf(game.player).inn.gradeStep);
  expect(innData.inn.gradeStep).toBe(9);
});

it('hires a partner and lets him go, but never the last one', async () => {
  await open(InnFeature.INFO);
  await game.tap('跑堂');
  const before = innData.waiterList.length;
  await game.tap('waiter1');
  await game.until(() => innData.waiterList.length === before - 1, 'he still works');
  await game.tap('waiter2');
  await game.pass(300);
  expect([game.text.includes('少俠！客棧不能沒有跑堂呀！'), innData.waiterList.length]).toEqual([true, before - 1]);
});

it('shows only the places that the inn still has when the line is there again', async () => {
  await open(InnFeature.INFO);
  await game.tap('跑堂');
  const shown = () => [3, 4].map((pos) => game.shows(`waiter${pos}`));
  expect(shown()).toEqual([true, true]);
  innOf(game.player).staff.pop();
  await game.reconnect();
  expect(shown()).toEqual([true, false]);
});

it('rises a level, flies the awards and shows each feature that has opened', async () => {
  await game.press('客棧等級', '2');
  await game.pass(2000);
  await game.press('客棧評價值裝滿');
  await open(InnFeature.INFO);
  await game.tap('awardBtn');
  await game.until(() => game.text.includes('客棧升級'), 'no result');
  await game.pass(1200);
  await game.tapAt(360, 1200);
  const seen: string[] = [];
  for (const name of ['客棧星級', '招財']) {
    await game.until(() => game.text.includes('新功能開啟') && game.text.includes(name), `nothing tells of ${name}`);
    seen.push(name);
    await game.pass(1200);
    await game.tapAt(360, 1200);
    await game.pass(600);
  }
  expect([seen.length, innData.inn.level, innData.showFeatureList]).toEqual([2, 3, []]);
});

it('closes the lucky draw by its X while coins fly, but not by a tap beside it', async () => {
  await open(InnFeature.DRAW);
  await game.tap('drawMoneyBtn');
  await game.until(() => FlyResView.instance, 'nothing flies');
  await game.tapAt(360, 1270);
  expect([!!FlyResView.instance, game.shows('drawMoneyBtn')]).toEqual([true, true]);
  await game.tap('closeBtn');
  expect([!!FlyResView.instance, game.shows('drawMoneyBtn')]).toEqual([true, false]);
});
