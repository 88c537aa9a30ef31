import { expect, it } from 'vitest';
import { AwardResultView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { TabContext } from '@/model/meta/TabContext';
import { DAY } from '@/utils/spans';
import { type Game, play } from '../../../../../test/play';
import { VipCmd } from '../../commands';

const feature = (id: number) => GameData.featureData.getFeature(id);
const pay = (game: Game, good: number) => game.press('買下商品', String(good));
const buttonOf = (game: Game, name: string) => game.find(name) as unknown as { label: string; disabled: boolean };

async function closeAwards(game: Game) {
  await game.until(() => AwardResultView.isShown(), 'no awards came');
  await game.pass(1500);
  await game.tapAt(360, 60);
  await game.until(() => !AwardResultView.isShown());
}

it('leads from the main view to the packs of the day, of which the free one is taken once', async () => {
  const game = await play('player', { whole: true });
  await game.tap(await game.waitFor('feature5006'));
  await game.waitFor('pack2101');
  await game.tap('pack2101');
  await closeAwards(game);
  await pay(game, 2102);
  expect([buttonOf(game, 'pack2101').label, game.text]).toEqual(['售罄', expect.stringContaining('今日限購：11/12')]);
  await game.tap('feature500602');
  await game.waitFor('pack2201');
  await game.tap('feature500601');
  await game.waitFor('pack2101');
  expect([feature(500601).displayTipNum, buttonOf(game, 'pack2101').label]).toEqual([0, '售罄']);
});

it("sells the day's deals singly or together, and brings new ones at midnight", async () => {
  const game = await play();
  await game.open(VipCmd, new TabContext(feature(910105)));
  await game.waitFor('deal1');
  await game.tap('deal1');
  await closeAwards(game);
  await pay(game, 2404);
  expect([buttonOf(game, 'allBtn').disabled, buttonOf(game, 'deal3').label]).toEqual([true, '售罄']);
  await game.world.advance(DAY);
  await game.until(() => buttonOf(game, 'deal1').label === '免費');
  await pay(game, 2427);
  await closeAwards(game);
  expect([game.shows('allBtn'), buttonOf(game, 'deal2').label]).toEqual([false, '售罄']);
});

it('pays a fund day by day, lets the player choose, and gives way to the other fund when it is over', async () => {
  const game = await play();
  // The other one shows when he asks for this.
  await game.open(VipCmd, new TabContext(feature(91010802)));
  await game.rest();
  VipCmd.start(new TabContext(feature(91010801)));
  await game.waitForText('立即獲得');
  expect(game.text).toContain('現在購買立即獲得4日獎勵');
  await pay(game, 11201);
  await game.tap(await game.waitFor('day1'));
  await game.waitFor('自選禮包');
  await game.pass(600);
  await game.tap('五氣丹');
  await game.tap('affirmBtn');
  await closeAwards(game);
  const { received } = GameData.fundGiftData.giftGroupMap[1];
  await game.tap('day2');
  await closeAwards(game);
  expect([received, GameData.fundGiftData.giftGroupMap[1].received]).toEqual([{ 1: 1 }, { 1: 1, 2: 0 }]);
  await game.press('結束活動', '3022');
  await game.waitFor('day4');
  expect([game.shows('feature91010801'), game.text]).toEqual([false, expect.stringContaining('登塔基金')]);
});
