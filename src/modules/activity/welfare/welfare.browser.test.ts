import { expect, it, vi } from 'vitest';
import { ActivityHead } from '@/component';
import { Facade } from '@/core/mvc';
import { Point } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { PaymentService } from '@/model/service/common/shop/PaymentService';
import { ResListViewItem } from '@/modules/common/main/ResListViewItem';
import { DAY } from '@/utils/spans';
import type { Game } from '../../../../test/play';
import { showSample } from '../../../../test/sample';
import { credit } from '../../../../world/features/shop/payments';
import { needRow } from '../../../../world/sheets';
import { WelfareActivityViewMediator } from './WelfareActivityViewMediator';

const [STAR_SAND, PAYS_990] = [34000020, 1005];

const openHub = () => showSample({ from: 'scene', taps: ['feature5007'] });
const isOffered = () => GameData.featureData.getFeature(5007).display;
const canClaim = ({ text }: Game) => /^領取$/m.test(text);
const hub = () => Facade.getMediator(WelfareActivityViewMediator)!;
const chosenTabs = () => hub().view.tabFeatures.flatMap((tab) => (tab.hasFlag(1) ? tab.id : []));

it('lets the player claim a tier, pay for the next, and come back', async () => {
  const game = await openHub();
  const sand = GameData.itemData.getItemNum(STAR_SAND);
  await game.tap('領取');
  await game.rest();
  expect([GameData.itemData.getItemNum(STAR_SAND) - sand, game.text]).toEqual([10, expect.stringContaining('星砂')]);
  await game.tapAt(360, 1200);
  await game.rest();
  const order = GameData.milestoneData.recharge.tiers.map(({ need }) => need);
  expect([order, GameData.featureData.getFeature(5002).displayTipNum]).toEqual([[1000, 3000, 10_000, 30, 300], 0]);

  const openRecharge = vi.spyOn(Facade.getService(PaymentService), 'openRecharge').mockImplementation(() => {});
  await game.tap('前往');
  expect([openRecharge.mock.calls.length, canClaim(game)]).toEqual([1, false]);
  game.world.step(() => credit(game.player, needRow('shopItem', PAYS_990), 1));
  await game.rest();
  expect([game.text, canClaim(game)]).toEqual([expect.stringContaining('1290/1000'), true]);

  await game.tap('backBtn');
  await game.rest();
  expect([hub(), isOffered()]).toEqual([null, true]);
});

it("tells below the player's goods how long it lasts", async () => {
  const game = await openHub();
  const [{ timeView }] = game.all(ActivityHead);
  const goods = game.all(ResListViewItem).map((item) => item.localToGlobal(new Point(0, item.height)).y);
  expect([goods.length, timeView.localToGlobal(new Point()).y > Math.max(...goods)]).toEqual([3, true]);
});

it('follows its activities as they stop and start', async () => {
  const game = await openHub();
  const press = (name: string, ids: string) => game.press(name, ids).then(() => game.rest());
  await press('結束活動', '3017');
  expect([game.shows('feature29001'), canClaim(game)]).toEqual([false, true]);
  await press('結束活動', '3001');
  expect([game.text, canClaim(game)]).toEqual([expect.stringContaining('活動已經結束！'), false]);
  await game.tap('feature29002');
  await press('開啟活動', '3001');
  expect([game.text.includes('活動已經結束！'), chosenTabs()]).toEqual([false, [29002]]);

  // Its next run begins as this one stops.
  game.world.advance(5 * DAY);
  await game.rest();
  expect([game.text, canClaim(game)]).toEqual([expect.stringContaining('6天11小時後結束'), false]);

  await press('結束活動', '3001-3019');
  await game.tap('backBtn');
  await game.rest();
  expect(isOffered()).toBe(false);
  await press('開啟活動', '3019');
  expect(isOffered()).toBe(true);
});

it('learns of a claim whose answer was lost', async () => {
  const game = await openHub();
  game.world.faults.aim('loseAnswer', 'receiveTotalRecharge');
  await game.tap('領取');
  expect(canClaim(game)).toBe(true);
  await game.pass(16_000);
  expect(canClaim(game)).toBe(false);
});

it('asks again for a list that was refused, or went down with the line', async () => {
  const game = await openHub();
  game.world.faults.aim('refuse', 'getTotalConsumeList');
  await game.tap('feature29001');
  await game.tap(await game.waitFor('retryBtn'));
  await game.rest();
  expect([canClaim(game), game.shows('retryBtn')]).toEqual([true, false]);

  game.world.faults.aim('loseAnswer', 'getTotalLoginList');
  await game.tap('feature29003');
  await game.rest();
  expect([game.text, canClaim(game)]).toEqual([expect.stringContaining('活動將於18天後結束'), false]);
  await game.reconnect();
  await game.rest();
  expect(canClaim(game)).toBe(true);
});
