import { expect, it, vi } from 'vitest';
import { ClientConfig } from '@/conf/ClientConfig';
import { FeatureId } from '@/conf/feature/FeatureId';
import { JADE } from '@/conf/goods';
import { CounterId } from '@/conf/profile/CounterId';
import { VipTemplate } from '@/conf/shop/VipTemplate';
import { Facade } from '@/core/mvc';
import { Point, pointer, Stage } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { TabContext } from '@/model/meta/TabContext';
import { FeatureService } from '@/model/service/common/feature/FeatureService';
import { ProfileService } from '@/model/service/common/profile/ProfileService';
import { SDKManager } from '@/platform/SDKManager';
import { type Game, play, shown, textOf } from '../../../../test/play';
import { settleOrder } from '../../../../world/features/shop/payments';
import { VipCmd } from '../commands';
import { VipHeader } from './VipHeader';
import { VipViewMediator } from './VipViewMediator';

const VIP_EXPERIENCE = 10100031;
const feature = (id: number) => GameData.featureData.getFeature(id);
const frame = () => Facade.getMediator(VipViewMediator)!.view;

/** From the main view to a tab of the frame, and further on. */
async function playAt(...taps: string[]): Promise<Game> {
  const game = await play('player', { whole: true });
  for (const name of ['feature9101', ...taps]) {
    await game.tap(await game.waitFor(name));
    await game.rest();
  }
  return game;
}

const pay = (game: Game, id: number) => game.press('買下商品', String(id));

it('is paid through the SDK from the main view, and runs the bar through every level gained', async () => {
  const game = await play('player', { whole: true });
  const sdk = vi.spyOn(SDKManager, 'pay').mockImplementation(() => {});
  await game.press('收走仙玉');
  ClientConfig.bank = true;
  await game.tap('feature9101');
  await game.waitFor('2990NT$');
  await game.pass(1000);
  await game.tap('2990NT$');
  const [header] = game.all(VipHeader);
  expect(header.displayLevel).toBe(6);

  const { orderId } = sdk.mock.calls[0][0] as { orderId: string };
  const levels = new Set([header.displayLevel]);
  settleOrder(game.world, orderId);
  await game.settle();
  await game.until(() => levels.add(header.displayLevel) && header.displayExp === 45_020 && header.displayLevel === 8);
  expect([...levels]).toEqual([6, 7, 8]);
  expect(game.text).toContain('45020/48600');
});

it('runs the bar for experience that comes from an item', async () => {
  const game = await play();
  await game.open(VipCmd, undefined);
  const [header] = game.all(VipHeader);
  await game.until(() => header.displayExp > 0);
  const before = game.player.bag.count(VIP_EXPERIENCE);
  await game.world.step(() => game.player.bag.give([{ id: VIP_EXPERIENCE, num: 10 }]));
  await game.until(() => header.displayExp === before + 10);
  expect(header.displayLevel).toBe(GameData.profile.vip);
});

it('shows an empty bar while the first level is not open', async () => {
  const game = await play('new');
  vi.spyOn(VipTemplate.prototype, 'isOpen').mockReturnValue(false);
  await game.open(VipCmd, undefined);
  expect([game.all(VipHeader)[0].expBar.value, game.text]).toEqual([0, expect.stringContaining('恭喜您已啟動貴賓0')]);
  vi.restoreAllMocks();
});

it('goes to the tab that is asked for while it is open, and tells its opener once that it has closed', async () => {
  const game = await play();
  const closeHandler = vi.fn();
  await game.open(VipCmd, new TabContext(feature(9101), { innerFeatureId: 910102, closeHandler }));
  await game.tap('vip0');
  Facade.getService(FeatureService).openFeature(FeatureId.PRIVILEGE_CARD);
  await game.waitFor('持卡特權');
  Facade.getService(FeatureService).openFeature(6001);
  await game.rest();
  expect([frame().currentFeature?.id, closeHandler.mock.calls.length]).toEqual([910101, 0]);
  await game.tap('backBtn');
  expect(closeHandler).toHaveBeenCalledOnce();
});

it('opens on the lowest award that waits, and shows one as taken whose answer was lost', async () => {
  const game = await play();
  const open = () => game.open(VipCmd, new TabContext(feature(910102)));
  await open();
  await game.tap('領取');
  await game.tap('backBtn');
  await open();
  expect(game.text).toContain('貴賓1特權');
  game.world.faults.aim('loseAnswer', 'receiveActiveGift');
  await game.tap('領取');
  await game.reconnect();
  expect([game.shows('receiveBtn'), game.text]).toEqual([false, expect.stringContaining('已領取')]);
});

it('sells a level gift after a question, and none above the level', async () => {
  const game = await playAt('feature910102', '等級禮包');
  const jade = game.player.bag.count(JADE);
  await game.tap('gift6');
  await game.tap('gift2');
  await game.rest();
  await game.tap('確定');
  expect([game.player.profile.commonData.vipLevelGiftList, jade - game.player.bag.count(JADE)]).toEqual([[2], 100]);
});

it('collects and upgrades the month card, and offers it again when it has run out', async () => {
  const game = await playAt('feature910103');
  await pay(game, 7101);
  const jade = game.player.bag.count(JADE);
  await game.tap('升級');
  await game.waitFor('月卡升級');
  await game.tap('upgradeBtn');
  await game.tap('領取');
  expect([game.player.bag.count(JADE) - jade, feature(910103).displayTipNum]).toEqual([200 - 500, 0]);
  expect(game.text).toContain('今日已領');
  await game.press('卡片到期');
  expect([game.shows('activateBtn'), game.shows('awardBtn')]).toEqual([true, false]);
});

it('adds the uses of the privilege card on both sides, and adds a renewal to its days', async () => {
  const game = await playAt('feature910104');
  const arena = GameData.profile.getCd(CounterId.ARENA);
  const [max, buys] = [arena.getMax(), arena.getVipBuyCount()];
  await pay(game, 7201);
  await pay(game, 7201);
  expect([arena.getMax() - max, arena.getVipBuyCount() - buys]).toEqual([2, 3]);
  expect([game.shows('continueBtn'), game.text]).toEqual([true, expect.stringMatching(/剩餘有效期：(59|60)天/)]);
  await game.world.step(() => game.player.counter(CounterId.ARENA).buy(buys + 3));
});

it("tells on a press what the month card's levels pay, and lets the operator count that", async () => {
  const game = await play();
  await game.open(VipCmd, new TabContext(feature(910103)));
  const logged = vi.spyOn(Facade.getService(ProfileService), 'logProfileClick');
  const { x, y } = game.find('infoBtn').localToGlobal(new Point(40, 20));
  pointer.down(x, y);
  await game.rest();
  const text = shown(Stage.root).map(textOf).join('');
  expect([text, logged.mock.calls]).toEqual([expect.stringContaining('3級：靈玉×300'), [[12]]]);
  pointer.up(x, y);
});
