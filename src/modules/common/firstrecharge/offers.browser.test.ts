/*
 * Plays the offers through as a player would, and checks what is on screen, what was received and
 * what it cost in jade. Each test starts a game of its own with play. It moves on by taps, by
 * switches pressed by name, and by advancing the world's time. Since windows open and close over
 * time, a test waits with pass, until or waitFor before it looks.
 */
import { expect, it, vi } from 'vitest';
import { ClientConfig } from '@/conf/ClientConfig';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { JADE } from '@/conf/goods';
import { Facade } from '@/core/mvc';
import { AwardResultView } from '@/core/ui';
import { clock, LastTap, Point, pointer, SEEN_AFTER, setSources } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { UIStatus } from '@/model/meta/UIStatus';
import { GiftService } from '@/model/service/common/shop/GiftService';
import { SDKManager } from '@/platform/SDKManager';
import { DAY } from '@/utils/spans';
import { GameApp } from '@/view';
import { type Game, play } from '../../../../test/play';
import { FirstRechargeCmd } from '../commands';

const { featureData, giftData, uiStatus } = GameData;

const holdsFlag = () => uiStatus.hasPopupFlag(UIStatus.POPUP_FLAG_FIRST_RECHARGE);

/** What comes unasked takes no taps before. */
async function look(game: Game) {
  await game.waitFor('closeBtn');
  await game.pass(1200);
}

async function closeAwards(game: Game) {
  await game.until(() => AwardResultView.isShown());
  // Time passes before the closing tap and again after it, so that callers find the screen that
  // comes next.
  await game.pass(2000);
  await game.tapAt(360, 200);
  await game.pass(1200);
}

it('leads from the main view through a recommended payment to the first award', async () => {
  const game = await play('player', { whole: true });
  const sdk = vi.spyOn(SDKManager, 'pay').mockImplementation(() => {});
  await game.press('收走仙玉');
  ClientConfig.bank = true;
  await game.tapInTurn('feature10001', '前往儲值');
  await game.waitFor('儲值推薦');
  // The first recharge window is still open below, but hidden while the recommended payments show.
  expect(game.shows('receiveBtn')).toBe(false);

  await game.tapInTurn('150NT$');
  // The replaced pay has recorded the order. Its orderId goes to the switch that reports the
  // payment as made.
  await game.press('已付款', (sdk.mock.calls[0][0] as { orderId: string }).orderId);
  await game.waitFor('awardBtn');
  expect([game.shows('receiveBtn'), game.shows('recommendList')]).toEqual([false, false]);
  await game.tapInTurn('backBtn', '領取');
  await closeAwards(game);
  // Award 101 is in, and with nothing more due today the button puts the player off until
  // tomorrow.
  expect([giftData.firstRechargeReceiveds, game.find('receiveBtn').label]).toEqual([[101], '明日再領']);
});

it('lets no pack pop up over the first recharge, and lets go however that closes', async () => {
  const game = await play();
  await game.open(FirstRechargeCmd, undefined);
  await game.press('送出限時禮包', '1');
  expect([holdsFlag(), game.text]).toEqual([true, expect.not.stringContaining('禮包即將消失')]);
  // Closes the window without its own button. The flag must go this way too, or packs would be
  // held back for good.
  Facade.notify('NAVIGATE_CLICK', 1001);
  expect(holdsFlag()).toBe(false);
});

it('keeps the bubble when it opens by itself, and takes it off when the player comes', async () => {
  const game = await play('player', { whole: true });
  // Makes the window open by itself, without a tap on the entry.
  Facade.getService(GiftService).setFirstRechargeBubble(GameConfig.getFirstRechargeBubbleTemplate(1)!);
  await look(game);
  await game.tapInTurn('closeBtn');
  // It speaks only now and then.
  await game.waitForText('任意儲值');
  // This time the player opens it from the entry, which clears the bubble.
  await game.tapInTurn('feature10001', 'closeBtn');
  expect(featureData.getFeature(FeatureId.FIRST_RECHARGE).bubbleInfo).toBeNull();
});

it('takes the entry away with the last step, and has it back when the server has forgotten the payment', async () => {
  const game = await play('player', { terse: true });
  await game.press('買下商品', '104');
  // After two days the later steps are due as well, so the loop can claim every row.
  game.world.advance(2 * DAY);
  for (const { id } of GameConfig.getSheetList('firstRecharge', 'id')) {
    // Checked before each claim: the entry has to stay until the last one is made.
    expect(featureData.isFeatureOpen(FeatureId.FIRST_RECHARGE)).toBe(true);
    Facade.getService(GiftService).receiveFirstRecharge(id);
    await game.settle();
  }
  expect(featureData.getFeature(FeatureId.FIRST_RECHARGE).display).toBe(false);
  await game.press('忘記首儲');
  await game.reconnect();
  // The first recharge is offered again, and the packs that follow a payment are not.
  expect([10001, 10002].map((id) => featureData.isFeatureOpen(id))).toEqual([true, false]);
});

it('follows the chain of packs after the first payment, and closes after the last', async () => {
  const game = await play('player', { whole: true });
  await game.press('買下商品', '101');
  await game.tapInTurn('feature10002');
  expect(game.text).toContain('絕世夥伴');
  await game.press('買下商品', '8001');
  await closeAwards(game);
  // Buying the first pack moves the open window on to the second, with no tap on the entry.
  expect(game.text).toMatch(/稀有靈物[\s\S]*500%/);
  // The second pack is left unbought until it runs out, and the window must then leave without a
  // tap.
  game.world.advance(121_000);
  await game.until(() => !game.shows('buyBtn'), 'the last pack never left');
});

it('pops the next pack up only when the awards of the bought one have closed', async () => {
  const game = await play('player', { whole: true });
  await game.press('送出限時禮包', '3');
  // Two packs are now on offer, so the arrows lead from one to the other.
  await game.press('送出限時禮包', '1');
  const jade = game.player.bag.count(JADE);
  await look(game);
  await game.tapInTurn('leftBtn');
  expect(game.text).toContain('400%+');
  await game.tapInTurn('rightBtn', 'buyBtn', '確定');
  await game.pass(1000);
  // The 100 are paid and the awards are up. The other pack must not show its button yet.
  expect([jade - game.player.bag.count(JADE), game.shows('buyBtn')]).toEqual([100, false]);
  await closeAwards(game);
  // Only one pack is left, so there is no arrow to the left any more.
  expect([game.text, game.shows('leftBtn')]).toEqual([expect.stringContaining('400%+'), false]);

  // A whole cycle later the remaining pack has run out: its countdown reads zeros and a tap only
  // brings the notice.
  game.world.advance(GameConfig.getDeliveryGiftTemplate(3)!.cycle);
  await game.tapInTurn('buyBtn');
  expect(game.text).toMatch(/00.*00.*00[\s\S]*禮包已過期/);
});

// Each row gives a name, the time in ms before the card comes, and the gaps between taps. The
// first gap is repeated until the card is gone, and the others follow one by one: in the third row
// 340 as often as needed, then 850 and 800.
it.each<[string, number, number[]]>([
  ['at once', 0, [700, 700, 700]],
  ['later', 3000, [700, 700, 700]],
  ['in a rhythm in which some are dropped', 3000, [340, 850, 800]],
  ['without end', 3000, Array(12).fill(340)],
  ['slowly', 3000, [1300, 1300, 1300, 1300]],
])('sells no pack to taps that close the cards that come over it %s', async (_, after, gaps) => {
  const start = Date.now();
  // Has time read from the game's clock, counted from a fixed start, so the gaps pass in game time
  // and not in that of the test run.
  setSources({ now: () => start + clock.now });
  const game = await play('player', { whole: true });
  const jade = game.player.bag.count(JADE);
  await game.press('送出限時禮包', '1');
  const price = await game.waitFor('buyBtn');
  // The middle of the buy button, taken once. Taps go to this spot even while a card lies over it.
  const { x, y } = price.localToGlobal(new Point(price.width / 2, price.height / 2));
  // A press of 40 ms and a rest make up the gap: for 340 it is 40 down and 300 up.
  const tap = async (gap: number) => {
    pointer.down(x, y);
    await game.pass(40);
    pointer.up(x, y);
    await game.pass(gap - 40);
  };
  await game.pass(after);
  await game.press('主角升級', '1');
  const isCovered = () => !GameApp.getInstance().isOnTop(price.parent);
  // Without a card over the pack the taps below would prove nothing.
  expect(isCovered()).toBe(true);
  LastTap.seenAfter = SEEN_AFTER;
  // Ends after 10 taps, so a card that never closes cannot hold the test up.
  for (let taps = 0; taps < 10 && isCovered(); taps++) await tap(gaps[0]!);
  for (const gap of gaps.slice(1)) await tap(gap);
  await game.pass(1200);
  expect(jade - game.player.bag.count(JADE)).toBe(0);
  // One of the taps may have opened the question already. If not, a tap after the pause has to,
  // and only 確定 then spends the 100.
  if (!game.shows('yesBtn')) await tap(1200);
  await game.tap('確定');
  await game.pass(600);
  expect(jade - game.player.bag.count(JADE)).toBe(100);
});

it('takes taps at once below a card when the player was already busy with the pack', async () => {
  const game = await play('player', { whole: true });
  await game.press('送出限時禮包', '3');
  await game.press('送出限時禮包', '1');
  await look(game);
  // Turning to the other pack and back shows that the player is already at work here.
  await game.tapInTurn('leftBtn', 'rightBtn');
  await game.pass(1500);
  await game.press('主角升級', '1');
  const { parent } = game.find('buyBtn');
  const isCovered = () => !GameApp.getInstance().isOnTop(parent);
  expect(isCovered()).toBe(true);
  await game.pass(1500);
  while (isCovered()) await game.tapAt(360, 200);
  // Follows the tap that removed the card without a pause, and must still bring up the question.
  await game.tap('buyBtn');
  await game.pass(300);
  expect(game.shows('yesBtn')).toBe(true);
});

it('shows the awards of a pack whose payment arrives after its screen has closed', async () => {
  const game = await play('player', { whole: true });
  await game.press('送出限時禮包', '3');
  await look(game);
  await game.tapInTurn('closeBtn', 'feature16001', 'closeBtn');
  // The payment comes in when the pack's window has long been closed, and the awards must still
  // appear.
  await game.press('買下商品', '8301');
  await closeAwards(game);
  expect(GameData.deliveryGiftData.buyGiftStatus).toBe(false);
});

it('pays the price of the zero gifts back on the next day, and then takes their entry away', async () => {
  const game = await play('player', { whole: true });
  const entry = featureData.getFeature(10004);
  const jade = game.player.bag.count(JADE);
  await game.tapInTurn('feature10004');
  expect(entry.displayTipNum).toBe(1);
  // The first gift costs nothing and asks nothing. The other two are confirmed and cost 100 + 500
  // = 600.
  for (const taps of [['buyBtn'], ['100檔', 'buyBtn', '確定'], ['500檔', 'buyBtn', '確定']]) {
    await game.tapInTurn(...taps);
    await closeAwards(game);
  }
  expect([jade - game.player.bag.count(JADE), entry.displayTipNum]).toEqual([600, 0]);

  game.world.advance(DAY);
  await game.pass(2000);
  // Both paid gifts now have their price to give back.
  expect(entry.displayTipNum).toBe(2);
  for (const tab of ['100檔', '500檔']) {
    await game.tapInTurn(tab, '領取返還');
    await closeAwards(game);
  }
  // The jade is back at what it was before the purchases, and with nothing left to claim the entry
  // is gone.
  expect([game.player.bag.count(JADE), entry.display]).toEqual([jade, false]);
});
