/*
 * Plays the inn in the whole game, by taps, drags and the switches that bring about an event, and
 * compares the screen with the client's data. Each test starts a game of its own and goes in
 * through enter. Within a test the steps build on one another: amounts are read before the taps
 * that change them, and later sums include the earlier gains.
 */
import { beforeEach, expect, it } from 'vitest';
import { FeatureLayoutUtil } from '@/component';
import { FeatureId } from '@/conf/feature/FeatureId';
import { INN_COPPER, InnFeature } from '@/conf/inn/InnConstants';
import { Point, pointer } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { NpcType } from '@/model/meta/inn/InnNpc';
import { doBusiness } from '../../../../test/business';
import { type Game, play } from '../../../../test/play';
import { innOf } from '../../../../world/features/inn/inn';
import { InnView } from './InnView';

const SCENE_BUTTON = 'feature1001';
/** In the last row of the board of 更多, where the tracker stands. */
const LAST_ENTRY = 'feature5021';

let game: Game;
// A new game for each test, so that money, troubles and visitors of one don't reach the next.
beforeEach(async () => {
  game = await play('player', { whole: true });
});

/**
 * Waits for the till before it hands out the view, since the tap alone doesn't mean that the room
 * is already there.
 */
async function enter(): Promise<InnView> {
  await game.tap('feature1002');
  await game.waitFor('till');
  return game.all(InnView)[0];
}
const purse = () => GameData.itemData.getItemNum(INN_COPPER);

it('pays the till, a tip and a mended table to the taps of the player', async () => {
  await enter();
  // Both have to be read before the tap, which moves the till's content into the purse.
  const [before, till] = [purse(), GameData.innData.inn.currency];
  await game.tap('till');
  expect(purse()).toBe(before + till);

  await game.press('客棧麻煩：桌子壞了');
  await game.tap('point20019200');
  await game.pass(5000);
  expect(purse()).toBe(before + till + 200);
  expect(game.text).toContain('200客棧銅錢');
  await game.tapAt(360, 1100);

  await game.press('客棧打賞');
  await game.tap(await game.waitFor('gratuity'));
  // The gratuity is worth 60 on top of the 200 for the table, and it must be gone once taken.
  expect([purse(), game.shows('gratuity')]).toEqual([before + till + 260, false]);
});

it('is dragged without a tap on what lay under the finger, and the arrow leads to the merchant and his gift', async () => {
  const view = await enter();
  const before = purse();
  const from = view.toStage(view.tillPlace!);
  pointer.down(from.x, from.y - 20);
  // The finger goes half as far down as to the right. At 200 it is 100 below its start, which was
  // 20 above the till, and so at +80, where it is lifted.
  for (const dx of [20, 90, 200]) pointer.move(from.x + dx, from.y - 20 + dx / 2);
  game.wait(400);
  pointer.up(from.x + 200, from.y + 80);
  await game.rest();
  const to = view.toStage(view.tillPlace!);
  // The bounds lie below the 200 and 100 of the drag, so the room needn't follow the finger to the
  // pixel. An unchanged purse proves that the till under the finger wasn't tapped.
  expect([to.x - from.x > 150, to.y - from.y > 50, purse()]).toEqual([true, true, before]);

  // Partners who train would come first.
  GameData.featureData.getFeature(InnFeature.TRAIN).setTipNum(0);
  await game.tap(await game.waitFor('arrow'));
  await game.pass(1500);
  expect(game.shows('arrow')).toBe(false);
  await game.tap(view.getRoleView(GameData.innData.getNpcByType(NpcType.MERCHANT)!.id)!.content);
  await game.tap(await game.waitFor('免費'));
  await game.pass(1500);
  // The merchant's free item can be taken once; that it is no longer on offer shows that the tap
  // got through to him.
  expect(GameData.innData.innMagicShop!.showFreeItemIsCanBuy()).toBe(false);
});

it('opens the board of 更多 over the tracker, and has its own column at the right until the player leaves', async () => {
  game.resize(1280);
  // A function, because the button moves: its height is read anew before, inside and after the
  // inn.
  const placeOfMore = () => game.find('moreBtn').localToGlobal(new Point()).y;
  const before = placeOfMore();
  await enter();
  expect(placeOfMore()).toBeLessThan(before);
  await game.tap('moreBtn');
  await game.rest();
  await game.tap(LAST_ENTRY);
  await game.waitForText('貴賓通行證');
  await game.tap(await game.waitFor('closeBtn'));
  await game.tap(SCENE_BUTTON);
  await game.until(() => game.shows('moreBtn') && placeOfMore() === before);
});

it('tells once what an absence has brought, and hawks from its button', async () => {
  await game.press('客棧離線', '5');
  await game.tap('feature1002');
  await game.tap(await game.waitFor('確定'));
  await doBusiness(game, 3000);
  // These words stand in the popup of the offline income, so their absence shows that it hasn't
  // opened a second time.
  expect(game.text).not.toContain('照常營業');

  await game.tap(`feature${InnFeature.YAOHE}`);
  await game.tap(await game.waitFor('yaoHeBtn'));
  await game.pass(1300);
  expect(game.text).toContain('吆喝時長+1小時');
  expect(game.shows('yaoHeBtn')).toBe(false);
});

it('keeps the player through a reconnect, and gives him back to the scene with its buttons', async () => {
  // Kept from before the visit, so that the end can check for the very same button and not just
  // for one like it.
  const mailButton = FeatureLayoutUtil.featureMap[FeatureId.MAIL];
  await enter();
  await doBusiness(game, 15_000);
  await game.reconnect();
  // The business goes on until the world's own record of the inn says that a guest was fed, which
  // proves that service continues after the reconnect.
  await doBusiness(game, 90_000, () => innOf(game.player).fed);
  expect([game.shows('till'), GameData.featureData.selectedNavigate]).toEqual([true, InnFeature.INN]);

  // The first tap on the way out is refused and must leave the player in the inn with its entry
  // still selected; the second goes through.
  game.world.faults.aim('refuse', 'enter');
  await game.tap(SCENE_BUTTON);
  expect([game.shows('till'), GameData.featureData.selectedNavigate]).toEqual([true, InnFeature.INN]);
  await game.tap(SCENE_BUTTON);
  await game.pass(3000);
  expect([game.all(InnView), GameData.uiStatus.isInInn]).toEqual([[], false]);
  expect(FeatureLayoutUtil.featureMap[FeatureId.MAIL]).toBe(mailButton);
  expect(mailButton.isSeen).toBe(true);

  await enter();
  expect(game.text).toContain('小二');
});

it('holds the player, whatever quest has come, until he goes back to it himself', async () => {
  await enter();
  await game.press('接下任務', '10000020');
  await game.pass(3000);
  expect(GameData.uiStatus.isInInn).toBe(true);
  await game.tap('feature1001');
  await game.tap(await game.waitFor('跳過'));
  // A path on the role shows that he has set out, which is enough here; the test doesn't follow
  // him to the goal.
  await game.until(() => GameData.pveData.currScene?.role?.path);
});
