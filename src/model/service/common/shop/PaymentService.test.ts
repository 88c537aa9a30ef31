import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { ClientConfig } from '@/conf/ClientConfig';
import { GameConfig } from '@/conf/GameConfig';
import { PAYMENT_TOKEN, TEST_TOKEN } from '@/conf/goods';
import { Facade } from '@/core/mvc';
import type { testGame } from '@/core/mvc/testing';
import { clock } from '@/engine';
import { AgeClass } from '@/model/meta/account/Account';
import { GlobalInfo } from '@/model/meta/account/GlobalInfo';
import { GameData } from '@/model/meta/GameData';
import { NetService } from '@/model/service/common/account/NetService';
import { ItemService } from '@/model/service/common/item/ItemService';
import { SDKManager } from '@/platform/SDKManager';
import { DateUtil } from '@/utils/DateUtil';
import { playGame } from '../../../../../world/playGame';
import { PaymentService } from './PaymentService';
import { VipService } from './VipService';

const service = () => Facade.getService(PaymentService);
const good = (id: number) => GameConfig.getShopItemTemplate(id);

beforeEach(() => {
  ClientConfig.bank = true;
  ClientConfig.debug = false;
  vi.spyOn(console, 'info').mockImplementation(() => {});
});

afterEach(() => void vi.restoreAllMocks());

async function start(tokens: Record<number, number> = {}, authority = 0) {
  const game = await playGame('player', ItemService, VipService);
  ClientConfig.userInfo = null;
  for (const id of [PAYMENT_TOKEN, TEST_TOKEN]) game.player.bag.take([{ id, num: game.player.bag.count(id) }]);
  game.player.bag.give(Object.entries(tokens).map(([id, num]) => ({ id: Number(id), num })));
  game.player.changeProfile({ authority });
  await game.settle();
  game.calls.length = 0;
  return game;
}

it.each([
  ['30.5 twice is 61', 1003, 2, { [PAYMENT_TOKEN]: 61 }, 0, true],
  ['30.5 twice is more than 60', 1003, 2, { [PAYMENT_TOKEN]: 60 }, 0, false],
  ['91.5 is rounded up', 1003, 3, { [PAYMENT_TOKEN]: 92 }, 0, true],
  ['91 tokens are too few for 91.5', 1003, 3, { [PAYMENT_TOKEN]: 91 }, 0, false],
  ['a hundred times 1.1 is 110', 1001, 100, { [PAYMENT_TOKEN]: 110 }, 0, true],
  ["the testers' token isn't for everybody", 1004, 1, { [TEST_TOKEN]: 100 }, 0, false],
  ['testers may use it', 1004, 1, { [TEST_TOKEN]: 100 }, 1, true],
])('pays with tokens when there are enough: %s', async (_, id, num, tokens, authority, asked) => {
  const game = await start(tokens, authority);
  service().recharge(good(id), num);
  const questions = game.shown('AlertView.confirm');
  expect(questions.length).toBe(asked ? 1 : 0);
  if (asked) questions[0][0].yesHandler();
  expect(game.calls).toEqual([['payRO', asked ? 'useToken' : 'getPayInfo', id, num]]);
  await game.settle();
  if (asked) expect(game.notices).toContainEqual(['TOVA_PAY_RESULT', { code: 1, msg: '儲值成功', templateId: id }]);
});

it('opens the payment once, and brings goods, totals and the VIP level', async () => {
  const game = await start();
  const pay = vi.spyOn(SDKManager, 'pay').mockReturnValue();
  const jade = GameData.itemData.getItemNum(10100001);
  const { vip } = GameData.profile;
  service().recharge(good(1005));
  service().recharge(good(1005));
  await game.settle();
  expect(pay).toHaveBeenCalledTimes(1);
  expect(pay.mock.calls[0][0]).toMatchObject({ productId: '1005', amount: 990, count: 1 });

  const paid = () => game.press('shop', '已付款 (訂單編號)', (pay.mock.calls[0][0] as any).orderId);
  await paid();
  expect(GameData.itemData.getItemNum(10100001)).toBe(jade + 10_000);
  expect(GameData.profile.vip).toBeGreaterThan(vip);
  expect(GameData.profile.activityData).toMatchObject({ todayRecharge: 990, totalRecharge: 990 });
  expect(GameData.profile.firstRechargeTimes[1]).toBeGreaterThan(0);
  expect(game.notices).toContainEqual(['PROFILE_FIRST_RECHARGE', undefined]);
  await expect(paid()).rejects.toThrow('訂單不存在');
});

it('brings with the next login what was paid while the connection was down', async () => {
  const game = await start();
  const pay = vi.spyOn(SDKManager, 'pay').mockReturnValue();
  const jade = GameData.itemData.getItemNum(10100001);
  service().recharge(good(1004));
  await game.settle();
  Facade.getService(NetService).close();
  await game.press('shop', '已付款 (訂單編號)', (pay.mock.calls[0][0] as any).orderId);
  await game.logInAnew();
  expect(GameData.itemData.getItemNum(10100001)).toBe(jade + 1000);
  expect(game.calls.filter(([remote]) => remote === 'payRO')).toHaveLength(1);
});

it('goes on when nothing was paid for the first time', async () => {
  const game = await start();
  game.answer(1041, null);
  expect(GameData.profile.firstRechargeTimes).toEqual({});
});

it.each<[string, (game: ReturnType<typeof testGame>) => void]>([
  ['a failed payment', (game) => game.answer(90202, { code: 0, msg: '付款失敗' })],
  ['a payment with tokens', (game) => game.answer(1033, { todayRecharge: 100, totalRecharge: 100 })],
  ['a refusal', () => Facade.notify('REQUEST_REFUSED', { object: 'payRO', method: 'getPayInfo', text: '' })],
  ['a lost connection', () => Facade.notify('SOCKET_CLOSE')],
  ['15 s without an answer', () => void vi.spyOn(DateUtil, 'now').mockReturnValue(DateUtil.now() + 15_000)],
])('takes a second tap only after %s', async (_, end) => {
  const game = await start();
  game.world.faults.silent = true;
  const asked = () => {
    service().recharge(good(1004));
    return game.calls.length;
  };
  expect([asked(), asked()]).toEqual([1, 1]);
  end(game);
  expect(asked()).toBe(2);
});

it("opens no second order before the publisher's window has closed, and says so", async () => {
  const game = await start();
  const pay = vi.spyOn(SDKManager, 'pay').mockReturnValue();
  const buy = async () => {
    service().recharge(good(1004));
    await game.settle();
    return pay.mock.calls.length;
  };
  expect([await buy(), await buy()]).toEqual([1, 1]);
  expect(game.shown('TipsView.showAlert')).toEqual([['訂單處理中，請稍候']]);
  pay.mock.lastCall![1]!(false);
  expect(await buy()).toBe(2);
  // Paid: until the server knows it, another order would be one too many.
  pay.mock.lastCall![1]!(true);
  expect(await buy()).toBe(2);
  game.answer(90202, { code: 1, msg: '儲值成功' });
  expect([await buy(), game.shown('TipsView.showAlert').at(-1)]).toEqual([3, ['儲值成功：一匣靈玉']]);
  // A window may close without a word.
  vi.spyOn(DateUtil, 'now').mockReturnValue(DateUtil.now() + 10_000);
  expect(await buy()).toBe(4);
});

it('says after a few seconds that an order is still on its way', async () => {
  const game = await start();
  game.world.faults.silent = true;
  service().recharge(good(1004));
  clock.advance(4000);
  expect(game.shown('TipsView.showAlert')).toEqual([['網路較慢，訂單仍在確認，請稍候']]);
});

it.each([
  ['what has no price in money', 201002, 1],
  ['none', 1004, 0],
  ['a half', 1004, 1.5],
])('asks for nothing to buy %s', async (_, id, num) => {
  const game = await start();
  const fault = vi.spyOn(console, 'error').mockImplementation(() => {});
  service().recharge(good(id), num);
  expect([game.calls, fault.mock.calls.length]).toEqual([[], 1]);
});

it('tells who may not pay, and sends nothing', async () => {
  const game = await start();
  const { account, globalInfo } = GameData;
  const refusals = [
    () => void (ClientConfig.bank = false),
    () => void (account.ageClass = AgeClass.JUVENILE),
    () => void (account.ageClass = AgeClass.UNKNOWN),
    () => void globalInfo.removeFlag(GlobalInfo.FLAG_PAY_OPEN),
  ];
  for (const refuse of refusals) {
    refuse();
    service().recharge(good(1004));
  }
  expect(game.shown('TipsView.showAlert').flat()).toEqual([
    '儲值功能尚未開啟',
    '檢測到當前帳戶為未成年帳號，遊戲禁止18歲以下用戶儲值',
    '檢測當前帳號未進行實名認證，禁止儲值，請儘快完成實名認證',
    '儲值功能尚未開啟',
  ]);
  expect(game.calls).toEqual([]);
});
