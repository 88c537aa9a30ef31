import { expect, it } from 'vitest';
import { ActivityId } from '@/conf/activity/ActivityId';
import { FeatureId } from '@/conf/feature/FeatureId';
import { JADE } from '@/conf/goods';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { NpcType } from '@/model/meta/inn/InnNpc';
import { type Game, play } from '../../../../test/play';
import { showSample } from '../../../../test/sample';
import { talk } from '../../../../test/sluice';
import { credit } from '../../../../world/features/shop/payments';
import { needRow } from '../../../../world/sheets';
import { InnView } from '../../common/inn/InnView';
import { PveSceneViewMediator } from '../../pve/scene/PveSceneViewMediator';
import { FestivalCmd } from '../commands';
import { FestivalView } from './FestivalView';
import { FestivalViewMediator } from './FestivalViewMediator';

const LAMP_FLOWER = 36200001;
const SEVEN_LOGIN = 501801;
const CLERK = 10010004;

const { gifts, sevenLogin } = GameData.festivalData;
const openHall = (...taps: string[]) => showSample({ from: 'scene', taps: ['feature5018', ...taps] });
const held = (id: number) => GameData.itemData.getItemNum(id);
const dot = (id: number) => GameData.featureData.getFeature(id).displayTipNum;
const page = () => Facade.getMediator(FestivalViewMediator)?.view.currentFeature?.id;
/** Once the popup before it has opened. */
const answer = async (game: Game, label: string) => {
  await game.pass(1000);
  await game.tap(label);
};
const closeAwards = async (game: Game) => {
  await game.pass(1500);
  await game.tapAt(360, 1240);
  await game.rest();
};

it('shows the page of each of its tabs', async () => {
  const game = await openHall();
  const [{ tabList }] = game.all(FestivalView);
  for (const [i, { id }] of tabList.array.entries()) {
    tabList.scrollTo(i);
    await game.tapInTurn(`feature${id}`);
    expect(page()).toBe(id);
  }
});

it('pays each day of logging in once', async () => {
  const game = await openHall();
  const before = held(JADE);
  await game.tap('day2');
  await closeAwards(game);
  expect([held(JADE) - before, sevenLogin.received]).toEqual([60, [600101, 600102]]);
  for (const day of ['day2', 'day4']) await game.tap(day);
  expect([held(JADE) - before, dot(SEVEN_LOGIN)]).toEqual([60, 1]);
});

it('sells packs for nothing, for goods and for money', async () => {
  const game = await openHall(`feature${FeatureId.FESTIVAL_GIFTS}`);
  const counts = () => gifts.list.flatMap(({ id, buyCount }) => (buyCount ? [[id, buyCount]] : []));
  await game.tap('免費');
  await closeAwards(game);
  expect([counts(), dot(FeatureId.FESTIVAL_GIFTS)]).toEqual([[[1, 1]], 0]);

  await game.tap('80');
  await answer(game, '確定');
  await closeAwards(game);
  game.world.step(() => credit(game.player, needRow('shopItem', 9303), 1));
  await game.rest();
  expect(counts().sort()).toEqual([
    [1, 1],
    [4, 1],
    [6, 1],
  ]);
  expect(held(LAMP_FLOWER)).toBe(600 + 10 - 80 + 880);
});

it('leads from what is lacking to the page that has it', async () => {
  // Its tab stands beyond the end of the row.
  const game = await showSample({ open: () => FestivalCmd.start(FeatureId.FESTIVAL_EXCHANGE) });
  game.world.step(() => game.player.bag.take([{ id: LAMP_FLOWER, num: held(LAMP_FLOWER) - 149 }]));
  await game.rest();
  await game.tap('150');
  await game.tap(await game.waitFor('前往'));
  await game.rest();
  expect(page()).toBe(FeatureId.FESTIVAL_GIFTS);
});

it('takes the page of an event away that ends while it is read', async () => {
  const game = await showSample({ open: () => FestivalCmd.start(FeatureId.FESTIVAL_GIFTS) });
  await game.press('結束活動', '6004');
  expect([game.shows('免費'), game.text]).toEqual([false, expect.stringContaining('活動已經結束！')]);
});

it('shows the page of the next run when that follows at once', async () => {
  const game = await showSample({ open: () => FestivalCmd.start(FeatureId.FESTIVAL_EXCHANGE) });
  const { stopTime } = GameData.activityData.getActivity(ActivityId.FESTIVAL_EXCHANGE)!;
  game.world.advance(stopTime - game.world.clock.now());
  await game.waitForText('剩餘時間：13天23小時');
});

it('finishes the tasks of a holiday, once a day', async () => {
  const game = await openHall();
  await game.press('開啟活動', '6006');
  await game.tap(`feature${FeatureId.FESTIVAL_HOLIDAY}`);
  await game.tap('receiveBtn');
  for (const step of ['maskImg', 'selectBtn', '不購買']) await answer(game, step);
  await closeAwards(game);
  const { commonData } = GameData.profile;
  expect([GameData.elfTreasureData.getRestCount(), commonData.checkHangUpTime()]).toEqual([0, true]);
  expect([dot(FeatureId.FESTIVAL_HOLIDAY), game.shows('receiveBtn')]).toEqual([0, false]);
});

it('lets a person in the scene hand over a red envelope', async () => {
  const game = await play('player', { whole: true });
  const before = held(JADE);
  const ask = async () => {
    Facade.getMediator(PveSceneViewMediator)!.people.address(CLERK);
    await game.rest();
  };
  await ask();
  await game.tap('討紅包');
  await talk(game);
  expect(held(JADE) - before).toBe(88);
  await closeAwards(game);
  await ask();
  expect(game.text).not.toContain('討紅包');
});

it('opens the shop of the merchant who stays at the inn', async () => {
  const game = await play('player', { whole: true });
  await game.tap('feature1002');
  await game.waitFor('till');
  const view = game.all(InnView)[0];
  const merchant = GameData.innData.getNpcByType(NpcType.FESTIVAL)!;
  view.easeTo(merchant.x, merchant.y);
  await game.pass(2000);
  await game.tap(view.getRoleView(merchant.id)!.content);
  await game.tap(await game.waitFor('30'));
  await answer(game, '最大');
  await game.tap('buyBtn');
  await game.rest();
  expect([held(LAMP_FLOWER), GameData.festivalShopData.festivalShopActivityMap[101].bought]).toEqual([450, 5]);
});
