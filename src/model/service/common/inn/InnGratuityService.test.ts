/*
 * Drives the tip service through a game opened afresh for each test, with tips made by pressing
 * 客棧打賞 and the results read from the shared innData. It follows tips from the table into the
 * purse, or off the table when time runs out.
 */
import { beforeEach, expect, it } from 'vitest';
import { INN_COPPER } from '@/conf/inn/InnConstants';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { openInn, shutDoor } from '../../../../../test/inn';
import { InnGratuityService } from './InnGratuityService';

const FIRST_TABLE = 100101;

const { innData } = GameData;
let game: Awaited<ReturnType<typeof openInn>>;
beforeEach(async () => {
  game = await openInn('player');
});

it('shows three tips of a table, takes all with one tap, and clears away those that nobody took', async () => {
  shutDoor();
  const lying = () => innData.scene!.pointMap[20019200].playerList.length;
  const purse = game.player.bag.count(INN_COPPER);
  for (let i = 0; i < 4; i++) await game.pressInn('客棧打賞');
  await game.pass(100);
  expect(lying()).toBe(3);
  Facade.getService(InnGratuityService).receiveGratuity(FIRST_TABLE);
  await game.pass(100);
  await game.pass(100);
  // The table shows three, but the fourth tip waits in the list and is taken by the same tap: 4 *
  // 60 = 240 copper.
  expect([lying(), GameData.itemData.getItemNum(INN_COPPER)]).toEqual([0, purse + 4 * 60]);

  await game.pressInn('客棧打賞');
  await game.business(2000, lying);
  await game.business(62_000, () => !lying());
  expect(Facade.getService(InnGratuityService).receiveGratuity(FIRST_TABLE)).toBe(false);
});

it('knows what a tip holds when the answer only names it', async () => {
  await game.pressInn('客棧打賞');
  await game.pass(100);
  const [tip] = innData.gratuityList;
  // Only the id is sent, so the table and the 60 copper must come from the tip already held.
  game.answer(4329, [{ id: tip.id }]);
  expect([tip.isAlive(), tip.templateId]).toEqual([false, FIRST_TABLE]);
  expect(game.shown('AwardResultView.alert').at(-1)).toMatchObject([{ awardList: [{ id: INN_COPPER, num: 60 }] }]);
});
