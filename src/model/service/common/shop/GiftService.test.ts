import { afterEach, beforeEach, expect, it, onTestFinished, vi } from 'vitest';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { Facade } from '@/core/mvc';
import { GameApp, installView } from '@/core/ui';
import { clock } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { UIStatus } from '@/model/meta/UIStatus';
import { ItemService } from '@/model/service/common/item/ItemService';
import { PaymentService } from '@/model/service/common/shop/PaymentService';
import { DAY } from '@/utils/spans';
import { playGame } from '../../../../../world/playGame';
import { sheetsAsJson } from '../../../../../world/sheets';
import { GiftService } from './GiftService';

const service = () => Facade.getService(GiftService);

type Played = Awaited<ReturnType<typeof playGame>>;

/** Pays with tokens. */
function buy(game: Played, shopItem: number) {
  game.player.bag.give([{ id: 38000002, num: 100 }]);
  Facade.getService(PaymentService).useToken(shopItem, 1, 0, false);
  return game.settle();
}

/** The next day begins in the world, and the client's clock comes to it. */
async function sleep(game: Played, days = 1) {
  game.world.advance(days * DAY);
  await game.settle();
  await game.settle();
}

const dotOf = (feature: number) => GameData.featureData.getFeature(feature).displayTipNum;
const popupsOf = (game: Played) => game.shown('AwardResultView.alert').map(([{ awardList }]) => awardList);

beforeEach(() => void vi.spyOn(console, 'info').mockImplementation(() => {}));
afterEach(() => void vi.restoreAllMocks());

it('opens the first recharge by itself once, when the story rests', async () => {
  const game = await playGame('player', GiftService);
  GameConfig.load(JSON.parse(sheetsAsJson()));
  const { uiStatus, warriorData, profile, featureData, questsData } = GameData;
  installView(GameApp.getInstance(), { pveSceneExit: true, hasPopup: false } as never);
  onTestFinished(() => installView(GameApp.getInstance(), null));
  profile.features = [10001];
  featureData.openFeatureList();
  questsData.majorQuests = null;
  const opened = () => {
    for (let i = 0; i < 20; i++) clock.advance(200);
    return game.opened.filter(([command]) => command === 'FirstRechargeCmd').length;
  };
  const flags = [UIStatus.POPUP_FLAG_DIALOGUE, UIStatus.POPUP_FLAG_PRELUDE, UIStatus.POPUP_FLAG_LEVEL_UP];
  for (const flag of flags) uiStatus.addPopupFlag(flag);
  warriorData.showRecruit = true;
  questsData.pathType = 'npc';
  service().setFirstRechargeBubble(GameConfig.getFirstRechargeBubbleTemplate(1)!);
  const blockers = [
    ...flags.map((flag) => () => uiStatus.removePopupFlag(flag)),
    () => (warriorData.showRecruit = false),
    () => questsData.clearPath(),
  ];
  for (const free of blockers) {
    expect(opened()).toBe(0);
    free();
  }
  expect([opened(), opened()]).toEqual([1, 1]);
});

it('redeems a code once, and says why another brings nothing', async () => {
  const game = await playGame('player', GiftService, ItemService);
  for (const code of ['jianghu666', 'jianghu666', 'nothing', 'busy']) {
    service().useGiftCode(code);
    await game.settle();
  }
  game.answer(1606, 7777);
  expect(game.notices.filter(([name]) => name === 'GIFT_CODE_USE_SUCC')).toHaveLength(1);
  expect(game.shown('AwardResultView.alert')).toHaveLength(1);
  expect(game.shown('TipsView.showAlert').flat()).toEqual([
    '您已領取該禮包',
    '禮包碼不存在',
    '操作太頻繁，請稍後再試',
    '禮包碼無法使用',
  ]);
});

it('buys a gift at once when it costs nothing, and asks before it takes jade', async () => {
  const game = await playGame('player', GiftService, ItemService);
  service().buyZeroGift(1);
  await game.settle();
  expect([GameData.zeroGiftData.getGift(1)!.buyTime > 0, game.shown('AwardResultView.alert').length]).toEqual([
    true,
    1,
  ]);
  service().buyZeroGift(2);
  expect(GameData.zeroGiftData.getGift(2)!.buyTime).toBe(0);
  game.shown('AlertView.confirm')[0][0].yesHandler(true);
  await game.reconnect();
  service().buyZeroGift(3);
  await game.settle();
  expect([2, 3].map((id) => GameData.zeroGiftData.getGift(id)!.buyTime > 0)).toEqual([true, true]);
  expect(game.shown('AlertView.confirm')).toHaveLength(1);
  await game.logInAnew();
  expect(GameData.zeroGiftData.buyCheck).toBe(true);
});

it('gives newcomers their award once a day', async () => {
  const game = await playGame('player', GiftService, ItemService);
  const dot = () => GameData.featureData.getFeature(FeatureId.NEWCOMER_GIFTS).displayTipNum;
  expect(dot()).toBe(1);
  service().receiveNewHandDailyAward();
  service().receiveNewHandDailyAward();
  await game.settle();
  expect([dot(), game.shown('AwardResultView.alert').length]).toEqual([0, 1]);
  expect(game.notices.filter(([name]) => name === 'NEW_HAND_DAILY_AWARD_REFRESH')).toHaveLength(1);
});

it("gives the first recharge's awards day by day", async () => {
  const game = await playGame('player', GiftService, ItemService);
  const take = async (...ids: number[]) => {
    for (const id of ids) service().receiveFirstRecharge(id);
    await game.settle();
    return [popupsOf(game).length, dotOf(FeatureId.FIRST_RECHARGE)];
  };
  expect(await take(101)).toEqual([0, 0]);
  await buy(game, 1002);
  expect(await take()).toEqual([0, 1]);
  expect(await take(101, 101, 102, 201)).toEqual([1, 0]);
  await sleep(game);
  expect(dotOf(FeatureId.FIRST_RECHARGE)).toBe(1);
  await game.logInAnew();
  expect(await take(101, 102)).toEqual([2, 0]);
  expect(popupsOf(game)[1]).toMatchObject([{ id: 10100001, num: 200 }, { id: 32000002 }]);
});

it('hands out the supplies of all days that have come in one popup, and sells them again when they are used up', async () => {
  const game = await playGame('player', GiftService, ItemService);
  const take = async () => {
    service().receiveSupplyGift();
    await game.settle();
  };
  expect(dotOf(910107)).toBe(0);
  await buy(game, 9201);
  await sleep(game, 2);
  expect(dotOf(910107)).toBe(1);
  await take();
  await take();
  expect([dotOf(910107), popupsOf(game)]).toMatchObject([0, [[{ id: 10100001, num: 30 + 40 + 50 }]]]);
  await buy(game, 9201);
  expect(game.shown('TipsView.showAlert').flat()).toEqual([
    '儲值成功：七日補給',
    '今日補給已領取',
    '禮包已購買或已過期',
  ]);

  await sleep(game, 4);
  await take();
  await sleep(game);
  expect(GameData.profile.simpleData).toMatchObject({ supplyGiftTime: 0, supplyGiftReceiveds: [] });
  await buy(game, 9201);
  expect(dotOf(910107)).toBe(1);
});
