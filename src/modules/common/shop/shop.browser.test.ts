/*
 * Plays the shop in a running game: buying up to what money and limit allow, the new day, the ways
 * into a group, closed groups, the guided purchase and the buyer texts. The tests drive the game
 * by taps and commands, let it rest, and then compare the player's bag or profile, the mediators'
 * views and the text on the screen.
 */
import { expect, it } from 'vitest';
import { FeatureId } from '@/conf/feature/FeatureId';
import { COPPER } from '@/conf/goods';
import { ShopItemTemplate } from '@/conf/shop/shop';
import { Facade, Service } from '@/core/mvc';
import { GuideView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { buyerText } from '@/model/meta/shop/buyerText';
import { ShopContext } from '@/model/meta/shop/ShopContext';
import { ShopGroupContext } from '@/model/meta/shop/ShopGroupContext';
import { DateUtil } from '@/utils/DateUtil';
import { type Game, play } from '../../../../test/play';
import { ItemPathCmd, ShopCmd, ShopItemBuyCmd } from '../commands';
import type { ShopGroupView } from './ShopGroupView';
import { ShopGroupViewMediator } from './ShopGroupViewMediator';
import { ShopItemBuyViewMediator } from './ShopItemBuyViewMediator';

const { shopData, featureData } = GameData;

/**
 * Looked up anew at each call, because the shop replaces the group's mediator whenever it changes
 * the group.
 */
const stall = (): ShopGroupView => Facade.getMediator(ShopGroupViewMediator)!.view;
const openGroup = (game: Game, id: number) => game.open(ShopCmd, new ShopGroupContext(shopData.shopGroupMap[id]));
const own = async (game: Game, id: number, num: number) => {
  const { bag } = game.player;
  // Takes away the surplus: with 5000 in the bag and num 2000, 3000 go. The bag must hold at least
  // num beforehand.
  await game.world.step(() => bag.take([{ id, num: bag.count(id) - num }]));
  await game.rest();
};

it('sells from the main view as many as the player can pay, and then tells what he lacks', async () => {
  const game = await play('player', { whole: true });
  // Makes money and not the limit decide how many can be bought.
  await own(game, COPPER, 2000);
  const before = game.player.bag.count(34000001);
  await game.tap('feature8003');
  await game.tap(await game.waitFor('雜貨鋪'));
  expect(featureData.getFeature(FeatureId.SHOPS).displayTipNum).toBe(0);
  await game.pass(600);
  await game.tap('good201006');
  await game.tap(await game.waitFor('maxBtn'));
  await game.tap('buyBtn');
  await game.rest();
  await game.tap('確定');
  // Two pieces for 1600 copper leave 400, less than the 800 that a third would cost. The limit
  // text counts what is left: 20 - 2 = 18.
  expect([game.player.bag.count(34000001) - before, game.player.bag.count(COPPER)]).toEqual([2, 400]);
  expect([game.shows('buyBtn'), game.text]).toEqual([false, expect.stringContaining('今日限購：18/20')]);
  // With 400 copper not even one can be paid, so the popup offers a way to get more in place of
  // the buy button.
  await game.tap('good201006');
  await game.waitFor('前往');
  expect(game.shows('buyBtn')).toBe(false);
});

it('lets a popup that stays open over midnight take as many as the new day allows', async () => {
  const game = await play();
  const good = shopData.getShopItem(201006)!;
  // With 18 of 20 bought today, 2 are left. The refresh time of now keeps that count valid until
  // the day changes.
  good.change({ bought: 18, refreshTime: DateUtil.now() });
  await game.open(ShopItemBuyCmd, new ShopContext(good));
  const most = async () => {
    await game.tap('maxBtn');
    return Facade.getMediator(ShopItemBuyViewMediator)!.view.currNum;
  };
  expect(await most()).toBe(2);
  await game.press('到明天');
  await game.pass(1500);
  // The same popup is asked again without being reopened, so the 18 of yesterday must no longer
  // count.
  expect(await most()).toBe(20);
});

it("lands on the group that an item's source names, and on the shelf that has it, also while the market is open", async () => {
  const game = await play();
  // The shop is open on group 2 before the item's path leads to 8, so the tap has to change the
  // group of an open popup.
  await openGroup(game, 2);
  await game.open(ItemPathCmd, 32500001);
  await game.tap('前往');
  await game.rest();
  expect(stall().shopGroup.templateId).toBe(8);
  await game.open(ItemPathCmd, 34000020);
  await game.tap('前往');
  await game.rest();
  // This source names a shop as well, so the group alone isn't enough: shop 202 must be the chosen
  // one within group 2.
  expect([stall().shopGroup.templateId, stall().shop?.type]).toEqual([2, 202]);
});

it('opens the first open group, and says what opens another', async () => {
  const game = await play();
  const arena = featureData.getFeature(shopData.shopGroupMap[1].feature.featureId);
  Service.receive(104, [arena.id]);
  await game.open(ShopCmd, undefined);
  await game.tap('競技商店');
  // Group 1 is closed here, so the shop opens with 2. Tapping the closed group's tab brings the
  // alert and leaves 2 in place.
  expect([stall().shopGroup.templateId, game.text]).toEqual([2, expect.stringContaining(arena.getLockDesc())]);
});

it('finishes the guide once when the market closes after the guided purchase', async () => {
  const game = await play();
  // Without an entry the guide counts as not done, so the guided good can bring up its step.
  delete GameData.profile.simpleData.guide[19001];
  await openGroup(game, 1);
  await game.open(ShopItemBuyCmd, new ShopContext(shopData.getShopItem(101016)!));
  await game.until(() => GuideView.current()?.id === 19006);
  // Reads the player's own record and not GameData, so it counts what the game has really stored;
  // no entry counts as 0.
  const done = () => game.player.profile.simpleData.guide?.[19001] ?? 0;
  const before = done();
  await game.tap('buyBtn');
  await game.rest();
  await game.tap('取消');
  await game.tap('closeBtn');
  await game.tap('backBtn');
  // The difference must be exactly 1, and the flag must be gone once the shop has closed.
  expect([done() - before, shopData.hasFlag(1)]).toEqual([1, false]);
});

it('tells what a buyer must have reached, in the words of each shop', async () => {
  await play();
  // Each row has the shop's type, the requirement's type, its parameters and the expected text.
  // Types 401 and 402 share requirement 401, yet 1 asks for joining and 5 for a level; an empty
  // text means that nothing is told.
  const cases = [
    [101, 101, [10101, 3], '主角·布衣3星\n可購買'],
    [101, 101, [7, 3], ''],
    [401, 401, [0], ''],
    [401, 401, [1], '加入仙盟\n可購買'],
    [402, 401, [5], '仙盟5級\n可購買'],
    [1401, 1401, [999], ''],
    [1702, 201, [20], '通關神樹20\n層可購買'],
    [201, 201, [20], ''],
  ] as const;
  for (const [type, kind, params, text] of cases) {
    const limitReq = [{ type: kind, params: params.map(String) }];
    expect(buyerText(Object.assign(new ShopItemTemplate(), { type, limitReq }))).toBe(text);
  }
});
