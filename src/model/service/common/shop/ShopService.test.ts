import { beforeEach, describe, expect, it, onTestFinished, vi } from 'vitest';
import { FeatureId } from '@/conf/feature/FeatureId';
import { COPPER } from '@/conf/goods';
import { Facade, Service } from '@/core/mvc';
import { clock } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import type { ShopItem } from '@/model/meta/shop/ShopItem';
import { GameAppService } from '@/model/service/common/account/GameAppService';
import { ItemService } from '@/model/service/common/item/ItemService';
import { WarriorService } from '@/model/service/common/warrior/WarriorService';
import { DateUtil } from '@/utils/DateUtil';
import { startWorld } from '../../../../../world';
import { recruit } from '../../../../../world/features/warrior/warriors';
import { playGame } from '../../../../../world/playGame';
import { ShopService } from './ShopService';

const PILL = 201002;
const FREE_COINS = 201001;
const STAMINA_PILL = 202001;
const APPAREL_MATERIAL = 202004;
/** Pieces of the protagonist, for whoever has him at five stars. */
const HERO_PIECES = 101017;
const HERO_FORM = 10101;
const NEWCOMER = 203;

const { shopData, itemData, apparelData, clanData, featureData, warriorData } = GameData;
const service = () => Facade.getService(ShopService);
const good = (id: number) => shopData.getShopItem(id)!;
const held = (templateId: number) => itemData.getItemCountFromPacks([1, 2], templateId);
const play = () => playGame('player', ItemService, GameAppService, ShopService);

beforeEach(() => {
  vi.spyOn(console, 'info').mockImplementation(() => {});
  clanData.clan = null;
});

describe('buying', () => {
  it('asks for the price of them all, pays it and counts what was bought', async () => {
    const game = await play();
    const copper = held(COPPER);
    service().buy(good(PILL), 3);
    expect(game.calls).toEqual([]);
    const [question] = game.shown('AlertView.confirm')[0];
    expect(question.content).toMatch(/^本次購買需要花費<#o>.*600.*，是否繼續？$/);
    question.yesHandler(false);
    await game.settle();
    expect([held(COPPER), good(PILL).realBought]).toEqual([copper - 600, 3]);
    expect(game.notices).toContainEqual(['SHOP_BUY', good(PILL)]);
  });

  it('stops when the whole price is short, and leads to its sources', async () => {
    const game = await play();
    const [coin] = itemData
      .getItemPack(1)
      .getItemList()
      .filter(({ templateId }) => templateId === COPPER);
    coin.num = 599;
    service().buy(good(PILL), 3);
    expect(game.shown('TipsView.showAlert')).toEqual([['銅錢不足']]);
    expect(game.opened.at(-1)).toEqual(['ItemPathCmd', COPPER]);
    expect([game.calls, game.shown('AlertView.confirm')]).toEqual([[], []]);
    service().buy(good(PILL), 2);
    expect(game.shown('AlertView.confirm').length).toBe(1);
  });

  it('asks no more once the player has ticked the box', async () => {
    const game = await play();
    service().buy(good(PILL), 1);
    game.shown('AlertView.confirm')[0][0].yesHandler(true);
    await game.settle();
    service().buy(good(PILL), 1);
    expect(game.shown('AlertView.confirm').length).toBe(1);
    expect(game.calls).toEqual([
      ['shopRO', 'buy', PILL, 1],
      ['shopRO', 'buy', PILL, 1],
    ]);
  });

  it('buys once however often the button is tapped, and again when the server has refused', async () => {
    const game = await play();
    const buy = () => service().buy(good(FREE_COINS), 1);
    game.world.faults.refuse('商店盤點中', 'buy');
    buy();
    buy();
    expect(game.calls.length).toBe(1);
    await game.settle();
    buy();
    await game.settle();
    expect([game.calls.length, good(FREE_COINS).realBought, good(FREE_COINS).checkLimitBuy()]).toEqual([2, 1, false]);
  });

  it('buys nothing else while an answer is missing, for 15 seconds at most', async () => {
    const game = await play();
    game.world.faults.lose(1922);
    service().buySure(good(PILL), 1);
    await game.settle();
    clock.advance(14_000);
    service().buySure(good(FREE_COINS), 1);
    expect(game.calls.length).toBe(1);
    clock.advance(1500);
    // What came of the first one nobody knows until the next login tells.
    expect(Service.isBehind()).toBe(true);
    service().buySure(good(FREE_COINS), 1);
    expect(game.calls.at(-1)).toEqual(['shopRO', 'buy', FREE_COINS, 1]);
  });

  it('leaves what costs money to the recharge, and counts that are none', async () => {
    const game = await play();
    for (const count of [0, -1, 0.5, Number.NaN]) service().buy(good(FREE_COINS), count);
    service().buy({ getTemplate: () => ({ type: 1 }) } as ShopItem, 1);
    service().buy(null, 1);
    expect(game.calls).toEqual([]);
  });

  it('warns before material for an apparel that the player lacks', async () => {
    const game = await play();
    apparelData.levels = {};
    service().buy(good(APPAREL_MATERIAL), 2);
    const [question] = game.shown('AlertView.confirm')[0];
    expect(question).toMatchObject({
      content: '你還未啟動仙器：霽雪，是否購買進階道具？',
      yesLabel: '繼續購買',
      cancelLabel: '前往啟動',
      closeRunCancel: false,
    });
    question.yesHandler();
    expect(game.calls).toEqual([['shopRO', 'buy', APPAREL_MATERIAL, 2]]);
    expect(game.shown('AlertView.confirm').length).toBe(1);

    await game.settle();
    apparelData.levels = { 1001: 1 };
    service().buy(good(APPAREL_MATERIAL), 1);
    expect(game.shown('AlertView.confirm')[1][0].title).toBe('購買');
  });
});

it('begins the purchase limits anew with their period', async () => {
  const game = await playGame('player', ItemService, ShopService);
  const now = vi.spyOn(DateUtil, 'now').mockImplementation(() => game.world.clock.now());
  service().buySure(good(STAMINA_PILL), 3);
  await game.settle();
  expect([good(STAMINA_PILL).realBought, good(STAMINA_PILL).checkLimitBuy()]).toEqual([3, false]);
  game.world.advance(24 * 3_600_000);
  expect([good(STAMINA_PILL).realBought, good(STAMINA_PILL).checkLimitBuy()]).toEqual([0, true]);
  service().buySure(good(STAMINA_PILL), 1);
  await game.settle();
  expect(good(STAMINA_PILL).realBought).toBe(1);
  now.mockRestore();
});

it('knows at the next login what was bought', async () => {
  const world = await startWorld();
  onTestFinished(() => world.stop());
  const client = await world.client('player');
  await client.call('shopRO', 'buy', FREE_COINS, 1);
  const { type, itemList } = (await world.client('player')).last(1921);
  expect([type, itemList[0]]).toMatchObject([201, { templateId: FREE_COINS, bought: 1 }]);
});

it('shows what lies on the shelf, and only touches the kind of goods that was asked for', async () => {
  const game = await play();
  const shop = shopData.getShop(201)!;
  const ids = () => shop.getShowItemList().map(({ templateId }) => templateId);
  const shelf = ids();
  expect(shelf).toContain(PILL);
  game.answer(1921, { type: 201, subType: 5, itemList: [] });
  expect(ids()).toEqual(shelf);
  game.answer(1921, { type: 201, subType: 0, itemList: [{ templateId: PILL, bought: 2, refreshTime: 0 }] });
  expect([ids(), good(PILL).realBought]).toEqual([[PILL], 2]);
  service().getShopInfo(201);
  await game.settle();
  expect(ids()).toEqual(shelf);
});

describe('the red dot of the shops', () => {
  const dots = async (game: Awaited<ReturnType<typeof play>>) => {
    service().checkShopLimitTip();
    await game.settle();
    return featureData.getFeature(FeatureId.SHOPS).displayTipNum;
  };

  it('marks a good that has come within reach until the player has looked', async () => {
    const game = await play();
    GameData.setLocalTipTime('LOCAL_SHOP_TIP');
    expect(await dots(game)).toBe(0);
    warriorData.formMap[HERO_FORM].star = 5;
    expect(await dots(game)).toBe(1);
    expect([shopData.getShop(101)!.selfTipNum, shopData.shopGroupMap[1].selfTipNum]).toEqual([1, 1]);
    expect(good(HERO_PIECES).canBuy()).toBe(true);
    service().enterShop(101);
    expect(await dots(game)).toBe(0);
  });

  it('marks the pieces of a hero as soon as he has joined', async () => {
    const game = await playGame('player', ItemService, WarriorService, ShopService);
    GameData.setLocalTipTime('LOCAL_SHOP_TIP');
    expect(await dots(game)).toBe(0);
    recruit(game.player, NEWCOMER, false);
    await game.settle();
    expect(featureData.getFeature(FeatureId.SHOPS).displayTipNum).toBe(1);
  });

  it('counts one of the shops of the maze and the tree, and those of the clan only for its members', async () => {
    const game = await play();
    clanData.clan = null;
    GameData.setLocalTipTime('LOCAL_SHOP_TIP');
    shopData.shopGroupMap[14].selfTipNum = shopData.shopGroupMap[17].selfTipNum = 1;
    expect(await dots(game)).toBe(1);
    shopData.getShop(401)!.addFlag(16);
    expect(await dots(game)).toBe(1);
    clanData.setClan({ id: 1, level: 1 });
    expect(await dots(game)).toBe(2);
    GameData.setLocalTipTime('LOCAL_MAZE_SHOP_TIP');
    shopData.shopGroupMap[17].selfTipNum = 0;
    expect(await dots(game)).toBe(1);
  });
});
